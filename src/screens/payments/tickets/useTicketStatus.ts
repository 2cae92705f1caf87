import { useEffect, useState } from 'react';
import { TicketStatus } from '@/domain/enumerations/TicketStatus';
import type { TicketInstance } from '@/domain/records/TicketInstance';
import { Time } from '@/domain/time/Time';
import { toMilliseconds } from '@/domain/time/units';
import { TicketStatusHelper } from './TicketStatusHelper';

/** Follows the clock: a ticket may run out while the rider looks at it. */
export function useTicketStatus(ticketInstance: TicketInstance): TicketStatus {
  const status = TicketStatusHelper.getTicketStatus(ticketInstance);
  const [, redraw] = useState(0);
  const { expiryTs } = ticketInstance;

  useEffect(() => {
    if (status !== TicketStatus.Active || !expiryTs) return;
    const left = expiryTs + 1 - Time.getNowTs();
    const timer = setTimeout(() => redraw((count) => count + 1), toMilliseconds(left));
    return () => clearTimeout(timer);
  }, [status, expiryTs]);

  return status;
}

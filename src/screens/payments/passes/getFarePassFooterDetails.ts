/*
 * Picks the text and the icon for the foot of a pass card, or null when there is nothing to say.
 * Expired and deactivated come first, because they read the same whatever the type. After that,
 * stored value shows its balance and the other types show their dates.
 */
import { st } from '@/app/texts/st';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import { FarePassAllocationStatus } from '@/domain/enumerations/FarePassAllocationStatus';
import { FarePassType } from '@/domain/enumerations/FarePassType';
import type { FarePass } from '@/domain/records/FarePass';
import type { FarePassAllocation } from '@/domain/records/FarePassAllocation';
import { Time } from '@/domain/time/Time';
import type { GlyphName } from '@/ui/icons/GlyphName';
import { formatDateTs } from './formatDateTs';

interface FooterDetails {
  text: string;
  icon: GlyphName;
}

const texts = st.screens.farePasses;

/** How things stand with a pass that the rider holds: the foot of its card. */
export function getFarePassFooterDetails(
  { type, amount, currency }: FarePass,
  allocation: FarePassAllocation | undefined,
): FooterDetails | null {
  if (!allocation) return null;
  const { status, startTs, endTs, amountRedeemed } = allocation;

  if (status === FarePassAllocationStatus.Expired) {
    // Without an end the date is empty and just the label remains.
    return { text: texts.expired({ datetime: formatDateTs(endTs) }), icon: 'calendar-xmark' };
  }
  if (status === FarePassAllocationStatus.Deactivated) {
    return { text: texts.deactivated(), icon: 'circle-xmark' };
  }

  if (type === FarePassType.StoredValue) {
    // Zero redeemed is a valid value and shows the full balance, so only null and undefined count
    // as unknown.
    if (!amount || amountRedeemed == null) return null;
    // With an amount of 5000 and 1250 redeemed, 3750 is formatted, which reads $37.50 in US
    // dollars.
    const remaining = CurrencyHelper.format(amount - amountRedeemed, currency);
    const isUsedUp = status === FarePassAllocationStatus.Depleted;
    return {
      text: texts.balance({ remaining }),
      icon: isUsedUp ? 'circle-xmark' : 'circle-check',
    };
  }

  if (!endTs) return null;
  if (type === FarePassType.CalendarBased) {
    if (!startTs) return null;
    // In the very second of the start the pass has begun, and its expiry is shown instead.
    if (Time.getNowTs() < startTs) {
      return { text: texts.starts({ datetime: formatDateTs(startTs) }), icon: 'calendar-days' };
    }
  }
  return { text: texts.expiry({ datetime: formatDateTs(endTs) }), icon: 'circle-check' };
}

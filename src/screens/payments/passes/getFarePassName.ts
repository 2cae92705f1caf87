import { FarePassType } from '@/domain/enumerations/FarePassType';
import type { FarePass } from '@/domain/records/FarePass';
import type { FarePassAllocation } from '@/domain/records/FarePassAllocation';
import { DateTime } from '@/domain/time/DateTime';

/** A pass for a calendar month is named with it: "March Monthly Pass". */
export const getFarePassName = (
  { type, name }: Pick<FarePass, 'type' | 'name'>,
  allocation?: Pick<FarePassAllocation, 'startTs'>,
): string =>
  type === FarePassType.CalendarBased && allocation?.startTs
    ? `${DateTime.unix(allocation.startTs).format('MMMM')} ${name}`
    : name;

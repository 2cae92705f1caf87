import type { CreatedInterface } from '@/domain/enumerations/CreatedInterface';
import type { FarePassCalendarPeriod } from '@/domain/enumerations/FarePassCalendarPeriod';
import type { FarePassStatus } from '@/domain/enumerations/FarePassStatus';
import type { FarePassType } from '@/domain/enumerations/FarePassType';

export type FarePass = {
  id: string;
  name: string;
  description: string;
  /** "#" and hexadecimal digits. */
  color: string;
  type: FarePassType;
  status: FarePassStatus;
  cost: number;
  currency: string;
  /** The credit of a stored-value pass. */
  amount?: number;
  validDaysCount?: number;
  calendarPeriod?: FarePassCalendarPeriod;
  simpleTermsOfUse: string;
  termsOfUseUrl: string;
  /** Missing: sold everywhere. */
  availableToInterfaces?: CreatedInterface[];
};

/*
 * Tells which fields don't belong on a fare pass, by its kind. Each kind bars the field groups of
 * the other two, and stored value bars two further fields. A field added to a group below is
 * thereby barred from both other kinds.
 */
import { FarePassType } from '@/domain/enumerations/FarePassType';

const storedValueFields = ['amount'];
const timeBasedFields = ['validDaysCount'];
const calendarBasedFields = ['calendarPeriod', 'purchaseRolloverDay'];

/** The fields that a fare pass of each kind must not carry. */
export const farePassForbiddenFieldsMap: Record<FarePassType, ReadonlySet<string>> = {
  [FarePassType.TimeBased]: new Set([...storedValueFields, ...calendarBasedFields]),
  [FarePassType.StoredValue]: new Set([
    ...timeBasedFields,
    ...calendarBasedFields,
    'riderTypeRestriction',
    'expiryTime',
  ]),
  [FarePassType.CalendarBased]: new Set([...storedValueFields, ...timeBasedFields]),
};

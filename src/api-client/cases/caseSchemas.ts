/*
 * Describes the shapes of cases, their timer events, their letters and the Nylas state as yup
 * schemas. Small schemas are joined into larger ones: the body that creates a case is part of the
 * case response, and the letter event is part of the letter response. The objects are strict, so a
 * value of the wrong type fails instead of being converted: an eventTs of "5" is refused, not read
 * as 5.
 */
import { array, boolean, mixed, number, object, string } from 'yup';
import { IAddressSchema } from '@/api-client/addresses/IAddressSchema';
import { IFileResponseSchema } from '@/api-client/schemas/fileSchemas';
import { IModelJsonValuesSchema } from '@/api-client/schemas/recordSchemas';
import { CaseLetterSentStatus } from '@/domain/enumerations/CaseLetterSentStatus';
import { CaseLetterStatus } from '@/domain/enumerations/CaseLetterStatus';
import { CaseTimerEventType } from '@/domain/enumerations/CaseTimerEventType';

/**
 * The key has to be there, though its value may be null: { sentById: null } passes and {} fails.
 * An empty string passes too, unlike with required().
 */
const textOrNull = () => string().nullable().defined();
/**
 * Zero is a valid number here and differs from null, which stands for no value.
 */
const numberOrNull = () => number().nullable().defined();

/** A start or a stop of a case's timer. */
export const ICaseTimerEventSchema = object({
  type: mixed<CaseTimerEventType>().oneOf(Object.values(CaseTimerEventType)).required(),
  eventTs: number().required(),
}).strict();

/** What creates a case. */
export const ICasePostBodySchema = object({
  userId: string().required(),
  caseTypeId: string().required(),
  note: string().nullable(),
}).strict();

/**
 * Joins the common record fields, the creation fields and those below. The note and assignedTo may
 * be null or missing, while the three timer fields may be null but must be present.
 */
export const CaseResponseSchema = IModelJsonValuesSchema.concat(ICasePostBodySchema)
  .shape({
    statusId: string().required(),
    assignedTo: string().nullable(),
    /** In seconds. */
    timerLimitTs: numberOrNull(),
    timerEvents: array(ICaseTimerEventSchema).nullable().defined(),
    /** Only while the timer runs. */
    timerDeadlineTs: numberOrNull(),
    isArchived: boolean().required(),
  })
  .strict();

/** A letter that was written for a case. */
export const ICaseLetterEventSchema = object({
  id: string().required(),
  caseId: string().required(),
  letterId: string().required(),
  file: IFileResponseSchema.required(),
  creatorId: textOrNull(),
  status: mixed<CaseLetterStatus>().oneOf(Object.values(CaseLetterStatus)).required(),
  sentById: textOrNull(),
  sentTs: numberOrNull(),
  sentStatus: mixed<CaseLetterSentStatus>().oneOf(Object.values(CaseLetterSentStatus)).required(),
  mailingAddress: IAddressSchema.nullable().defined(),
}).strict();

/**
 * The concat returns a new schema, so the event schema stays usable without the record fields.
 */
export const ICaseLetterResponseSchema = IModelJsonValuesSchema.concat(ICaseLetterEventSchema);

/** What travels with a person through the authorisation of their mailbox. */
export const INylasStateSchema = object({
  userId: string().required(),
  organizationId: string().required(),
  returnUrl: string().required(),
  expiryTs: number().required(),
}).strict();

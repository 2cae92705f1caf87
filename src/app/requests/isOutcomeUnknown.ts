import { isUnanswered } from '@/app/errors/isUnanswered';
import { readFailure } from '@/app/errors/readFailure';

/** Whether a failed change may have been made all the same. */
export const isOutcomeUnknown = (error: unknown): boolean =>
  isUnanswered(error) || (readFailure(error).status ?? 0) >= 500;

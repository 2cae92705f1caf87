import { handleError } from './handleError';
import { isUnanswered } from './isUnanswered';
import { showFailure } from './showFailure';
import { showNoAnswer } from './showNoAnswer';
import { UncertainOutcomeError } from './UncertainOutcomeError';

/**
 * As `handleError`, for what the rider asked for and waits for: they hear of a missing answer, too.
 * That starts no quiet time, in which the next failure would go untold.
 */
export function handleActionError(error: unknown): void {
  if (error instanceof UncertainOutcomeError) showFailure(error.title, error.message);
  else if (isUnanswered(error)) showNoAnswer();
  else handleError({ error });
}

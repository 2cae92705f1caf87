import { st } from '@/app/texts/st';
import { handleError } from './handleError';
import { handleSilently } from './handleSilently';
import { isSignInRefused } from './isSignInRefused';
import { isUnanswered } from './isUnanswered';
import { readFailure, readServerError } from './readFailure';
import { showFailure } from './showFailure';
import { showNoAnswer } from './showNoAnswer';
import { UncertainOutcomeError } from './UncertainOutcomeError';

/**
 * As `handleError`, for what the rider asked for and waits for: they are always told, of a missing
 * answer, too, and however soon after another failure. `fallback` is for a server that says nothing.
 */
export function handleActionError(error: unknown, fallback?: string): void {
  if (error instanceof UncertainOutcomeError) handleError({ error });
  else if (isUnanswered(error)) showNoAnswer();
  else {
    handleSilently(error);
    if (!isSignInRefused(readFailure(error))) {
      // The error's own words are none for riders.
      showFailure(
        st.helpers.errorHelpers.generalAlertTitle(),
        readServerError(error).message || fallback,
      );
    }
  }
}

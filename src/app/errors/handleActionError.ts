import { st } from '@/app/texts/st';
import { handleError } from './handleError';
import { handleSilently } from './handleSilently';
import { isSignInRefused } from './isSignInRefused';
import { isUnanswered } from './isUnanswered';
import { readFailure, readServerError } from './readFailure';
import { showFailure } from './showFailure';
import { UncertainOutcomeError } from './UncertainOutcomeError';

/**
 * As `handleError`, for what the rider asked for and waits for: they are always told, of a missing
 * answer, too, and however soon after another failure. `fallback` is for a server that says nothing.
 */
export function handleActionError(error: unknown, fallback?: string): void {
  const title = st.helpers.errorHelpers.generalAlertTitle();
  if (error instanceof UncertainOutcomeError) handleError({ error });
  else if (isUnanswered(error)) showFailure(title, st.errors.networkError());
  else {
    handleSilently(error);
    // The error's own words are none for riders.
    const message = readServerError(error).message || fallback;
    if (!isSignInRefused(readFailure(error))) showFailure(title, message);
  }
}

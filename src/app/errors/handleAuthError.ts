import { st } from '@/app/texts/st';
import { isUnanswered } from './isUnanswered';
import { readFailure, readServerError } from './readFailure';
import { Sentry } from './Sentry';
import { showFailure } from './showFailure';
import { showNoAnswer } from './showNoAnswer';

/** Tells of a failed step of the sign-in, where a refusal doesn't end a session. */
export function handleAuthError(error: unknown): void {
  if (readFailure(error).status !== undefined) {
    // The error's own words are none for riders.
    showFailure(st.helpers.errorHelpers.generalAlertTitle(), readServerError(error).message);
  }
  if (isUnanswered(error)) showNoAnswer();
  else Sentry.captureException(error);
}

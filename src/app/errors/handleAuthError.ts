import { st } from '@/app/texts/st';
import { isUnanswered } from './isUnanswered';
import { readFailure, readServerError } from './readFailure';
import { Sentry } from './Sentry';
import { showFailure } from './showFailure';

/** Tells of a failed step of the sign-in, where a refusal doesn't end a session. */
export function handleAuthError(error: unknown): void {
  const { generalAlertTitle, networkErrorContent } = st.helpers.errorHelpers;
  if (isUnanswered(error)) {
    showFailure(generalAlertTitle(), networkErrorContent());
    return;
  }

  if (readFailure(error).status !== undefined) {
    // The error's own words are none for riders.
    showFailure(generalAlertTitle(), readServerError(error).message);
  }
  Sentry.captureException(error);
}

import { st } from '@/app/texts/st';
import { isUnanswered } from './isUnanswered';
import { readFailure } from './readFailure';
import { Sentry } from './Sentry';
import { showFailure } from './showFailure';
import { showNoAnswer } from './showNoAnswer';

/** Tells of a failed step of the sign-in, where a refusal doesn't end a session. */
export function handleAuthError(error: unknown): void {
  const { status, message } = readFailure(error);
  if (status !== undefined) showFailure(st.helpers.errorHelpers.generalAlertTitle(), message);
  if (isUnanswered(error)) showNoAnswer();
  else Sentry.captureException(error);
}

import { st } from '@/app/texts/st';
import { readFailure } from './readFailure';
import { Sentry } from './Sentry';
import { showFailure } from './showFailure';
import { showNoAnswer } from './showNoAnswer';

/** Tells of a failed step of the sign-in, where a refusal doesn't end a session. */
export function handleAuthError(error: unknown): void {
  const { status, message } = readFailure(error);
  const isUnanswered = status === undefined && error instanceof Object && 'request' in error;
  if (status !== undefined) showFailure(st.helpers.errorHelpers.generalAlertTitle(), message);
  if (isUnanswered) showNoAnswer();
  else Sentry.captureException(error);
}

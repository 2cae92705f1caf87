import { st } from '@/app/texts/st';
import { showFailure } from './showFailure';
import { readFailure } from './readFailure';
import { Sentry } from './Sentry';

/** Tells of a failed step of the sign-in, where a refusal doesn't end a session. */
export function handleAuthError(error: unknown): void {
  const texts = st.helpers.errorHelpers;
  const { status, message } = readFailure(error);
  const isUnanswered = status === undefined && error instanceof Object && 'request' in error;
  if (status !== undefined) showFailure(texts.generalAlertTitle(), message);
  if (isUnanswered) showFailure(texts.generalAlertTitle(), texts.networkErrorContent());
  else Sentry.captureException(error);
}

import { readFailure } from './readFailure';
import { Sentry } from './Sentry';
import { SentryErrorFilterer } from './SentryErrorFilterer';

/** Hands a failure to crash reporting, unless it is a refusal or a lost connection. Never throws. */
export function captureError(error: unknown): void {
  const { status, name, message } = readFailure(error);
  if (status !== undefined) {
    if (status < 500) return;
    Sentry.captureMessage(
      `HTTP Response Error, Status: ${status}, Name: ${name}, Message: ${message}`,
    );
  } else if (SentryErrorFilterer.shouldSendError(error)) {
    Sentry.captureException(error);
  }
}

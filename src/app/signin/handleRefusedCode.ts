import { Sentry } from '@/app/errors/Sentry';
import { showFailure } from '@/app/errors/showFailure';
import { st } from '@/app/texts/st';

/** Tells the rider that a phone code didn't pass, for whichever reason. */
export function handleRefusedCode(report: string, error: unknown): void {
  Sentry.setExtra('extra', error);
  Sentry.captureMessage(report);
  const texts = st.authentication;
  showFailure(texts.verificationAlertTitle(), texts.verificationAlertContent());
}

import { SessionEnd } from '@/app/signin/SessionEnd';
import { isFromCurrentSession } from '@/app/signin/SessionMark';
import { captureError } from './captureError';
import { displayErrorAlert } from './displayErrorAlert';
import { isSignInRefused } from './isSignInRefused';
import { readFailure } from './readFailure';
import { showFailure } from './showFailure';
import { UncertainOutcomeError } from './UncertainOutcomeError';

/** When failures follow each other this closely, the rider is told only of the first one. */
const QUIET_MS = 2000;

let lastErrorMs = -Infinity;

/**
 * Where every failure goes that its caller doesn't deal with: reports it, leads back to the login
 * when the sign-in is no longer good, and else tells the rider, unless `silent`.
 */
export function handleError({ error, silent = false }: { error: unknown; silent?: boolean }): void {
  captureError(error);
  if (error instanceof UncertainOutcomeError) {
    // The rider has to know, however many failures came just before.
    if (!silent) showFailure(error.title, error.message);
    return;
  }

  const failure = readFailure(error);
  if (isSignInRefused(failure)) {
    if (!SessionEnd.isUnderWay && isFromCurrentSession(error)) SessionEnd.afterRefusal();
    return;
  }

  const isDue = failure.status !== undefined && Date.now() - lastErrorMs > QUIET_MS;
  lastErrorMs = Date.now();
  if (isDue && !silent) displayErrorAlert(error);
}

import { handleAuthError } from '@/app/errors/handleAuthError';
import { handleError } from '@/app/errors/handleError';
import { readFailure } from '@/app/errors/readFailure';

/** As `handleError`, which is silent when no answer came: a rider who waits hears of that too. */
export function handleSignInError(error: unknown): void {
  if (readFailure(error).status === undefined) handleAuthError(error);
  else handleError({ error });
}

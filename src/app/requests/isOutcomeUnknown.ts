import { readFailure } from '@/app/errors/readFailure';

/** Whether a failed change may have been made all the same. */
export function isOutcomeUnknown(error: unknown): boolean {
  const { status } = readFailure(error);
  if (status !== undefined) return status >= 500;
  return error instanceof Error && 'request' in error;
}

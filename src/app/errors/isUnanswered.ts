import { readFailure } from './readFailure';

/** Whether a call was sent and no answer came: nobody knows what became of it. */
export const isUnanswered = (error: unknown): boolean =>
  readFailure(error).status === undefined && error instanceof Error && 'request' in error;

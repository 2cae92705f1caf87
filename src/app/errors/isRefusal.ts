import { readFailure } from './readFailure';

/** A tunnel, or a platform that is down, doesn't say that nothing drives: what is known of a ride stays. */
export const isRefusal = (error: unknown): boolean => (readFailure(error).status ?? 500) < 500;

import { readFailure } from './readFailure';

/** Whether the platform said no. In a tunnel, or when it is down, it has said nothing. */
export const isRefusal = (error: unknown): boolean => (readFailure(error).status ?? 500) < 500;

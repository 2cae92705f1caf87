import { handleError } from './handleError';

/** For what the app does by itself: nobody waits for it, so nobody is told that it failed. */
export const handleSilently = (error: unknown): void => handleError({ error, silent: true });

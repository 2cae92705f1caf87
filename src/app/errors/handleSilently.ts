import { handleError } from './handleError';

/** For what the app does by itself, and for what riders learn in another way than by an alert. */
export const handleSilently = (error: unknown): void => handleError({ error, silent: true });

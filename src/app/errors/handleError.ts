import { captureError } from './captureError';

/** The one place that failures reach. Only reports for now. */
export function handleError({ error }: { error: unknown; silent?: boolean }): void {
  captureError(error);
}

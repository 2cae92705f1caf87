import { ApiError } from './ApiError';

/** A failure of an outside fleet provider to which the platform hands requests. */
export class OpenFleetError extends ApiError {
  override name = 'OpenFleetError';
}

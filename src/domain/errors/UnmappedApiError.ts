import { ApiError } from './ApiError';

export class UnmappedApiError extends ApiError {
  override name = 'UnmappedApiError';
}

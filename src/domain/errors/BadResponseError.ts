/*
 * Reports a response that failed validation as an ApiError with fixed status and text; callers
 * supply only the extras.
 */
import { ApiError } from './ApiError';
import type { ErrorMetadata } from './MetadataError';

export class BadResponseError extends ApiError {
  override name = 'BadResponseError';

  constructor(metadata?: ErrorMetadata, localizeOptions?: unknown, serializeMetadata?: unknown) {
    super(
      500,
      'There is a problem validating the response',
      metadata,
      localizeOptions,
      serializeMetadata,
    );
  }
}

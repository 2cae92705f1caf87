import { ApiError } from './ApiError';
import type { ErrorMetadata } from './MetadataError';

export class MissingUserError extends ApiError {
  override name = 'MissingUserError';

  constructor(metadata?: ErrorMetadata, serializeMetadata?: unknown) {
    super(
      400,
      'This API call can only be called by a user',
      metadata,
      undefined,
      serializeMetadata,
    );
  }
}

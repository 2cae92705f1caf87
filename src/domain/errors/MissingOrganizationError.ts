import { ApiError } from './ApiError';
import type { ErrorMetadata } from './MetadataError';

export class MissingOrganizationError extends ApiError {
  override name = 'MissingOrganizationError';

  constructor(metadata?: ErrorMetadata, serializeMetadata?: unknown) {
    super(
      400,
      'This API call requires scoping it down to a specific organization',
      metadata,
      undefined,
      serializeMetadata,
    );
  }
}

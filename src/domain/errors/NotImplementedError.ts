import { ApiError } from './ApiError';
import type { ErrorMetadata } from './MetadataError';

export class NotImplementedError extends ApiError {
  override name = 'NotImplementedError';

  constructor(detail?: string, metadata?: ErrorMetadata, serializeMetadata?: unknown) {
    super(
      501,
      detail ? `Not Implemented Error: ${detail}` : 'Not Implemented Error',
      metadata,
      undefined,
      serializeMetadata,
    );
  }
}

import { ApiError } from './ApiError';
import type { ErrorMetadata } from './MetadataError';

export class TemporarilyUnavailableError extends ApiError {
  override name = 'TemporarilyUnavailableError';

  constructor(detail?: string, metadata?: ErrorMetadata) {
    super(503, detail ? `Temporarily unavailable: ${detail}` : 'Temporarily unavailable', metadata);
  }
}

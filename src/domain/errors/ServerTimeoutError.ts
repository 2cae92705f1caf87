import { InternalServerError } from './InternalServerError';
import type { ErrorMetadata } from './MetadataError';

export class ServerTimeoutError extends InternalServerError {
  override name = 'ServerTimeoutError';

  constructor(metadata?: ErrorMetadata, serializeMetadata?: unknown) {
    super(
      'Sorry, our server seems busy right now! Please try again in a moment.',
      metadata,
      serializeMetadata,
    );
  }
}

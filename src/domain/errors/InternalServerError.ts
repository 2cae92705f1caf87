import { ApiError } from './ApiError';
import type { MessageInput } from './LocalizableError';
import type { ErrorMetadata } from './MetadataError';

export class InternalServerError extends ApiError {
  override name = 'InternalServerError';

  constructor(detail: MessageInput, metadata?: ErrorMetadata, serializeMetadata?: unknown) {
    super(
      500,
      typeof detail === 'string' ? `Internal Server Error: ${detail}` : detail,
      metadata,
      undefined,
      serializeMetadata,
    );
  }
}

import { ApiError } from './ApiError';
import type { MessageInput } from './LocalizableError';
import type { ErrorMetadata } from './MetadataError';

export class ValidationError extends ApiError {
  override name = 'ValidationError';

  constructor(
    message: MessageInput,
    metadata?: ErrorMetadata,
    localizeOptions?: unknown,
    serializeMetadata?: unknown,
  ) {
    super(400, message, metadata, localizeOptions, serializeMetadata);
  }
}

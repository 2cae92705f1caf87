import { ApiError } from './ApiError';
import type { MessageInput } from './LocalizableError';
import type { ErrorMetadata } from './MetadataError';

export class InvalidTokenError extends ApiError {
  override name = 'InvalidTokenError';

  constructor(
    message: MessageInput,
    metadata?: ErrorMetadata,
    localizeOptions?: unknown,
    serializeMetadata?: unknown,
  ) {
    super(401, message, metadata, localizeOptions, serializeMetadata);
  }
}

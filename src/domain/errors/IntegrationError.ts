import { ApiError } from './ApiError';
import type { MessageInput } from './LocalizableError';
import type { ErrorMetadata } from './MetadataError';

export class IntegrationError extends ApiError {
  override name = 'IntegrationError';

  constructor(message: MessageInput, metadata?: ErrorMetadata, serializeMetadata?: unknown) {
    super(400, message, metadata, undefined, serializeMetadata);
  }
}

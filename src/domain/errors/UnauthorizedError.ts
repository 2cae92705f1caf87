import { ApiError } from './ApiError';
import type { MessageInput } from './LocalizableError';
import type { ErrorMetadata } from './MetadataError';

export class UnauthorizedError extends ApiError {
  static readonly status = 401;
  override name = 'UnauthorizedError';

  constructor(
    message: MessageInput,
    metadata?: ErrorMetadata,
    localizeOptions?: unknown,
    serializeMetadata?: unknown,
  ) {
    super(UnauthorizedError.status, message, metadata, localizeOptions, serializeMetadata);
  }
}

import { ApiError } from './ApiError';
import type { MessageInput } from './LocalizableError';
import type { ErrorMetadata } from './MetadataError';

export class UserBannedError extends ApiError {
  override name = 'UserBannedError';

  constructor(
    message: MessageInput = 'User Banned',
    metadata?: ErrorMetadata,
    serializeMetadata?: unknown,
  ) {
    super(403, message, metadata, undefined, serializeMetadata);
  }
}

import { ApiError } from './ApiError';
import type { MessageInput } from './LocalizableError';
import type { ErrorMetadata } from './MetadataError';

export class RateLimitError extends ApiError {
  static readonly status = 429;
  override name = 'RateLimitError';

  constructor(
    message?: MessageInput | null,
    metadata?: ErrorMetadata,
    localizeOptions?: unknown,
    serializeMetadata?: unknown,
  ) {
    super(
      RateLimitError.status,
      message ?? 'Too many requests',
      metadata,
      localizeOptions,
      serializeMetadata,
    );
  }
}

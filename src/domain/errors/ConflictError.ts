/*
 * Builds an ApiError for a clash with stored data, with a general message when the caller gives
 * none.
 */
import { ApiError } from './ApiError';
import type { MessageInput } from './LocalizableError';
import type { ErrorMetadata } from './MetadataError';

export class ConflictError extends ApiError {
  /**
   * Readable without an instance; each instance also gets its own `status` from ApiError.
   */
  static readonly status = 409;
  override name = 'ConflictError';

  /**
   * Null stands for the default message, so metadata can follow it. An empty string is kept, as
   * `??` replaces only null and undefined.
   */
  constructor(
    message?: MessageInput | null,
    metadata?: ErrorMetadata,
    localizeOptions?: unknown,
    serializeMetadata?: unknown,
  ) {
    super(
      ConflictError.status,
      message ?? 'The requested action conflicts with the state of data on the server',
      metadata,
      localizeOptions,
      serializeMetadata,
    );
  }
}

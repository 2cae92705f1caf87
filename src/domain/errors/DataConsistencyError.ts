/*
 * Raises inconsistent data as an ApiError with status 500, passing everything else through
 * unchanged.
 */
import { ApiError } from './ApiError';
import type { MessageInput } from './LocalizableError';
import type { ErrorMetadata } from './MetadataError';

export class DataConsistencyError extends ApiError {
  override name = 'DataConsistencyError';

  /**
   * The message is required, unlike in ConflictError, so each caller must say what was
   * inconsistent.
   */
  constructor(
    message: MessageInput,
    metadata?: ErrorMetadata,
    localizeOptions?: unknown,
    serializeMetadata?: unknown,
  ) {
    super(500, message, metadata, localizeOptions, serializeMetadata);
  }
}

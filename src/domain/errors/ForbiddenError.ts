/*
 * Builds an ApiError with status 403, worded 'Forbidden' by default.
 */
import { ApiError } from './ApiError';
import type { MessageInput } from './LocalizableError';
import type { ErrorMetadata } from './MetadataError';

export class ForbiddenError extends ApiError {
  override name = 'ForbiddenError';

  /**
   * Takes no localizeOptions, so serializeMetadata comes third here, not fourth as in
   * ConflictError.
   */
  constructor(
    message: MessageInput = 'Forbidden',
    metadata?: ErrorMetadata,
    serializeMetadata?: unknown,
  ) {
    super(403, message, metadata, undefined, serializeMetadata);
  }
}

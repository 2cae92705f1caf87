import { ApiError } from './ApiError';
import type { MessageInput } from './LocalizableError';
import type { ErrorMetadata } from './MetadataError';

/** No vehicle can take a request. */
export class NoDriversAvailableError extends ApiError {
  override name = 'NoDriversAvailableError';

  constructor(
    message: MessageInput,
    metadata: ErrorMetadata,
    localizeOptions?: unknown,
    serializeMetadata?: unknown,
  ) {
    super(400, message, metadata, localizeOptions, serializeMetadata);
  }
}

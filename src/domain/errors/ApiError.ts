import { LocalizableError, type MessageInput } from './LocalizableError';
import type { ErrorMetadata } from './MetadataError';

/** A failure with its HTTP status. */
export class ApiError extends LocalizableError {
  override name = 'ApiError';
  status: number;
  /** For whoever turns the error into an error body. */
  serializeMetadata?: unknown;

  constructor(
    status: number,
    message: MessageInput,
    metadata?: ErrorMetadata,
    localizeOptions?: unknown,
    serializeMetadata?: unknown,
  ) {
    super(message, metadata, localizeOptions);
    this.status = status;
    this.serializeMetadata = serializeMetadata;
  }
}

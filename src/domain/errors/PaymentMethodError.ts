import { ApiError } from './ApiError';
import type { MessageInput } from './LocalizableError';
import type { ErrorMetadata } from './MetadataError';

export class PaymentMethodError extends ApiError {
  override name = 'PaymentMethodError';

  constructor(
    message: MessageInput,
    metadata?: ErrorMetadata,
    localizeOptions?: unknown,
    serializeMetadata?: unknown,
  ) {
    super(400, message, metadata, localizeOptions, serializeMetadata);
  }
}

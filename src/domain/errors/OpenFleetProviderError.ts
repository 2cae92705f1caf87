import { OpenFleetError } from './OpenFleetError';
import type { MessageInput } from './LocalizableError';
import type { ErrorMetadata } from './MetadataError';

export class OpenFleetProviderError extends OpenFleetError {
  static readonly status = 424;
  override name = 'OpenFleetProviderError';

  constructor(message: MessageInput, metadata?: ErrorMetadata) {
    super(OpenFleetProviderError.status, message, metadata);
  }
}

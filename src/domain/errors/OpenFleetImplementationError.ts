import { OpenFleetError } from './OpenFleetError';
import type { MessageInput } from './LocalizableError';
import type { ErrorMetadata } from './MetadataError';

export class OpenFleetImplementationError extends OpenFleetError {
  static readonly status = 500;
  override name = 'OpenFleetImplementationError';

  constructor(message: MessageInput, metadata?: ErrorMetadata) {
    super(OpenFleetImplementationError.status, message, metadata);
  }
}

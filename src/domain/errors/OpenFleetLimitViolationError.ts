import { OpenFleetError } from './OpenFleetError';
import type { MessageInput } from './LocalizableError';
import type { ErrorMetadata } from './MetadataError';

export class OpenFleetLimitViolationError extends OpenFleetError {
  static readonly status = 400;
  override name = 'OpenFleetLimitViolationError';

  constructor(message: MessageInput, metadata?: ErrorMetadata) {
    super(OpenFleetLimitViolationError.status, message, metadata);
  }
}

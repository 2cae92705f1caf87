import { OpenFleetError } from './OpenFleetError';
import type { MessageInput } from './LocalizableError';
import type { ErrorMetadata } from './MetadataError';

export class OpenFleetNoEstimateError extends OpenFleetError {
  static readonly status = 400;
  override name = 'OpenFleetNoEstimateError';

  constructor(message: MessageInput, metadata?: ErrorMetadata) {
    super(OpenFleetNoEstimateError.status, message, metadata);
  }
}

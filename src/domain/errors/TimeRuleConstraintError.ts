import { ApiError } from './ApiError';
import type { MessageInput } from './LocalizableError';
import type { ErrorMetadata } from './MetadataError';

export class TimeRuleConstraintError extends ApiError {
  override name = 'TimeRuleConstraintError';

  constructor(message: MessageInput, metadata?: ErrorMetadata) {
    super(400, message);
    // Exactly what was given: without metadata there is no empty record either.
    this.metadata = metadata;
  }
}

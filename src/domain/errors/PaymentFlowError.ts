import { ApiError } from './ApiError';
import type { ErrorMetadata } from './MetadataError';

export class PaymentFlowError extends ApiError {
  override name = 'PaymentFlowError';

  constructor(metadata?: ErrorMetadata, serializeMetadata?: unknown) {
    super(
      400,
      'Chosen payment flow was not supported, attempt operation again with an alternative flow',
      metadata,
      undefined,
      serializeMetadata,
    );
  }
}

import { ApiError } from './ApiError';
import type { ErrorMetadata } from './MetadataError';

export class InsufficientChargeError extends ApiError {
  override name = 'InsufficientChargeError';

  constructor(metadata?: ErrorMetadata, serializeMetadata?: unknown) {
    super(
      400,
      'Charge amount is not sufficient to cover the cost of the purchase',
      metadata,
      undefined,
      serializeMetadata,
    );
  }
}

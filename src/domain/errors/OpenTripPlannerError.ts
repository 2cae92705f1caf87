import { ApiError } from './ApiError';
import type { ErrorMetadata } from './MetadataError';

export class OpenTripPlannerError extends ApiError {
  override name = 'OpenTripPlannerError';

  constructor(metadata?: ErrorMetadata, localizeOptions?: unknown, serializeMetadata?: unknown) {
    super(500, 'OpenTripPlanner returned an error', metadata, localizeOptions, serializeMetadata);
  }
}

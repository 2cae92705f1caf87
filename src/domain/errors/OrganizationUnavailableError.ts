import { ApiError } from './ApiError';
import type { ErrorMetadata } from './MetadataError';

export class OrganizationUnavailableError extends ApiError {
  override name = 'OrganizationUnavailableError';

  constructor(metadata?: ErrorMetadata) {
    super(400, 'Organization is not available at the moment', metadata);
  }
}

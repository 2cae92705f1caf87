import { ApiError } from './ApiError';
import type { MessageInput } from './LocalizableError';
import type { ErrorMetadata } from './MetadataError';
import type { NotFoundResource } from './NotFoundResource';

interface Options {
  metadata?: ErrorMetadata;
  localizeOptions?: unknown;
  serializeMetadata?: unknown;
}

export class NotFoundError extends ApiError {
  override name = 'NotFoundError';
  resource: NotFoundResource;

  constructor(resource: NotFoundResource, options: Options = {}, message?: MessageInput | null) {
    super(
      404,
      message ?? `${resource.charAt(0).toUpperCase()}${resource.slice(1)} was not found`,
      options.metadata,
      options.localizeOptions,
      options.serializeMetadata,
    );
    this.resource = resource;
  }
}

import { MetadataError } from './MetadataError';

/** A call that got no answer. */
export class NoResponseError extends MetadataError {
  override name = 'NoResponseError';

  constructor(cause: Error) {
    super(cause.message, { cause: String(cause) });
  }
}

/** Details of a failure, by name. */
export type ErrorMetadata = Record<string, unknown>;

/** The base of this system's errors. Each class names itself in a literal: a release build renames classes. */
export class MetadataError extends Error {
  override name = 'MetadataError';
  metadata?: ErrorMetadata;

  constructor(message: string, metadata: ErrorMetadata = {}) {
    super(message);
    this.metadata = metadata;
  }
}

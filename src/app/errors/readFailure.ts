import type { ErrorMetadata } from '@/domain/errors/MetadataError';

export interface Failure {
  /** Only when a server answered. */
  status?: number;
  /** The server's name for what went wrong, else the error's own. */
  name?: string;
  message?: string;
  metadata?: ErrorMetadata;
}

/** What is known of a failure, whichever way the call went. */
export function readFailure(error: unknown): Failure {
  const { response, name, message, metadata } = asRecord(error) as FailedCall;
  const told = readServerError(error);
  return {
    status: response?.status,
    name: told.name ?? name,
    message: told.message ?? message,
    metadata: told.metadata ?? metadata,
  };
}

/** What the server itself said of it: nothing when its answer was no record. */
export function readServerError(error: unknown): Omit<Failure, 'status'> {
  const { response } = asRecord(error) as FailedCall;
  return asRecord(response?.body ?? response?.data);
}

interface FailedCall {
  response?: { status?: number; body?: unknown; data?: unknown };
  name?: string;
  message?: string;
  metadata?: ErrorMetadata;
}

const asRecord = (value: unknown): object =>
  typeof value === 'object' && value !== null ? value : {};

import { isAxiosError } from 'axios';
import { ApiError } from '@/domain/errors/ApiError';
import type { ErrorMetadata } from '@/domain/errors/MetadataError';

/** The error of a failed call. `name`, `message` and `metadata` are the server's when it sent any. */
export interface FailedCall extends Error {
  metadata?: ErrorMetadata;
  /** Only when the server answered. `data` is the parsed body. */
  response?: { status: number; data?: unknown };
  /** Only when the call was sent; without a `response` no answer came. */
  request?: object;
}

export const isHttpClientError = (error: unknown): error is FailedCall => isAxiosError(error);

/** Both bounds belong to the range. */
export const isHttpErrorInRange = (
  error: unknown,
  range: { min: number; max: number },
): boolean => {
  const status = getStatus(error);
  return status !== undefined && range.min <= status && status <= range.max;
};

/** Whether a server failed to reach another one. */
export const isNetworkError = (error: unknown): boolean => {
  const message = error instanceof Object && 'message' in error ? error.message : undefined;
  return (
    typeof message === 'string' &&
    ['connect ETIMEDOUT', 'connect ECONNREFUSED', 'socket hang up'].some((text) =>
      message.includes(text),
    )
  );
};

const getStatus = (error: unknown): number | undefined => {
  if (isHttpClientError(error) && error.response?.status) return error.response.status;
  return error instanceof ApiError ? error.status : undefined;
};

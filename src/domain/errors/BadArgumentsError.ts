/*
 * Gives argument failures their own class, which `instanceof ApiError` doesn't match.
 */
import { MetadataError } from './MetadataError';

export class BadArgumentsError extends MetadataError {
  override name = 'BadArgumentsError';
}

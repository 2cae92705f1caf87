/*
 * Gives bounds failures their own class, outside the ApiError family.
 */
import { MetadataError } from './MetadataError';

export class BoundsError extends MetadataError {
  override name = 'BoundsError';
}

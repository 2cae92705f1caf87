import { InternalServerError } from './InternalServerError';

export class ModelVersionError extends InternalServerError {
  override name = 'ModelVersionError';
}

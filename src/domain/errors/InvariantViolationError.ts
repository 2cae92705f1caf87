import { InternalServerError } from './InternalServerError';

export class InvariantViolationError extends InternalServerError {
  override name = 'InvariantViolationError';
}

import { InternalServerError } from './InternalServerError';

export class UnexpectedError extends InternalServerError {
  override name = 'UnexpectedError';
}

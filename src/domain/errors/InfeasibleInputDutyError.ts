import { ApiError } from './ApiError';
import type { MessageInput } from './LocalizableError';

export class InfeasibleInputDutyError extends ApiError {
  override name = 'InfeasibleInputDutyError';

  constructor(message: MessageInput) {
    super(400, message);
  }
}

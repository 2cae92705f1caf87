import { ApiError } from './ApiError';
import type { MessageInput } from './LocalizableError';

export class IllegalDutyModificationError extends ApiError {
  override name = 'IllegalDutyModificationError';

  constructor(message: MessageInput) {
    super(400, message);
  }
}

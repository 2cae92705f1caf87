import { ApiError } from './ApiError';
import type { MessageInput } from './LocalizableError';

export class GatewayTimeoutError extends ApiError {
  static readonly status = 504;
  override name = 'GatewayTimeoutError';

  constructor(message: MessageInput) {
    super(GatewayTimeoutError.status, message);
  }
}

import type { PushService } from './pushService.types';

export const pushService: PushService = {
  presentInForeground: () => {},
};

import type { PushService } from './pushService.types';

// Nothing is ever sent to this token; with it the browser registers its device as a phone does.
export const pushService: PushService = {
  presentInForeground: () => {},
  isPermitted: async () => true,
  requestPermission: async () => true,
  getToken: async (projectId) => `browser-${projectId}`,
};

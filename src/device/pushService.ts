import { setNotificationHandler } from 'expo-notifications';
import type { PushService } from './pushService.types';

export const pushService: PushService = {
  presentInForeground: () =>
    setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: true,
        shouldSetBadge: true,
      }),
    }),
};

import { expoModule, type Facility } from './Engine';
import { asyncFunction, maybe, NativeError, text } from './native';

/** `expo-notifications`. Without the agency's services file there is no token. */
export const notifications: Facility = () => ({
  NotificationsServerRegistrationModule: expoModule({
    getInstallationIdAsync: asyncFunction([], () => 'b2b1f3a0-5c7e-4a3e-9a58-6f1f9d3b7c21'),
    getRegistrationInfoAsync: asyncFunction([], () => null),
    setRegistrationInfoAsync: asyncFunction([maybe(text)], () => {}),
  }),
  ExpoNotificationsHandlerModule: expoModule({}),
  ExpoNotificationPermissionsModule: expoModule({
    getPermissionsAsync: asyncFunction([], () => ({
      granted: true,
      status: 'granted',
      canAskAgain: true,
      expires: 'never',
    })),
  }),
  ExpoPushTokenManager: expoModule({
    getDevicePushTokenAsync: asyncFunction([], () => {
      throw new NativeError('E_REGISTRATION_FAILED', 'Did you configure `googleServicesFile`?');
    }),
  }),
});

import type { AppType } from '@/domain/enumerations/AppType';
import type { DeviceOS } from '@/domain/enumerations/DeviceOS';
import type { DeviceStatus } from '@/domain/enumerations/DeviceStatus';

/** An installation that is registered for push notifications. */
export type Device = {
  id: string;
  clientId: string;
  status: DeviceStatus;
  expoToken: string;
  firebaseIid: null;
  firebaseToken: null;
  deviceOS: DeviceOS;
  deviceVersion: string;
  appType: AppType;
  appName: string;
  appVersion: string;
  mobileAppId: string;
};

import { ClientIdStore } from '@/app/analytics/ClientIdStore';
import { Constants } from '@/app/configuration/Constants';
import { handleError } from '@/app/errors/handleError';
import { getAuthedApi, getReadingApi } from '@/app/requests/getApi';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { deviceFacts } from '@/device/deviceFacts';
import { OS } from '@/device/os';
import { pushService } from '@/device/pushService';
import { AppType } from '@/domain/enumerations/AppType';
import { DeviceStatus } from '@/domain/enumerations/DeviceStatus';
import { OsType } from '@/domain/enumerations/OsType';

/** Keeps the platform's record of this install, to which it sends a rider's notifications. */
export class NotificationsHelper {
  /** Asks the rider only when notifications aren't permitted already. */
  static async checkAndRequestPermissions(): Promise<boolean> {
    return (await pushService.isPermitted()) || pushService.requestPermission();
  }

  static async requestPushAndUpdateDeviceInfo(): Promise<void> {
    if (OS === OsType.Web || !deviceFacts.isPhysicalDevice) return;

    const isCurrent = AuthenticatorHelper.beginSession();
    if (!(await NotificationsHelper.checkAndRequestPermissions())) {
      return NotificationsHelper.archiveDevice();
    }

    const expoToken = await pushService.getToken(Constants.eas.projectId);
    if (!expoToken || !isCurrent()) return;

    const { devices } = getReadingApi();
    const clientId = await ClientIdStore.getId();
    const { data } = await devices.list({ clientId, status: DeviceStatus.Active });
    // Registered after the sign-out, the phone would go on telling of the former rider's trips.
    if (!isCurrent()) return;

    const [registered] = data;
    const appVersion = Constants.APP_VERSION;
    const deviceVersion = String(deviceFacts.osVersion);
    try {
      const { id } = registered
        ? await devices.patch(registered.id, {
            firebaseToken: null,
            expoToken,
            deviceVersion,
            appVersion,
            status: DeviceStatus.Active,
          })
        : await devices.post({
            clientId,
            expoToken,
            firebaseIid: null,
            firebaseToken: null,
            deviceOS: OS,
            deviceVersion,
            appType: AppType.Rider,
            appName: Constants.APP_NAME,
            appVersion,
            mobileAppId: Constants.MOBILE_APP_ID,
          });
      // A sign-out meanwhile may have looked for the record before it was there.
      if (!isCurrent()) await devices.patch(id, { status: DeviceStatus.Inactive });
    } catch (error) {
      handleError({ error, silent: true });
    }
  }

  /** Marks this install's push registration inactive. Never fails, and never holds up a sign-out. */
  static async archiveDevice(): Promise<void> {
    try {
      const { devices } = getAuthedApi({ timeoutSeconds: 5 });
      const clientId = await ClientIdStore.getId();
      // Each sign-in leaves a record behind, so the active one may stand on a later page.
      const { data } = await devices.list({ clientId }, true);
      const active = data.filter(({ status }) => status !== DeviceStatus.Inactive);
      await Promise.all(
        active.map(({ id }) => devices.patch(id, { status: DeviceStatus.Inactive })),
      );
    } catch (error) {
      handleError({ error, silent: true });
    }
  }
}

import type { DeviceResource } from '@/api-client/resources/DeviceResource';
import { ClientIdStore } from '@/app/analytics/ClientIdStore';
import { Constants } from '@/app/configuration/Constants';
import { handleSilently } from '@/app/errors/handleSilently';
import { isSignInRefused } from '@/app/errors/isSignInRefused';
import { readFailure } from '@/app/errors/readFailure';
import { Poller } from '@/app/Poller';
import { getAuthedApi, getReadingApi } from '@/app/requests/getApi';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { deviceFacts } from '@/device/deviceFacts';
import { OS } from '@/device/os';
import { pushService } from '@/device/pushService';
import { AppType } from '@/domain/enumerations/AppType';
import { DeviceStatus } from '@/domain/enumerations/DeviceStatus';
import { OsType } from '@/domain/enumerations/OsType';
import { MINUTE, toMilliseconds } from '@/domain/time/units';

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

    // Phones without Google's services have none. What follows for the rider must not depend on it.
    const expoToken = await pushService.getToken(Constants.eas.projectId).catch(handleSilently);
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
      handleSilently(error);
    }
  }

  /**
   * Marks this install's push registration inactive. Never fails, and never holds up a sign-out: what
   * didn't succeed is tried again while the app runs.
   */
  static async archiveDevice(): Promise<void> {
    try {
      const { userId } = AuthenticatorHelper;
      // This client keeps the token: it speaks for the rider after their sign-out, too.
      const { devices } = getAuthedApi({ timeoutSeconds: 5 });
      if (await archive(devices)) return;

      const isBack = () => !!userId && AuthenticatorHelper.userId === userId;
      const retries = new Poller(async () => {
        if (await archive(devices, isBack)) retries.stop();
      });
      retries.start(toMilliseconds(MINUTE));
    } catch (error) {
      handleSilently(error);
    }
  }
}

/**
 * True when there is nothing left to do, as for a rider who is back: their registration is wanted
 * again.
 */
async function archive(devices: DeviceResource, isBack = () => false): Promise<boolean> {
  try {
    if (isBack()) return true;
    const clientId = await ClientIdStore.getId();
    // Each sign-in leaves a record behind, so the active one may stand on a later page.
    const { data } = await devices.list({ clientId }, true);
    if (isBack()) return true;

    const due = data.filter(({ status }, at) => at === 0 || status !== DeviceStatus.Inactive);
    await Promise.all(due.map(({ id }) => devices.patch(id, { status: DeviceStatus.Inactive })));
    return true;
  } catch (error) {
    // A refused token can do no more here, and the logins of other organisations are still good.
    if (isSignInRefused(readFailure(error))) return true;
    handleSilently(error);
    return false;
  }
}

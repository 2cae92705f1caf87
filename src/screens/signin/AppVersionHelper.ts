import { compare, validate } from 'compare-versions';
import { createHttpClient } from '@/api-client/agent/httpClient';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { Constants } from '@/app/configuration/Constants';
import { openWebLink } from '@/app/links/openWebLink';
import { getSupportedClientVersion } from '@/app/requests/publicRecords';
import { st } from '@/app/texts/st';
import { links } from '@/device/links';
import { OS } from '@/device/os';
import { AlertButtonStyle } from '@/domain/enumerations/AlertButtonStyle';
import { OsType } from '@/domain/enumerations/OsType';

/** Asks riders to update an app that the platform no longer serves. */
export class AppVersionHelper {
  static alertShowing = false;

  static async isAppOutdated(): Promise<boolean> {
    const minVersion = (await getSupportedClientVersion())?.minVersion;
    // A text that is no version must not lock riders out.
    return !!minVersion && validate(minVersion) && compare(Constants.APP_VERSION, minVersion, '<');
  }

  /** Shows the alert when it is due, and doesn't wait for the rider's answer. */
  static async checkIsAppOutdated(): Promise<void> {
    if (!(await AppVersionHelper.isAppOutdated())) return;

    const url = await AppVersionHelper.getAppStoreUrl();
    const canOpen = await AppVersionHelper.canOpenAppUrl(url);
    if (AppVersionHelper.alertShowing) return;

    AppVersionHelper.alertShowing = true;
    const texts = st.appVersion;
    const appName = Constants.APP_NAME;
    AlertHelper.alert(
      texts.alertTitle(),
      canOpen ? texts.alertMessage({ appName }) : texts.alertMessageAlternative({ appName }),
      [
        {
          text: canOpen ? texts.update() : st.common.alertOk(),
          style: AlertButtonStyle.Default,
          onPress: () => void AppVersionHelper.openAppStoreUrl(url, canOpen),
        },
      ],
      { cancelable: false },
    );
  }

  static async getAppStoreUrl(): Promise<string | undefined> {
    const id = encodeURIComponent(Constants.APP_ID);
    if (OS === OsType.Android) return `https://play.google.com/store/apps/details?id=${id}`;

    const address = `https://itunes.apple.com/lookup?bundleId=${id}`;
    const { data } = await createHttpClient().get<{ results?: { trackViewUrl?: string }[] }>(
      address,
    );
    return data.results?.[0]?.trackViewUrl;
  }

  static async canOpenAppUrl(url: string | undefined): Promise<boolean> {
    return !!url && links.canOpen(url);
  }

  static async openAppStoreUrl(url: string | undefined, canOpen: boolean): Promise<void> {
    if (url && canOpen) await openWebLink(url);
    AppVersionHelper.alertShowing = false;
  }
}

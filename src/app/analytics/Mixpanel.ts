import { Constants } from '@/app/configuration/Constants';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { OS } from '@/device/os';
import { MAKER } from '@/domain/constants/MAKER';
import { ClientIdStore } from './ClientIdStore';
import type { EventName } from './EventName';
import { type EventProperties, MixpanelAnalyticsClient } from './MixpanelAnalyticsClient';

const client = new MixpanelAnalyticsClient(Constants.MIXPANEL_TOKEN, ClientIdStore.getId);

/** Lets an event leave the device only where the rider's organisation wants it. */
export class Mixpanel {
  static track(eventName: EventName, properties: EventProperties = {}): void {
    const { organization, rider, userId } = AuthenticatorHelper;
    if (!organization?.featureFlags.includes(FeatureFlag.EnableDodudEruMixpanelAnalytics)) return;

    client.track(eventName, {
      ...properties,
      yarvoUserId: userId,
      userId,
      organizationId: organization.id,
      organizationName: organization.name,
      testOrganization: String(!!organization.isTestOnly),
      yarvoEmployee: String(!!rider?.email?.includes(`@${MAKER.domain}`)),
      appVersion: Constants.APP_VERSION,
      operatingSystem: OS,
    });
  }
}

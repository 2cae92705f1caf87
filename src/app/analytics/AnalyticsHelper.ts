import { captureError } from '@/app/errors/captureError';
import { deviceFacts } from '@/device/deviceFacts';
import { EventName } from './EventName';
import { Mixpanel } from './Mixpanel';
import type { EventProperties } from './MixpanelAnalyticsClient';
import { screenViewService } from './screenViewService';

/** Where every screen tells what riders do. */
export class AnalyticsHelper {
  /** Never fails: nothing that a rider does may depend on it. */
  static track(eventName: EventName, properties: EventProperties = {}): void {
    try {
      Mixpanel.track(eventName, properties);
    } catch (error) {
      captureError(error);
    }
  }

  static async setScreen(screenName: string): Promise<void> {
    if (deviceFacts.isInDevelopmentClient) return;

    const params = { screen_name: screenName, page_title: screenName };
    await screenViewService.logEvent(EventName.ScreenView, params);
    Mixpanel.track(EventName.ScreenView, { screen: screenName });
  }
}

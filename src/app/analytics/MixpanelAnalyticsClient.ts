import { Dimensions } from 'react-native';
import { createHttpClient } from '@/api-client/agent/httpClient';
import { Constants } from '@/app/configuration/Constants';
import { deviceFacts } from '@/device/deviceFacts';
import { OS } from '@/device/os';
import brand from '@brand/brand.json';
import { version } from '../../../package.json';
import { toSnakeCase } from './toSnakeCase';

export type EventProperties = Readonly<Record<string, unknown>>;
interface UsageEvent {
  name: string;
  properties: EventProperties;
}

const http = createHttpClient({ timeout: 15_000 });

/** Sends usage events, each with what is known of the device. */
export class MixpanelAnalyticsClient {
  private isReady = false;
  private readonly queue: UsageEvent[] = [];
  private superProperties: EventProperties;

  constructor(projectToken: string | undefined, getDistinctId: () => Promise<string>) {
    this.superProperties = { token: projectToken, ...describeInstall() };
    void this.prepare(getDistinctId).catch(() => {
      // Without an identifier the events belong to nobody: they stay here.
    });
  }

  track(name: string, properties: EventProperties): void {
    this.queue.push({ name, properties });
    this.flush();
  }

  /** The newest goes first. */
  flush(): void {
    if (!this.isReady) return;
    for (let event = this.queue.pop(); event; event = this.queue.pop()) void this.pushEvent(event);
  }

  /** A build without a host for usage events sends none. A failed event is lost. */
  async pushEvent({ name, properties }: UsageEvent): Promise<void> {
    if (!Constants.MIXPANEL_HOST) return;

    const own = Object.entries(properties).map(([key, value]) => [toSnakeCase(key), value]);
    const record = {
      event: toSnakeCase(name),
      properties: { ...this.superProperties, ...Object.fromEntries(own) },
    };
    const data = toBase64(JSON.stringify(record));
    await http.get(`${Constants.MIXPANEL_HOST}/track/?data=${data}`).catch(() => {});
  }

  private async prepare(getDistinctId: () => Promise<string>): Promise<void> {
    const [distinctId, userAgent] = await Promise.all([
      getDistinctId(),
      deviceFacts.getWebViewUserAgent(),
    ]);
    const { height, width } = Dimensions.get('window');
    this.superProperties = {
      ...this.superProperties,
      distinct_id: distinctId,
      user_agent: userAgent ?? '',
      screen_height: height,
      screen_width: width,
      screen_size: `${width}x${height}`,
    };
    this.isReady = true;
    this.flush();
  }
}

const describeInstall = (): EventProperties => ({
  app_id: brand.slug,
  app_name: brand.displayName,
  app_native_version_string: version,
  app_native_build_number: brand.androidVersionCode,
  device_name: deviceFacts.name,
  expo_app_ownership: deviceFacts.isInDevelopmentClient ? 'expo' : 'standalone',
  os_version: deviceFacts.osVersion,
  platform: OS,
  brand: deviceFacts.brand ?? '',
  model_id: deviceFacts.modelId ?? '',
  model_name: deviceFacts.modelName ?? '',
});

function toBase64(text: string): string {
  const bytes = new TextEncoder().encode(text);
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
}

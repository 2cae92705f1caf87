import type * as Client from '@sentry/react-native';
import { Platform } from 'react-native';

interface Settings {
  /** An https address with the project's public key. */
  dsn: string;
  release: string;
  /** Errors whose message contains one of these are kept back. */
  ignoreErrors: string[];
}

type Tags = Record<string, string>;
type User = { id: string; extra: Record<string, string> };
type Task = (client: typeof Client) => void;

/** Sends crashes and failures to the service. Until it is started it does nothing, and isn't loaded. */
export class CrashReporter {
  private client: Promise<typeof Client> | null = null;
  private navigation: ReturnType<typeof Client.reactNavigationIntegration> | null = null;

  start(settings: Settings): void {
    this.client = import('@sentry/react-native').then((client) => {
      this.navigation = client.reactNavigationIntegration({ enableTimeToInitialDisplay: true });
      client.init({
        ...settings,
        enableNative: Platform.OS !== 'web',
        enableAutoSessionTracking: true,
        tracesSampleRate: 1,
        enableUserInteractionTracing: true,
        enableStallTracking: true,
        integrations: [this.navigation],
        // Our hosts don't expect the service's headers, and outside ones shouldn't get them.
        tracePropagationTargets: [],
        beforeBreadcrumb: (step) => (step.type === 'http' ? null : step),
        beforeSendSpan: withoutQueries,
      });
      return client;
    });
    // The app runs on without reports.
    this.client.catch(() => {});
  }

  setUser(user: User | null): void {
    this.run((client) => client.setUser(user));
  }

  setTags(tags: Tags): void {
    this.run((client) => client.setTags(tags));
  }

  setExtra(key: string, value: unknown): void {
    this.run((client) => client.setExtra(key, value));
  }

  captureMessage(message: string): void {
    this.run((client) => client.captureMessage(message));
  }

  captureException(error: unknown): void {
    this.run((client) => client.captureException(error));
  }

  /** Times how long each screen takes to show. */
  followNavigation(container: unknown): void {
    this.run(() => this.navigation?.registerNavigationContainer(container));
  }

  private run(task: Task): void {
    this.client?.then(task).catch(() => {});
  }
}

export const crashReporter = new CrashReporter();

type Span = Parameters<NonNullable<Client.ReactNativeOptions['beforeSendSpan']>>[0];

/** The queries of calls tell where riders go. */
function withoutQueries(span: Span): Span {
  const withoutQuery = (value: unknown) =>
    typeof value === 'string' ? value.replace(/\?.*/, '') : value;
  const { 'http.query': _, ...data } = span.data;
  for (const key of ['url', 'http.url'])
    if (data[key]) data[key] = withoutQuery(data[key]) as string;
  return { ...span, data, description: span.description?.replace(/\?.*/, '') };
}

import { readFileSync } from 'node:fs';
import path from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import vm from 'node:vm';
import { getConfig } from 'expo/config';
import { buildFolder } from '../../../scripts/brand.cjs';
import { App } from './App';
import { type Alert, dialogs } from './dialogs';
import { drawing } from './drawing';
import { Engine } from './Engine';
import { facts } from './facts';
import { files, type PhoneFile } from './files';
import { links } from './links';
import { location } from './location';
import { map } from './map';
import { network, type Signal } from './network';
import { notifications } from './notifications';
import { payments } from './payments';
import type { Permission } from './permissions';
import { secrets } from './secrets';
import { storage } from './storage';
import { updates } from './updates';
import { webPages } from './webPages';
import { Views } from './views';

const root = path.dirname(require.resolve('../../../package.json'));
const facilities = [
  ...[dialogs, drawing, facts, files, links, location],
  ...[map, network, notifications, payments, secrets, storage, updates, webPages],
];

/**
 * A made-up phone that runs the last Android build. It holds what stays while the app is closed, and what a
 * journey sets. Its facilities take and answer what the native code of the installed libraries does.
 */
export class AndroidPhone {
  readonly configuration;
  readonly documents = new Map<string, string>();
  readonly keys = new Map<string, string>();
  /** Those on the screen, the newest last. */
  alerts: Alert[] = [];
  /** What lies in front of our app, such as the link that opened another one. */
  otherApp: string | null = null;
  /** Whether web pages may follow a link, by its number. */
  readonly linkAnswers = new Map<number, boolean>();
  signal: Signal = 'good';
  /** What the rider lets the app do. */
  readonly permissions: Record<'location' | 'notifications', Permission> = {
    location: 'granted',
    notifications: 'granted',
  };
  /** Where the phone finds its rider, and within how many metres. Null: it finds nobody, as indoors. */
  position: { latitude: number; longitude: number; accuracy: number } | null = {
    latitude: 49.2827,
    longitude: -123.1207,
    accuracy: 5,
  };
  /** How long it looks for them. */
  seekingMs = 0;
  /** Google's "Location Accuracy", which finds the phone by the networks around it. */
  hasLocationAccuracy = true;
  /** Android's screen reader. */
  hasTalkBack = false;
  /** Whether the agency's `google-services.json` was there when the app was built. */
  hasServicesFile = true;
  /** Comes true when there is an update for the app. Null: the build has no address for them. */
  update: Promise<void> | null = null;
  /** The link that opens the app next. */
  openedBy: string | null = null;
  /** What native code does when the rider comes back to the app. */
  onReturn = (): unknown => undefined;
  /** What `expo-notifications` notes for its next start. */
  pushRegistration: string | null = null;
  /** What the rider picks or photographs when the app asks. Nothing: they leave the picker. */
  nextPick?: PhoneFile;
  /** The app's copies of what was picked, by their addresses. */
  readonly files = new Map<string, Buffer>();
  /** What would have ended an app or harmed it on a real phone. */
  readonly failures: unknown[] = [];
  /** What runs. */
  readonly code = readCode();
  private readonly script = new vm.Script(this.code, { filename: 'app' });
  private engine?: Engine;

  /** `settings`: what a build takes from its environment, such as `API_HOST`. */
  constructor(settings: Record<string, string> = {}) {
    const { exp } = getConfig(root);
    this.configuration = { ...exp, extra: { ...exp.extra, ...settings } };
  }

  openApp(): App {
    this.closeApp();
    this.alerts = [];
    this.otherApp = null;
    this.onReturn = () => undefined;
    const engine = new Engine(this.failures);
    const modules = Object.assign({}, ...facilities.map((facility) => facility(this, engine)));
    const views = new Views(engine, modules);
    engine.run(this.script, modules, views.manager);
    this.engine = engine;
    return new App(this, engine, views);
  }

  /** Brings another app to the front. Null: the rider comes back to ours. */
  cover(otherApp: string | null): void {
    this.otherApp = otherApp;
    this.engine?.emit('appStateDidChange', { app_state: otherApp ? 'background' : 'active' });
    if (!otherApp) this.onReturn();
  }

  /** The rider turns to another app, the phone ends ours meanwhile, and the rider comes back. */
  async reopenApp(): Promise<App> {
    this.cover('another app');
    await wait(300);
    return this.openApp();
  }

  closeApp(): void {
    this.engine?.close();
  }
}

/** The script of which the last Android build made its bytecode. */
const readCode = () =>
  readFileSync(path.join(buildFolder('android'), '.script.js'), 'utf8')
    // Without a second thread nothing is copied to it.
    .replace('throw new Error(`[Worklets] Cannot copy', 'return value; $&');

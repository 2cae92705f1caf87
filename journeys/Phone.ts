import { spawn } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import type { Readable } from 'node:stream';
import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core';
import type { Request } from '@/domain/records/Request';
import { requireChromium } from '../scripts/chromium.cjs';
import { steer } from '../test/steer';

const root = path.join(__dirname, '..');
const pictures = path.join(__dirname, 'pictures');

/** Inside the zones of the first organisation. */
const DOWNTOWN = { latitude: 49.2786, longitude: -123.1141 };

/**
 * Draws as with a graphics card. Otherwise the browser reads the map back at each frame, which is
 * slow.
 */
const DRAWING = [
  '--use-angle=swiftshader',
  '--enable-unsafe-swiftshader',
  '--ignore-gpu-blocklist',
];

/** Pixels of a point. Without a graphics card each of them costs time; `SHARPNESS=2` shows more. */
const SHARPNESS = Number(process.env.SHARPNESS ?? 1);

export type Hosts = { app: string; global: string; regional: string };

type Platform = { brand?: string; options?: string[] };

type Settings = {
  width?: number;
  height?: number;
  locale?: string;
  /** Null: the app may not know it. */
  position?: { latitude: number; longitude: number } | null;
};

/** `secondsAhead`: how far the phone's clock is off. */
type Look = Settings & { fontScale?: number; secondsAhead?: number };

type SignIn = { organizationId?: string; riderId?: string; expires?: number };

/** The app on a phone, with a platform of its own behind it. */
export class Phone {
  hosts!: Hosts;
  private server?: ReturnType<typeof startServer>;
  private browser?: Browser;

  static async start(platform?: Platform): Promise<Phone> {
    const phone = new Phone();
    await phone.turnOn(platform);
    return phone;
  }

  async turnOn({ brand = 'pelimo', options = [] }: Platform = {}): Promise<void> {
    const executablePath = requireChromium();
    // Each is noted as soon as it runs: `close` ends it, also when the other one doesn't start.
    this.server = startServer(brand, options);
    this.browser = await chromium.launch({ executablePath, args: DRAWING });
    this.hosts = await readHosts(this.server.stdout);
  }

  async close(): Promise<void> {
    await this.browser?.close();
    this.server?.kill();
  }

  async closeApps(): Promise<void> {
    await Promise.all(this.browser?.contexts().map((context) => context.close()) ?? []);
  }

  /** An install of the app, with what is stored on it: at first nothing. */
  async install(
    { width = 412, height = 915, locale = 'en-US', position = DOWNTOWN }: Settings = {},
    documents: Record<string, string> = {},
  ): Promise<BrowserContext> {
    const context = await this.browser!.newContext({
      viewport: { width, height },
      deviceScaleFactor: SHARPNESS,
      hasTouch: true,
      locale,
      ...(position && { permissions: ['geolocation'], geolocation: position }),
    });
    context.setDefaultTimeout(30_000);
    if (Object.keys(documents).length > 0) {
      await context.addInitScript(storeOnce, { origin: this.hosts.app, documents });
    }
    return context;
  }

  async open(context: BrowserContext, { path = '/', fontScale = 1 } = {}): Promise<Page> {
    const page = await context.newPage();
    const address = new URL(path, this.hosts.app);
    if (fontScale !== 1) address.searchParams.set('fontScale', String(fontScale));
    await page.goto(address.href);
    return page;
  }

  /** An install whose rider is signed in; without an `organizationId` to the first organisation. */
  async installSignedIn(settings: Settings = {}, wanted: SignIn = {}): Promise<BrowserContext> {
    return this.install(settings, await this.signInDocument(wanted));
  }

  /** The app at home, as a rider finds it who knows it already. */
  async openHome(look: Look = {}): Promise<Page> {
    const context = await this.install(look, {
      ...(await this.signInDocument()),
      OnboardingStore: JSON.stringify({ showFirstOnboarding: false }),
    });
    await context.addInitScript(letTimePass, 1000 * (look.secondsAhead ?? 0));
    const page = await this.open(context, look);
    await page.getByTestId('homeScreen').waitFor();
    return page;
  }

  /** What the app stores of a sign-in. */
  async signInDocument(wanted: SignIn = {}): Promise<Record<string, string>> {
    const { stored } = await this.control<{ stored: object }>('POST', 'tokens', wanted);
    return { 'credentials/AuthenticatorStore': JSON.stringify(stored) };
  }

  /** Asks for a code, on the screen that takes a phone number. */
  async enterNumber(page: Page, number: string): Promise<void> {
    await page.getByTestId('phoneTextField').fill(number);
    await page.getByTestId('phoneConfirmButton').click();
    await page.getByTestId('confirmCode').waitFor();
  }

  /** The code that the platform has sent to a number. */
  async readCode(number: string): Promise<string> {
    return (await this.control<Record<string, string>>('GET', 'codes'))[number]!;
  }

  async enterCode(page: Page, code: string): Promise<void> {
    await page.getByTestId('confirmCode').fill(code);
    await page.getByTestId('phoneVerifyButton').click();
  }

  /** Removes what the platform was seeded with, as in `removeAll('announcements')`. */
  async removeAll(kind: string): Promise<void> {
    const records = await this.control<{ id: string }[]>('GET', `records/${kind}`);
    for (const { id } of records) await this.control('DELETE', `records/${kind}/${id}`);
  }

  /** Takes away what would lie over home: announcements, and the question how the last ride was. */
  async uncoverHome(): Promise<void> {
    await this.removeAll('announcements');
    for (const { id, shouldRiderReview } of await this.control<Request[]>(
      'GET',
      'records/requests',
    )) {
      if (!shouldRiderReview) continue;
      await this.control('PATCH', `records/requests/${id}`, { shouldRiderReview: false });
    }
  }

  /**
   * The platform's clock and those of pages that `openHome` opened go on together. The pages go
   * first: an app that finds itself behind the platform would move its own time on as well.
   */
  async advance(pages: Page[], seconds: number): Promise<void> {
    await Promise.all(pages.map((page) => page.evaluate(`window.advance(${seconds})`)));
    await this.control('POST', 'clock/advance', { seconds });
  }

  /** The next call of this kind goes wrong, as in `failNext('POST', 'requests', { lose: true })`. */
  failNext(method: string, path: string, effect: object): Promise<unknown> {
    return this.control('POST', 'faults', { method, path, effect, times: 1 });
  }

  /** The next call of this kind waits for its answer until the returned function is called. */
  async holdNext(method: string, path: string, effect = {}): Promise<() => Promise<void>> {
    const { id } = (await this.failNext(method, path, { ...effect, hold: true })) as { id: string };
    return async () => void (await this.control('POST', `faults/${id}/release`));
  }

  /** Steers the platform, as in `control('PUT', 'scenarios/offline')`. */
  control<T = unknown>(method: string, call: string, body?: object): Promise<T> {
    return steer<T>(this.hosts.regional, method, call, body);
  }
}

/** An init script. What the app changes or removes later stays so. */
function storeOnce({ origin, documents }: { origin: string; documents: Record<string, string> }) {
  if (location.origin !== origin || localStorage.getItem('isInstalled')) return;
  localStorage.setItem('isInstalled', 'true');
  for (const [name, value] of Object.entries(documents)) localStorage.setItem(name, value);
}

/** An init script. It lets a test move the page's clock, which the app reads the time from. */
function letTimePass(passedMs: number) {
  const RealDate = Date;
  window.Date = class extends RealDate {
    static now = () => RealDate.now() + passedMs;
    constructor(...given: []) {
      super(...(given.length > 0 ? given : ([RealDate.now() + passedMs] as unknown as [])));
    }
  } as DateConstructor;
  Object.assign(window, { advance: (seconds: number) => (passedMs += 1000 * seconds) });
}

/** Journeys leave pictures for people to look at, of screens that stand still if they ever do. */
export async function takePicture(page: Page, name: string): Promise<void> {
  let picture = await page.screenshot();
  for (let looks = 0; looks < 8; looks += 1) {
    await page.waitForTimeout(100);
    const next = await page.screenshot();
    if (next.equals(picture)) break;
    picture = next;
  }
  mkdirSync(pictures, { recursive: true });
  writeFileSync(path.join(pictures, `${name}.png`), picture);
}

function startServer(brand: string, options: string[]) {
  const ports = ['--app-port', '0', '--global-port', '0', '--regional-port', '0', '--no-open'];
  return spawn(
    process.execPath,
    ['--import', 'tsx', path.join(root, 'sandbox', 'start.ts'), ...ports, ...options],
    { cwd: root, env: { ...process.env, BRAND: brand }, stdio: ['ignore', 'pipe', 'inherit'] },
  );
}

/** The server tells its hosts once it is ready. */
async function readHosts(output: Readable): Promise<Hosts> {
  let text = '';
  for await (const part of output.iterator({ destroyOnReturn: false })) {
    text += part;
    const line = /^\{.*\}$/m.exec(text);
    if (!line) continue;
    output.resume();
    return JSON.parse(line[0]) as Hosts;
  }
  throw new Error(`The app did not start:\n${text}`);
}

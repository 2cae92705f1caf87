import { startSandbox } from '../../sandbox/server';
import { steer } from '../../test/steer';
import { AndroidPhone } from './phone/AndroidPhone';
import type { App } from './phone/App';

const NUMBER = '+16045550143';

/** A phone with a platform behind it. Each test finds the platform as it was seeded, and nothing stored. */
export function takeAndroidPhone({ seed = 'empty' } = {}) {
  let sandbox: Awaited<ReturnType<typeof startSandbox>>;
  let phone: AndroidPhone;
  /** Steers the platform, as in `control('PUT', 'scenarios/offline')`. */
  const control = <T = unknown>(method: string, call: string, body?: object) =>
    steer<T>(sandbox.regional, method, call, body);

  beforeAll(async () => {
    sandbox = await startSandbox();
  });
  beforeEach(async () => {
    await control('POST', 'reset', { seed });
    phone = new AndroidPhone({ API_HOST: sandbox.global, RECAPTCHA_SITE_KEY: 'any' });
  });
  afterEach(() => {
    phone.closeApp();
    expect(phone.failures.map(tell)).toEqual([]);
  });
  afterAll(() => sandbox.close());

  return {
    control,
    get phone() {
      return phone;
    },
    /** Opens the app for the first time and goes home by phone number, captcha and code. */
    async signIn(): Promise<App> {
      const app = phone.openApp();
      await app.press('Harbour Transit');
      await app.press('loginButton');
      await app.type('phoneTextField', NUMBER);
      await app.press('phoneConfirmButton');
      const captcha = await app.seePage();
      captcha.postMessage(JSON.stringify({ token: 'human' }));
      await app.see('confirmCode');
      await app.type(
        'confirmCode',
        (await control<Record<string, string>>('GET', 'codes'))[NUMBER]!,
      );
      await app.press('phoneVerifyButton');
      // Whoever hasn't settled it is asked for their position first.
      await app.see(/^(homeRoot|enableLocationBtn)$/);
      return app;
    },
  };
}

/** With the first places in the app's code that led to it. */
const tell = (failure: unknown) =>
  typeof failure === 'object' && failure && 'stack' in failure
    ? String(failure.stack).split('\n').slice(0, 5).join('\n')
    : failure;

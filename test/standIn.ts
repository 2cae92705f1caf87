import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { startSandbox } from '../sandbox/server';
import { steer } from './steer';

/** The platform's stand-in, and the app's own sign-in with it. */
export async function startStandIn() {
  const sandbox = await startSandbox();
  const control = <T = unknown>(method: string, call: string, body?: object) =>
    steer<T>(sandbox.regional, method, call, body);

  const signIn = async (wanted: { riderId?: string; expires?: number } = {}) => {
    const answer = await control<{ userId: string; token: string }>('POST', 'tokens', wanted);
    AuthenticatorHelper.setRegionalHost(sandbox.regional);
    AuthenticatorHelper.setUserId(answer.userId);
    AuthenticatorHelper.setUserOrgToken(answer.token);
    return answer.token;
  };

  /** The next such call suffers: `disturb('POST', 'requests', { lose: true })`. */
  const disturb = (method: string, path: string, effect: object, skip = 0) =>
    control('POST', 'faults', { method, path, effect, skip, times: 1 });

  /** Time passes there at once. Stands in for `delay`. */
  const wait = async (ms: number) => {
    await control('POST', 'clock/advance', { seconds: ms / 1000 });
  };

  return { ...sandbox, control, signIn, disturb, wait };
}

/** One stand-in for all tests of a file. */
export function shareStandIn() {
  const standIn = {} as Awaited<ReturnType<typeof startStandIn>>;
  beforeAll(async () => void Object.assign(standIn, await startStandIn()));
  afterAll(() => standIn.close());
  return standIn;
}

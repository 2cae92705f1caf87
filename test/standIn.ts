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

  return { ...sandbox, control, signIn };
}

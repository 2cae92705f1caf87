import { AuthenticatorHelper } from './AuthenticatorHelper';

interface Session {
  userId?: string;
  regionalHost: string;
  userOrgToken: string;
}

/**
 * Takes over a sign-in, in the order in which its parts are written: each way in has its own. Nothing of
 * an earlier one stays. Else an app that is closed before the new records have come would start with the
 * old organisation and the new token, and never get beyond "No connection".
 */
export function setSession(session: Session): void {
  AuthenticatorHelper.clear();
  for (const [part, value] of Object.entries(session)) setters[part as keyof Session](value);
}

const setters: Record<keyof Session, (value: string) => void> = {
  userId: AuthenticatorHelper.setUserId,
  regionalHost: AuthenticatorHelper.setRegionalHost,
  userOrgToken: AuthenticatorHelper.setUserOrgToken,
};

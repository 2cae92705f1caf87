import { useEffect, useState } from 'react';
import { handleError } from '@/app/errors/handleError';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { AppVersionHelper } from './AppVersionHelper';

/** Runs what must hold before a login is offered, once the screen shows and at each retry. */
export const usePreLoginChecks = () => {
  /** Null until the first run is over. */
  const [isConnected, setConnected] = useState<boolean | null>(null);
  const takeOutcome = (hasPassed: boolean) => setConnected((before) => before || hasPassed);

  useEffect(() => {
    void runChecks().then(takeOutcome);
  }, []);

  return {
    isLoading: isConnected === null,
    isConnected: !!isConnected,
    updateAppAndLogout: () => runChecks().then(takeOutcome),
  };
};

async function runChecks(): Promise<boolean> {
  try {
    if (AuthenticatorHelper.userOrgToken) await AuthenticatorHelper.logout();
    if (!AuthenticatorHelper.globalApp) await AuthenticatorHelper.fetchGlobalApp();
    await AppVersionHelper.checkIsAppOutdated();
    return true;
  } catch (error) {
    handleError({ error });
    return false;
  }
}

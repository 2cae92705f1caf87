import { useEffect, useEffectEvent } from 'react';
import { handleError } from '@/app/errors/handleError';
import { DeepLinkHelper } from '@/app/links/DeepLinkHelper';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { MINUTE, toMilliseconds } from '@/domain/time/units';

const REFRESH_MS = toMilliseconds(MINUTE);

/** While the home screen shows, it hears links and refreshes the app's data, from start to start once a minute. */
export function useHomeUpdates(handleLink: (link: { url: string }) => Promise<void>): void {
  const hearLink = useEffectEvent(handleLink);

  useEffect(() => {
    const links = new DeepLinkHelper((link) => hearLink(link));
    let isShown = true;
    let timer: ReturnType<typeof setTimeout> | undefined;

    const refreshApp = () => {
      if (!isShown) return;
      timer = setTimeout(refreshApp, REFRESH_MS);
      void AuthenticatorHelper.refreshStoreData();
    };

    links
      .startListening()
      .catch((error: unknown) => handleError({ error, silent: true }))
      .then(refreshApp);

    return () => {
      isShown = false;
      clearTimeout(timer);
      links.stopListening();
    };
  }, []);
}

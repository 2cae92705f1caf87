/*
 * Listens for deep links while the calling component is mounted. A link counts only if its action
 * is Login and an organisation can be read from its query. The rider is then logged out before the
 * callback gets that organisation.
 */
import { useEffect, useRef } from 'react';
import { handleSilently } from '@/app/errors/handleSilently';
import { DeepLinkAction } from '@/app/links/DeepLinkAction';
import { DeepLinkHelper } from '@/app/links/DeepLinkHelper';
import { getLoginLinkOrganization } from '@/app/links/getLoginLinkOrganization';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { LinkedOrganization } from '@/domain/records/GlobalApp';
import { defaultTerms } from './defaultTerms';

/** Takes links by which an organisation's staff open its login, for as long as the screen is there. */
export const useLoginLinks = (openLogin: (organization: LinkedOrganization) => void): void => {
  // The listener is set up once and would keep the first render's callback. The ref is renewed
  // after each render and read only when a link arrives.
  const latestOpenLogin = useRef(openLogin);
  useEffect(() => {
    latestOpenLogin.current = openLogin;
  });

  useEffect(() => {
    const listener = new DeepLinkHelper(async ({ url }) => {
      const link = DeepLinkHelper.parseDeepLink(url);
      if (link?.url !== DeepLinkAction.Login) return;
      const organization = getLoginLinkOrganization(link.query, defaultTerms);
      if (!organization) return;

      // Awaited, so that the login opens only after the logout is over. If the logout rejects, it
      // doesn't open.
      await AuthenticatorHelper.logout();
      latestOpenLogin.current(organization);
    });
    listener.startListening().catch(handleSilently);
    return () => listener.stopListening();
  }, []);
};

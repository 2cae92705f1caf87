import { getPlatformHost } from './platformHost.web';

/** The platform's stand-in plays the card provider, too. */
export const getStripeScript = (): string => `${getPlatformHost()}/outside/stripe.js`;

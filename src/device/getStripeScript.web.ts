/** The platform's stand-in plays the card provider, too. */
export const getStripeScript = (): string => {
  const { APP_CONFIG } = globalThis as { APP_CONFIG?: { API_HOST?: string } };
  return `${APP_CONFIG?.API_HOST ?? ''}/outside/stripe.js`;
};

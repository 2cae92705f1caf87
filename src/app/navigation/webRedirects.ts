// How a hosted page sends riders of the web form back.
export const NavigationPathname = { Redirect: '/redirect' } as const;
export const RedirectParams = { Stripe: 'stripe_redirect' } as const;
export const RedirectValues = { CardSetup: 'card_setup' } as const;

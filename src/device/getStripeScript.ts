/** Where the card provider publishes the script that its pages run. */
export const getStripeScript = (): string => 'https://js.stripe.com/v3/';

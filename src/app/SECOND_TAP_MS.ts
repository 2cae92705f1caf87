/** How soon a second tap comes from a hand that taps twice. */
export const SECOND_TAP_MS = 600;

/** Of the collapsed booking card. */
export const COLLAPSED_CARD_HEIGHT = 368;

/** For the booking card over the map. */
export const COLLAPSED_CARD_HEIGHT = 368;

/** For the round buttons that float over the map. */
export const BUTTON_DIAMETER = 44;

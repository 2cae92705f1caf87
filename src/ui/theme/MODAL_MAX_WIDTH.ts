/** How wide a screen's card may be in a wide window of the web form. */
export const MODAL_MAX_WIDTH = 400;

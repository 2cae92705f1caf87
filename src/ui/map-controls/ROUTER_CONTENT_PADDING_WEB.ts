/** What the cards over the map keep free at their left in a wide window of the web form. */
export const ROUTER_CONTENT_PADDING_WEB = 10;

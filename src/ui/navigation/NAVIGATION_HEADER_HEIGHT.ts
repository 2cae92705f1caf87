/** For layouts that reckon with a header. The header itself is as high as its content. */
export const NAVIGATION_HEADER_HEIGHT = 65;

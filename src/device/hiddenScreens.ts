/** On a phone a screen behind another one keeps its layout. */
export const hiddenScreens = { keepLayout: () => {} };

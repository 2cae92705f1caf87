/** On a phone a screen behind another one keeps its layout. */
export const hiddenScreens = {
  keepLayout: () => {},
  /** A map that is taken off the screen forgets its moves, and draws its lines as they were first. */
  options: { detachPreviousScreen: false },
};

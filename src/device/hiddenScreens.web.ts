/**
 * A browser measures a screen behind another one as nothing at all, and what follows its own size, such
 * as a sheet, comes back elsewhere. On a phone such a screen keeps its layout: so here nobody hears.
 */
export const hiddenScreens = {
  options: {},
  keepLayout: () => {
    const isShown = ({ target }: ResizeObserverEntry) => target.getClientRects().length > 0;
    window.ResizeObserver = class extends ResizeObserver {
      constructor(callback: ResizeObserverCallback) {
        super((entries, observer) => {
          const shown = entries.filter(isShown);
          if (shown.length > 0) callback(shown, observer);
        });
      }
    };
  },
};

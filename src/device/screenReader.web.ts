import type { ScreenReader } from './screenReader.types';

/** A browser doesn't tell: the page's address sets it, as in `/?screenReader=on`. */
const isOn = new URLSearchParams(window.location.search).get('screenReader') === 'on';

const SPOKEN_AFTER_MS = 1000;

let liveRegion: HTMLElement | undefined;

export const screenReader: ScreenReader = {
  isEnabled: async () => isOn,
  subscribe: () => () => {},
  announce: (text) => {
    liveRegion ??= addLiveRegion();
    const line = document.createElement('div');
    line.textContent = text;
    liveRegion.replaceChildren(line);
    // Nobody shall meet it when they read on.
    setTimeout(() => line.remove(), SPOKEN_AFTER_MS);
  },
  announceAlert: () => {},
  focus: (view) => {
    if (!(view instanceof HTMLElement)) return;
    if (view.tabIndex < 0) view.tabIndex = -1;
    view.focus({ preventScroll: true });
  },
  isTyping: () => document.activeElement?.matches('input, textarea') ?? false,
};

/** Closed to whoever looks for a text on the page: they find the one that is drawn, and no other. */
function addLiveRegion(): HTMLElement {
  const frame = document.createElement('div');
  frame.style.cssText = 'position:fixed;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
  const region = document.createElement('div');
  region.setAttribute('aria-live', 'polite');
  frame.attachShadow({ mode: 'closed' }).append(region);
  document.body.append(frame);
  return region;
}

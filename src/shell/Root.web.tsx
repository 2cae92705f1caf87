import { lazy, Suspense } from 'react';
import { App } from './App';

const Gallery = lazy(async () => ({ default: (await import('./gallery/Gallery')).Gallery }));

/** The app, or at `/?gallery` every control it is drawn with. */
export const Root = () =>
  new URLSearchParams(window.location.search).has('gallery') ? (
    <Suspense fallback={null}>
      <Gallery />
    </Suspense>
  ) : (
    <App />
  );

// The browser's toolkit leaves this key to links with an address, which the app's don't have.
const handleKey = ({ key, target }: KeyboardEvent) => {
  if (key !== 'Enter' || !(target instanceof HTMLElement)) return;
  if (target.matches('[role=link]:not([href])')) target.click();
};
// Pressables stop their key events, so this listens before them.
window.addEventListener('keydown', handleKey, { capture: true });

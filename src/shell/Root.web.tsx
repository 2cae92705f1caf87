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

import { createContext, useContext } from 'react';
import type { BrowserMap } from './BrowserMap';

export const MapContext = createContext<BrowserMap | null>(null);

export function useBrowserMap(): BrowserMap {
  const map = useContext(MapContext);
  if (!map) throw new Error('This belongs into a map.');
  return map;
}

import type { ComponentType } from 'react';
import type { HomeHub } from '../HomeHub';
import type { HomeNavigation } from '../HomeNavigation';

export interface LayerProps {
  hub: HomeHub;
  navigation: HomeNavigation;
}

/** What a layer of the home hub shows at each path; nothing at a path that isn't listed. */
export type LayerContents = Readonly<Partial<Record<string, ComponentType<LayerProps>>>>;

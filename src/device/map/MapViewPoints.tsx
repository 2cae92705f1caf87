import { memo, type ReactNode } from 'react';
import { MapViewMarker } from './MapViewMarker';
import type { MapCoordinate, MapViewPointsProps } from './MapView.types';

export const MapViewPoints = ({ points, children }: MapViewPointsProps) =>
  points.map(({ id, coordinate }) => (
    <StillMarker key={id} {...coordinate}>
      {children}
    </StillMarker>
  ));

/** One more point leaves the others as they are. */
const StillMarker = memo(
  ({ latitude, longitude, children }: MapCoordinate & { children: ReactNode }) => (
    <MapViewMarker coordinate={{ latitude, longitude }} tracksViewChanges={false}>
      {children}
    </MapViewMarker>
  ),
);
StillMarker.displayName = 'StillMarker';

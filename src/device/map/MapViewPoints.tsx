import { memo } from 'react';
import { MapViewMarker } from './MapViewMarker';
import type { MapViewPointsProps } from './MapView.types';

export const MapViewPoints = ({ points, children }: MapViewPointsProps) =>
  points.map(({ id, coordinate }) => (
    <StillMarker key={id} coordinate={coordinate} tracksViewChanges={false}>
      {children}
    </StillMarker>
  ));

/** One more point leaves the others as they are. */
const StillMarker = memo(MapViewMarker);

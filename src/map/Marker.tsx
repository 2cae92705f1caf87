import type { MapViewMarkerProps } from '@/device/map/MapView.types';
import { MapViewMarker } from '@/device/map/MapViewMarker';
import type { Point } from '@/domain/records/Geometry';
import { geoJsonToCoords } from './coordinates';

type Props = Omit<MapViewMarkerProps, 'coordinate'> & { name?: string; coordinate: Point };

/** A marker whose view is drawn once and then stays the same. */
export const Marker = ({ name, coordinate, ...marker }: Props) => (
  <MapViewMarker
    testID={name}
    tracksViewChanges={false}
    {...marker}
    coordinate={geoJsonToCoords(coordinate)}
  />
);

/*
 * Splits the pill's content from the rest of the marker's description and hands it to Marker as
 * its child, the rest as props.
 */
import type { ReactNode } from 'react';
import type { MapViewMarkerProps } from '@/device/map/MapView.types';
import type { Point } from '@/domain/records/Geometry';
import { Marker } from './Marker';

interface Props {
  marker: Pick<MapViewMarkerProps, 'anchor' | 'centerOffset'> & {
    name: string;
    coordinate: Point;
    child: ReactNode;
  };
}

export const PillMarker = ({ marker: { child, ...marker } }: Props) => (
  <Marker {...marker}>{child}</Marker>
);

import { Polygon } from 'react-native-maps';
import type { MapViewPolygonsProps } from './MapView.types';

export const MapViewPolygons = ({ polygons, ...style }: MapViewPolygonsProps) =>
  polygons.map(({ id, coordinates }) => <Polygon key={id} coordinates={coordinates} {...style} />);

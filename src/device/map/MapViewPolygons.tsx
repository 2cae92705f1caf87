import { Polygon } from 'react-native-maps';
import type { MapViewPolygonsProps } from './MapView.types';

export const MapViewPolygons = ({ polygons, ...style }: MapViewPolygonsProps) =>
  polygons
    // The phone's map ends the app over a polygon without points.
    .filter(({ coordinates }) => coordinates.length > 0)
    .map(({ id, coordinates }) => <Polygon key={id} coordinates={coordinates} {...style} />);

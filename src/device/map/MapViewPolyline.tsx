import { Polyline } from 'react-native-maps';
import type { MapViewPolylineProps } from './MapView.types';

export const MapViewPolyline = (props: MapViewPolylineProps) => <Polyline {...props} />;

import { Circle } from 'react-native-maps';
import type { MapViewCircleProps } from './MapView.types';

export const MapViewCircle = (props: MapViewCircleProps) => <Circle {...props} />;

import { PixelRatio } from 'react-native';
import { Polyline } from 'react-native-maps';
import type { MapViewPolylineProps } from './MapView.types';

/** The map takes the width of a line in points, but its dashes and gaps in the screen's own pixels. */
export const MapViewPolyline = ({ lineDashPattern, ...props }: MapViewPolylineProps) => (
  <Polyline
    {...props}
    lineDashPattern={lineDashPattern?.map((length) => length * PixelRatio.get())}
  />
);

import type { Point } from '@/domain/records/Geometry';
import { colors } from '@/ui/theme/colors';
import { createDefaultPolylineArc } from './journeyRoute';
import { MapMarkerHelper } from './MapMarkerHelper';
import { Polyline } from './Polyline';

interface Props {
  renderPolyline: boolean;
  pickupLocation: Point;
  dropoffLocation: Point;
}

/** Draws a ride whose route isn't known, as an arc. */
export const DrivingPolyline = ({ renderPolyline, pickupLocation, dropoffLocation }: Props) =>
  renderPolyline ? (
    <Polyline
      coordinates={createDefaultPolylineArc(pickupLocation, dropoffLocation)}
      strokeWidth={MapMarkerHelper.getPolylineStrokeWidth()}
      strokeColor={colors.gray90}
    />
  ) : null;

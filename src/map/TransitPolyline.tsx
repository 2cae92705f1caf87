import type { TransitLeg } from '@/domain/records/Journey';
import { getRouteColour, getTransitPolylineCoordinates } from './journeyRoute';
import { MapMarkerHelper } from './MapMarkerHelper';
import { Polyline } from './Polyline';

/** A leg by bus, train or tram, in the colour of its route. */
export const TransitPolyline = ({ transitLeg }: { transitLeg: TransitLeg }) => (
  <Polyline
    coordinates={getTransitPolylineCoordinates(transitLeg)}
    strokeWidth={MapMarkerHelper.getPolylineStrokeWidth()}
    strokeColor={getRouteColour(transitLeg.routeColor)}
  />
);

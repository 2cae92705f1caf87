import { colors } from '@/ui/theme/colors';
import { Circle } from './Circle';
import { geoJsonToCoords } from './coordinates';
import type { MappableTrip } from './MappableTrip';

/** The area of a pickup that has no fixed place. */
export const PickupRadius = ({ mappable }: { mappable: MappableTrip }) =>
  mappable.scheduledPickupRadius ? (
    <Circle
      center={geoJsonToCoords(mappable.requestedPickupLocation)}
      radius={mappable.scheduledPickupRadius}
      strokeWidth={1}
      strokeColor={colors.green50}
      fillColor={colors.green50WithOpacity30}
    />
  ) : null;

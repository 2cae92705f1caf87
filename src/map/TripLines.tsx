import { SlotType } from '@/domain/enumerations/SlotType';
import { ErrorBoundary } from '@/ui/guards/ErrorBoundary';
import { DrivingPolyline } from './DrivingPolyline';
import { MapMarkerHelper } from './MapMarkerHelper';
import type { MappableTrip } from './MappableTrip';
import { WalkingPolyline } from './WalkingPolyline';
import { WalkingPolylineInfoBuilder } from './WalkingPolylineInfoBuilder';

/** The ride, and the walks to it and from it. */
export const TripLines = ({ trip, showRide }: { trip: MappableTrip; showRide: boolean }) => (
  <>
    <ErrorBoundary>
      <DrivingPolyline
        renderPolyline={showRide}
        pickupLocation={MapMarkerHelper.getPickupLocation(trip)}
        dropoffLocation={MapMarkerHelper.getDropoffLocation(trip)}
      />
    </ErrorBoundary>
    {!MapMarkerHelper.showPickupRadius(trip) && (
      <ErrorBoundary>
        <Walk trip={trip} slot={SlotType.Pickup} />
      </ErrorBoundary>
    )}
    <ErrorBoundary>
      <Walk trip={trip} slot={SlotType.Dropoff} />
    </ErrorBoundary>
  </>
);

const Walk = ({ trip, slot }: { trip: MappableTrip; slot: SlotType }) => (
  <WalkingPolyline walkingInfo={WalkingPolylineInfoBuilder.build(trip, slot)} />
);

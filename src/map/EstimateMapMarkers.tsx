import { EstimatePickupDropoffMarkers } from './EstimatePickupDropoffMarkers';
import type { MappableTrip } from './MappableTrip';
import { TripLines } from './TripLines';

interface Props {
  estimate: MappableTrip;
  forceRenderPolyLine: boolean;
}

export const EstimateMapMarkers = ({ estimate, forceRenderPolyLine }: Props) => {
  const isScheduled = !!estimate.scheduledPickupLocation && !!estimate.scheduledDropoffLocation;
  return (
    <>
      <TripLines trip={estimate} showRide={forceRenderPolyLine || isScheduled} />
      <EstimatePickupDropoffMarkers estimate={estimate} />
    </>
  );
};

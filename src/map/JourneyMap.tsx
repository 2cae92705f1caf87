/*
 * Puts one journey on the map: service areas, the vehicle of the current ride, and the journey's
 * legs with their markers. It frames the journey once when it mounts, and polls for the vehicle's
 * location while asked to. The polling writes to the shared RequestPolylineStore, from which
 * JourneyVehicle reads the last location.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { RequestStore } from '@/app/rides/RequestStore';
import { LegMode } from '@/domain/enumerations/LegMode';
import type { OnDemandLeg } from '@/domain/records/Journey';
import { ErrorBoundary } from '@/ui/guards/ErrorBoundary';
import { useEffectEvent } from '@/ui/state/useEffectEvent';
import type { FitMapToCoordinates } from './FitMapToCoordinates';
import { JourneyLegsMap } from './JourneyLegsMap';
import { buildSimpleJourneyRoute, type DrawnJourney, getStopCoordinates } from './journeyRoute';
import { MapMarkerHelper } from './MapMarkerHelper';
import type { MapRef } from './MapRef';
import { MapServiceAreas } from './MapServiceAreas';
import { RequestPolylineStore } from './RequestPolylineStore';
import { VehicleMarker } from './VehicleMarker';

interface Props {
  selectedJourney: DrawnJourney | null;
  handleFitMapToCoordinates: FitMapToCoordinates;
  /** For a journey under way. */
  shouldFetchVehicleLocation?: boolean;
  mapRef: MapRef;
}

export const JourneyMap = observer(
  ({
    selectedJourney,
    handleFitMapToCoordinates,
    shouldFetchVehicleLocation = false,
    mapRef,
  }: Props) => {
    const route = selectedJourney && buildSimpleJourneyRoute(selectedJourney);

    // Does nothing without a journey. The stops are added to the route's own places, so the camera
    // takes in both.
    const fit = useEffectEvent(() => {
      if (!route) return;
      const stops = getStopCoordinates(selectedJourney);
      handleFitMapToCoordinates([...MapMarkerHelper.getAllCoordinates(route), ...stops], {
        edgePadding: MapMarkerHelper.getEdgePadding(route),
        animated: true,
      });
    });
    // The empty list makes this run at mount only. A journey that arrives or changes later doesn't
    // move the camera.
    useEffect(() => fit(), []);

    // The store ends by itself while no ride is active, so each ride starts it anew.
    const activeRequestId = RequestStore.activeRequest?.id;
    // When the ride's id changes, the cleanup clears the store before polling starts again;
    // unmounting clears it, too. With the flag off there is no cleanup, so polling that was begun
    // elsewhere is left alone.
    useEffect(() => {
      if (!shouldFetchVehicleLocation) return;
      RequestPolylineStore.startPollingWhenPossible(mapRef, true);
      return () => RequestPolylineStore.clearAll();
    }, [shouldFetchVehicleLocation, mapRef, activeRequestId]);

    // Stands below the hooks, because React needs the same hooks to run in every render.
    if (!selectedJourney || !route) return null;
    return (
      <>
        <ErrorBoundary>
          <MapServiceAreas hideStops />
        </ErrorBoundary>
        <ErrorBoundary>
          <JourneyVehicle journey={selectedJourney} />
        </ErrorBoundary>
        <JourneyLegsMap simpleJourneyRoute={route} selectedJourney={selectedJourney} />
      </>
    );
  },
);

/** The vehicle of the leg that is the rider's ride of the moment. */
const JourneyVehicle = observer(({ journey: { legs } }: { journey: DrawnJourney }) => {
  const estimateId = RequestStore.activeRequest?.estimateId;
  // Without the check for an estimateId, a leg that has none would match when there is no active
  // request, as undefined equals undefined.
  const leg = legs.find(
    (each): each is OnDemandLeg =>
      each.mode === LegMode.OnDemand && !!estimateId && each.estimateId === estimateId,
  );
  if (!leg?.status || !RequestPolylineStore.REQUEST_STATUS_TO_SHOW_VL.includes(leg.status)) {
    return null;
  }
  // The location is read here, which keeps JourneyMap itself from tracking it.
  return <VehicleMarker vehicleLocation={RequestPolylineStore.lastVehicleLocation} />;
});

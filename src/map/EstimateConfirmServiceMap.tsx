import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ErrorBoundary } from '@/ui/guards/ErrorBoundary';
import { COLLAPSED_BOTTOM_SHEET_AND_RIDE_CONTROLS } from '@/ui/map-controls/COLLAPSED_BOTTOM_SHEET_AND_RIDE_CONTROLS';
import { useEffectEvent } from '@/ui/state/useEffectEvent';
import type { FitMapToCoordinates } from './FitMapToCoordinates';
import { MapMarker } from './MapMarker';
import { MapMarkerHelper } from './MapMarkerHelper';
import type { MappableTrip } from './MappableTrip';
import { MapServiceAreas } from './MapServiceAreas';
import { MapStore } from './MapStore';
import { MarkerTypes } from './MarkerTypes';
import { PickupAreaPill } from './PickupAreaPill';
import { PickupRadius } from './PickupRadius';
import { TripLines } from './TripLines';

interface Props {
  isLoading: boolean;
  selectedEstimate: (MappableTrip & { isUnmatched?: boolean }) | null;
  estimateInput: MappableTrip | null;
  forceRenderPolyLine?: boolean;
  handleFitMapToCoordinates: FitMapToCoordinates;
}

/** What the map shows while the rider confirms a ride. */
export const EstimateConfirmServiceMap = observer(
  ({
    isLoading,
    selectedEstimate,
    estimateInput,
    forceRenderPolyLine = false,
    handleFitMapToCoordinates,
  }: Props) => {
    const trip = selectedEstimate ?? estimateInput;
    const isScheduled = !!trip?.scheduledDropoffLocation || !!trip?.scheduledPickupLocation;

    const fit = useEffectEvent(() => {
      if (isLoading || !trip) return;
      handleFitMapToCoordinates(MapMarkerHelper.getAllCoordinates(trip), {
        edgePadding: {
          ...MapMarkerHelper.getEdgePadding(trip),
          bottom: COLLAPSED_BOTTOM_SHEET_AND_RIDE_CONTROLS,
        },
        animated: true,
      });
    });
    useEffect(() => {
      fit();
      return () => MapStore.resetMap();
    }, []);

    return (
      <>
        <ErrorBoundary>
          <MapServiceAreas hideStops />
        </ErrorBoundary>
        {trip && (
          <>
            <TripLines trip={trip} showRide={forceRenderPolyLine || isScheduled} />
            <ErrorBoundary>
              <PickupRadius mappable={trip} />
            </ErrorBoundary>
            <ErrorBoundary>
              <PickupAreaPill mappable={trip} isUnmatched={selectedEstimate?.isUnmatched} />
            </ErrorBoundary>
            <Places trip={trip} />
          </>
        )}
      </>
    );
  },
);

/** The rider's own destination lies on top. */
const Places = ({ trip }: { trip: MappableTrip }) => (
  <>
    {!MapMarkerHelper.showPickupRadius(trip) && (
      <MapMarker location={trip.requestedPickupLocation} markerType={MarkerTypes.StartMarker} />
    )}
    <MapMarker
      location={MapMarkerHelper.getPickupLocation(trip)}
      markerType={MarkerTypes.PickupMarker}
    />
    <MapMarker
      location={MapMarkerHelper.getDropoffLocation(trip)}
      markerType={MarkerTypes.DropoffMarker}
    />
    <MapMarker location={trip.requestedDropoffLocation} markerType={MarkerTypes.EndMarker} />
  </>
);

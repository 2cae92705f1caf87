import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ErrorBoundary } from '@/ui/guards/ErrorBoundary';
import { COLLAPSED_BOTTOM_SHEET_AND_RIDE_CONTROLS } from '@/ui/map-controls/COLLAPSED_BOTTOM_SHEET_AND_RIDE_CONTROLS';
import { useEffectEvent } from '@/ui/state/useEffectEvent';
import { EstimateMapMarkers } from './EstimateMapMarkers';
import { EstimatePickupDropoffMarkers } from './EstimatePickupDropoffMarkers';
import type { FitMapToCoordinates } from './FitMapToCoordinates';
import { JourneyLegsMap } from './JourneyLegsMap';
import { buildSimpleJourneyRoute, type DrawnJourney, getStopCoordinates } from './journeyRoute';
import { MapMarkerHelper } from './MapMarkerHelper';
import type { MappableTrip } from './MappableTrip';
import { MapServiceAreas } from './MapServiceAreas';

interface Props {
  selectedEstimate: MappableTrip | null;
  estimateInput: MappableTrip | null;
  /** Draws the ride even before anything is scheduled. */
  forceRenderPolyLine?: boolean;
  selectedJourney: DrawnJourney | null;
  handleFitMapToCoordinates: FitMapToCoordinates;
  selectedRideOptionId: string;
  isLoading: boolean;
}

/** What the map shows while the rider compares ride options. */
export const EstimateMap = observer(
  ({
    selectedEstimate,
    estimateInput,
    forceRenderPolyLine = false,
    selectedJourney,
    handleFitMapToCoordinates,
    selectedRideOptionId,
    isLoading,
  }: Props) => {
    const trip = selectedEstimate ?? estimateInput;
    const route = selectedJourney && buildSimpleJourneyRoute(selectedJourney);

    const fit = useEffectEvent(() => {
      const target = route ?? trip;
      if (!target?.scheduledPickupLocation || !target.scheduledDropoffLocation) return;
      const stops = selectedJourney ? getStopCoordinates(selectedJourney) : [];
      handleFitMapToCoordinates([...MapMarkerHelper.getAllCoordinates(target), ...stops], {
        edgePadding: {
          ...MapMarkerHelper.getEdgePadding(target),
          bottom: COLLAPSED_BOTTOM_SHEET_AND_RIDE_CONTROLS,
        },
        animated: true,
      });
    });
    useEffect(() => fit(), [selectedRideOptionId]);

    const drawContent = () => {
      if (isLoading && trip) return <EstimatePickupDropoffMarkers estimate={trip} />;
      if (selectedJourney && route) {
        return <JourneyLegsMap simpleJourneyRoute={route} selectedJourney={selectedJourney} />;
      }
      return (
        trip && <EstimateMapMarkers estimate={trip} forceRenderPolyLine={forceRenderPolyLine} />
      );
    };

    return (
      <>
        <ErrorBoundary>
          <MapServiceAreas hideStops />
        </ErrorBoundary>
        {drawContent()}
      </>
    );
  },
);

/*
 * Lists what is drawn into the map at each path, for the same paths as cardContents. The
 * components hold no state of their own: they take the trip, ride or journey from the stores and
 * the hub and pass it to a map component as props. Reading these inside an observer is what lets a
 * change redraw the map. Most wrap their map in an error boundary, so that a failure in the
 * drawing is caught close to it.
 */
import { observer } from 'mobx-react-lite';
import { EstimateServicesLoading } from '@/app/booking/EstimateServicesLoading';
import { ExternalRideOptions } from '@/app/booking/ExternalRideOptions';
import { useShownEstimate } from '@/app/booking/useShownEstimate';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { Pathname } from '@/app/navigation/Pathname';
import { RequestStore } from '@/app/rides/RequestStore';
import { EstimateConfirmServiceMap } from '@/map/EstimateConfirmServiceMap';
import { EstimateMap } from '@/map/EstimateMap';
import { JourneyMap } from '@/map/JourneyMap';
import { RequestMap } from '@/map/RequestMap';
import { SearchMap } from '@/screens/search/SearchMap';
import { useFollowedRide } from '@/screens/trips/ride/useFollowedRide';
import { ErrorBoundary } from '@/ui/guards/ErrorBoundary';
import { HomeMap } from '../HomeMap';
import { HomeStores } from '../HomeStores';
import type { LayerContents, LayerProps } from './LayerContents';

/**
 * The region is read inside this observer, so SearchMap itself needn't know the hub.
 */
const SearchContent = observer(({ hub }: LayerProps) => <SearchMap region={hub.lastRegion} />);

/**
 * Serves the ride options and both custom-field paths, so the trip looks the same on all three.
 * HomeLayer keys its contents by path, so a move between them still mounts it anew.
 */
const EstimateContent = observer(({ hub }: LayerProps) => {
  // The id picks the estimate and also forces the line for the Lyft option. useShownEstimate,
  // called among the props below, is a hook, so that call must not become conditional.
  const { selectedRideOptionId } = hub;
  return (
    <ErrorBoundary>
      <EstimateMap
        handleFitMapToCoordinates={hub.fitMapToCoordinates}
        selectedEstimate={useShownEstimate(HomeStores.estimateStore, selectedRideOptionId)}
        estimateInput={HomeStores.estimateInputStore.mappableTrip}
        forceRenderPolyLine={selectedRideOptionId === ExternalRideOptions.Lyft}
        selectedJourney={hub.selectedJourney}
        selectedRideOptionId={selectedRideOptionId}
        isLoading={hub.areRideOptionsLoading}
      />
    </ErrorBoundary>
  );
});

/**
 * The extra flag is optional, so the component still fits LayerContents and can be listed without
 * a wrapper; the line is then not forced.
 */
const ConfirmServiceContent = observer(
  ({ hub, forceRenderPolyLine }: LayerProps & { forceRenderPolyLine?: boolean }) => {
    // The estimate is looked up by the selected id on each render, so it follows both the
    // selection and the store.
    const { estimateStore, estimateInputStore } = HomeStores;
    return (
      <ErrorBoundary>
        <EstimateConfirmServiceMap
          handleFitMapToCoordinates={hub.fitMapToCoordinates}
          isLoading={!!estimateStore.loadingStore.isLoading(EstimateServicesLoading.Estimates)}
          selectedEstimate={estimateStore.getSelectedEstimate(hub.selectedRideOptionId)}
          estimateInput={estimateInputStore.mappableTrip}
          forceRenderPolyLine={forceRenderPolyLine}
        />
      </ErrorBoundary>
    );
  },
);

/**
 * Forces the line, as EstimateContent does when the Lyft option is selected. It reads no store
 * itself and so needs no observer.
 */
const LyftPassContent = (props: LayerProps) => (
  <ConfirmServiceContent {...props} forceRenderPolyLine />
);

const JourneyContent = observer(({ hub }: LayerProps) => (
  <ErrorBoundary>
    <JourneyMap
      selectedJourney={JourneyStore.selectedJourney}
      handleFitMapToCoordinates={hub.fitMapToCoordinates}
      mapRef={hub.mapRef}
    />
  </ErrorBoundary>
));

/**
 * Differs from JourneyContent in two ways: it takes the active journey instead of the selected
 * one, and it asks for the vehicle's location.
 */
const ActiveJourneyContent = observer(({ hub }: LayerProps) => (
  <ErrorBoundary>
    <JourneyMap
      selectedJourney={JourneyStore.activeJourney}
      handleFitMapToCoordinates={hub.fitMapToCoordinates}
      mapRef={hub.mapRef}
      shouldFetchVehicleLocation
    />
  </ErrorBoundary>
));

/**
 * The hook runs in this component, outside the boundary it returns. An error in RequestMap is
 * caught here, but one thrown by the hook goes up to the boundary in HomeLayer.
 */
const ActiveRequestContent = observer(({ hub }: LayerProps) => (
  <ErrorBoundary>
    <RequestMap mapRef={hub.mapRef} request={useFollowedRide()} />
  </ErrorBoundary>
));

/**
 * There may be no last completed ride. The value is passed on unchecked, so RequestMap has to cope
 * with that.
 */
const LastRequestContent = observer(({ hub }: LayerProps) => (
  <ErrorBoundary>
    <RequestMap mapRef={hub.mapRef} request={RequestStore.lastCompletedRequest} />
  </ErrorBoundary>
));

/** What is drawn into the shared map. */
export const mapContents: LayerContents = {
  [Pathname.Home]: HomeMap,
  [Pathname.Search]: SearchContent,
  [Pathname.RideOptions]: EstimateContent,
  [Pathname.RequestCustomFields]: EstimateContent,
  [Pathname.JourneyCustomFields]: EstimateContent,
  [Pathname.RideOptionsConfirmService]: ConfirmServiceContent,
  [Pathname.LyftPassLink]: LyftPassContent,
  [Pathname.Journey]: JourneyContent,
  [Pathname.JourneyInProgress]: ActiveJourneyContent,
  [Pathname.RequestActive]: ActiveRequestContent,
  [Pathname.RequestLastCompleted]: LastRequestContent,
};

import { ErrorBoundary } from '@/ui/guards/ErrorBoundary';
import { MapMarker } from './MapMarker';
import { MapMarkerHelper } from './MapMarkerHelper';
import type { MappableTrip } from './MappableTrip';
import { MarkerTypes } from './MarkerTypes';

/** Where the rider starts and ends, and where the vehicle stops for them. */
export const EstimatePickupDropoffMarkers = ({ estimate }: { estimate: MappableTrip }) => (
  <>
    {!MapMarkerHelper.showPickupRadius(estimate) && (
      <ErrorBoundary>
        <MapMarker
          location={estimate.requestedPickupLocation}
          markerType={MarkerTypes.StartMarker}
        />
      </ErrorBoundary>
    )}
    <ErrorBoundary>
      <MapMarker location={estimate.requestedDropoffLocation} markerType={MarkerTypes.EndMarker} />
    </ErrorBoundary>
    <ErrorBoundary>
      <MapMarker
        location={MapMarkerHelper.getPickupLocation(estimate)}
        markerType={MarkerTypes.PickupMarker}
      />
    </ErrorBoundary>
    <ErrorBoundary>
      <MapMarker
        location={MapMarkerHelper.getDropoffLocation(estimate)}
        markerType={MarkerTypes.DropoffMarker}
      />
    </ErrorBoundary>
  </>
);

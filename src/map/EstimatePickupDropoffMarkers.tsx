import { MapMarker } from './MapMarker';
import { MapMarkerHelper } from './MapMarkerHelper';
import type { MappableTrip } from './MappableTrip';
import { MarkerTypes } from './MarkerTypes';

/** Where the rider starts and ends, and where the vehicle stops for them. */
export const EstimatePickupDropoffMarkers = ({ estimate }: { estimate: MappableTrip }) => (
  <>
    {!MapMarkerHelper.showPickupRadius(estimate) && (
      <MapMarker location={estimate.requestedPickupLocation} markerType={MarkerTypes.StartMarker} />
    )}
    <MapMarker location={estimate.requestedDropoffLocation} markerType={MarkerTypes.EndMarker} />
    <MapMarker
      location={MapMarkerHelper.getPickupLocation(estimate)}
      markerType={MarkerTypes.PickupMarker}
    />
    <MapMarker
      location={MapMarkerHelper.getDropoffLocation(estimate)}
      markerType={MarkerTypes.DropoffMarker}
    />
  </>
);

import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import type { Request } from '@/domain/records/Request';
import { ErrorBoundary } from '@/ui/guards/ErrorBoundary';
import type { MapRef } from './MapRef';
import { RequestMapView } from './RequestMapView';
import { RequestPolylineStore } from './RequestPolylineStore';

interface Props {
  request?: Request | null;
  mapRef: MapRef;
}

/** Draws a ride that is under way or has just ended, with its vehicle. */
export const RequestMap = observer(({ request, mapRef }: Props) => {
  // While an ended ride shows, the rider's next one may be the ride of the moment.
  const isOfTheMoment = !!request && request.id === RequestPolylineStore.currentRequest?.id;
  useEffect(() => {
    if (!isOfTheMoment) return;
    RequestPolylineStore.startPollingWhenPossible(mapRef);
    return () => RequestPolylineStore.clearAll();
  }, [isOfTheMoment, mapRef]);

  const followed = isOfTheMoment ? RequestPolylineStore : null;
  return request ? (
    <ErrorBoundary>
      <RequestMapView
        request={request}
        mapRef={mapRef}
        vehicleLocation={followed?.lastVehicleLocation}
        routeToPickup={followed?.vehicleRouteToPickup}
        routeToDropoff={followed?.vehicleRouteToDropoff}
        walkToPickup={followed?.walkToPickupLocation}
        walkToDestination={followed?.walkToDestination}
        stopovers={followed?.stopovers}
        fallbackLine={followed?.fallbackDriverPolyline}
        onVehicleAnimationEnd={RequestPolylineStore.handleVehicleAnimationEnd}
      />
    </ErrorBoundary>
  ) : null;
});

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

/** A ride under way or just ended, with its vehicle. */
export const RequestMap = observer(({ request, mapRef }: Props) => {
  const isShown = !!request;
  useEffect(() => {
    if (isShown) RequestPolylineStore.startPollingWhenPossible(mapRef);
  }, [isShown, mapRef]);

  return request ? (
    <ErrorBoundary>
      <RequestMapView
        request={request}
        mapRef={mapRef}
        vehicleLocation={RequestPolylineStore.lastVehicleLocation}
        routeToPickup={RequestPolylineStore.vehicleRouteToPickup}
        routeToDropoff={RequestPolylineStore.vehicleRouteToDropoff}
        walkToPickup={RequestPolylineStore.walkToPickupLocation}
        walkToDestination={RequestPolylineStore.walkToDestination}
        stopovers={RequestPolylineStore.stopovers}
        fallbackLine={RequestPolylineStore.fallbackDriverPolyline}
        onVehicleAnimationEnd={RequestPolylineStore.handleVehicleAnimationEnd}
      />
    </ErrorBoundary>
  ) : null;
});

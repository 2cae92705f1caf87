/*
 * Draws one ride: its markers, walks, route lines, stopovers and vehicle. What it draws comes in
 * through props, while its effects steer two shared stores: one aims the camera according to the
 * ride's status, the other shows or hides the rider's own dot. The parts below the main component
 * are memoised, so that a new place of the vehicle redraws little else.
 */
import { compareStructural } from 'mobx';
import { observer } from 'mobx-react-lite';
import { memo, useEffect } from 'react';
import type { MapCoordinate } from '@/device/map/MapView.types';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Point } from '@/domain/records/Geometry';
import type { Request } from '@/domain/records/Request';
import type { VehicleLocation } from '@/domain/records/Vehicle';
import { useClosedRideSheetHeight } from '@/ui/map-controls/useClosedRideSheetHeight';
import { useEffectEvent } from '@/ui/state/useEffectEvent';
import { colors } from '@/ui/theme/colors';
import { WebColors } from '@/ui/theme/WebColors';
import { ActiveRequestCameraStore } from './ActiveRequestCameraStore';
import { BasicMapMarker } from './BasicMapMarker';
import { CameraMode } from './CameraMode';
import { MapMarker } from './MapMarker';
import { MapMarkerHelper } from './MapMarkerHelper';
import type { MapRef } from './MapRef';
import { MapServiceAreas } from './MapServiceAreas';
import { MapStore } from './MapStore';
import { Marker } from './Marker';
import { MarkerTypes } from './MarkerTypes';
import { Polyline } from './Polyline';
import { VehicleMarker } from './VehicleMarker';
import type { WalkingPolylineInfo } from './WalkingPolylineInfo';
import { WalkingPolyline } from './WalkingPolyline';

/**
 * A ride that isn't the one of the moment comes without the optional props and is drawn from the
 * request alone.
 */
interface Props {
  request: Request;
  mapRef: MapRef;
  vehicleLocation?: VehicleLocation | null;
  routeToPickup?: MapCoordinate[] | null;
  routeToDropoff?: MapCoordinate[] | null;
  walkToPickup?: WalkingPolylineInfo | null;
  walkToDestination?: WalkingPolylineInfo | null;
  stopovers?: { location: Point }[];
  /** Drawn while the route isn't known. */
  fallbackLine?: MapCoordinate[] | null;
  onVehicleAnimationEnd: (vehicle: VehicleLocation) => void;
}

export const RequestMapView = observer(
  ({ request, mapRef, vehicleLocation, onVehicleAnimationEnd, ...lines }: Props) => {
    const { status } = request;
    const { routeToPickup, routeToDropoff, fallbackLine } = lines;
    const hasRoute = !!routeToPickup || !!routeToDropoff;
    // The fallback gives way to a known route, but shows for a completed ride even if a route is
    // still set.
    const showFallback = !hasRoute || status === RequestStatus.Completed;

    const coveredBelow = useClosedRideSheetHeight();
    // The camera store is told the height again each time the closed sheet changes it.
    useEffect(() => ActiveRequestCameraStore.setCoveredBelow(coveredBelow), [coveredBelow]);

    const isUnderWay = status === RequestStatus.InProgress;
    // The effect that calls this depends on mapRef alone, so a change of status doesn't take the
    // camera back to the rider.
    const aimAtRider = useEffectEvent(() => {
      if (!isUnderWay) ActiveRequestCameraStore.centerOnCurrentLocation(mapRef, status);
    });
    useEffect(() => {
      aimAtRider();
      // The camera store outlives this view. Without this, its last mode would still hold after
      // the map has closed.
      return () => ActiveRequestCameraStore.setCameraMode(CameraMode.Idle, mapRef);
    }, [mapRef]);
    // Also when the rider has just got in: the vehicle would leave the picture.
    useEffect(() => {
      // On mounting this runs after the aiming above, which leaves a ride under way alone, so the
      // two don't compete for the camera.
      if (isUnderWay) ActiveRequestCameraStore.setCameraMode(CameraMode.FollowRoute);
    }, [isUnderWay]);

    // In the vehicle, riders need no dot of their own: the vehicle's marker shows where they are.
    useEffect(() => MapStore.setShowUserLocation(!isUnderWay), [isUnderWay, mapRef]);

    // The requested places get the start and end markers. The pickup and dropoff markers stand
    // where MapMarkerHelper puts them for this ride.
    return (
      <>
        <ServiceAreas />
        <MapMarker
          location={request.requestedPickupLocation}
          markerType={MarkerTypes.StartMarker}
        />
        <MapMarker location={request.requestedDropoffLocation} markerType={MarkerTypes.EndMarker} />
        <VehicleMarker
          vehicleLocation={vehicleLocation}
          onVehicleAnimationEnd={onVehicleAnimationEnd}
        />
        <Stopovers stopovers={lines.stopovers} />
        <MapMarker
          location={MapMarkerHelper.getPickupLocation(request)}
          markerType={MarkerTypes.PickupMarker}
        />
        <MapMarker
          location={MapMarkerHelper.getDropoffLocation(request)}
          markerType={MarkerTypes.DropoffMarker}
        />
        {fallbackLine && showFallback && <Line coordinates={fallbackLine} color={colors.gray90} />}
        <Walk walkingInfo={lines.walkToPickup} />
        <Walk walkingInfo={lines.walkToDestination} />
        {routeToPickup && <Line coordinates={routeToPickup} color={WebColors.interactivePrimary} />}
        {routeToDropoff && <Line coordinates={routeToDropoff} color={WebColors.contentPrimary} />}
      </>
    );
  },
);

// The vehicle moves every few seconds. What didn't change with it, isn't drawn anew.

const ServiceAreas = memo(() => <MapServiceAreas hideStops />);
// An arrow function passed straight to memo has no name of its own. React's developer tools show
// this one.
ServiceAreas.displayName = 'ServiceAreas';

/**
 * Compared by reference: a new info object draws the walk again, even one with equal content.
 */
const Walk = memo(WalkingPolyline);

/**
 * This memo compares the array by reference. An equal array made anew gets past it, but stops at
 * Polyline, which compares content.
 */
const Line = memo(({ coordinates, color }: { coordinates: MapCoordinate[]; color: string }) => (
  <Polyline
    coordinates={coordinates}
    strokeWidth={MapMarkerHelper.getPolylineStrokeWidth()}
    strokeColor={color}
  />
));
Line.displayName = 'Line';

/**
 * Compared by content, so an equal list in a new array draws nothing. The key is the place itself,
 * such as "0.012,0", so a stop keeps its marker when others come or go.
 */
const Stopovers = memo(
  ({ stopovers }: Pick<Props, 'stopovers'>) =>
    stopovers?.map(({ location }) => (
      <Marker
        key={location.coordinates.join()}
        name={MarkerTypes.StopMarker}
        coordinate={location}
        anchor={{ x: 0.5, y: 0.5 }}
      >
        <BasicMapMarker />
      </Marker>
    )),
  compareStructural,
);
Stopovers.displayName = 'Stopovers';

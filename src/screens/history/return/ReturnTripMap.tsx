import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LocationStore } from '@/app/location/LocationStore';
import { SlotType } from '@/domain/enumerations/SlotType';
import type { Estimate } from '@/domain/records/Estimate';
import type { Request } from '@/domain/records/Request';
import { DrivingPolyline } from '@/map/DrivingPolyline';
import { JourneyLegsMap } from '@/map/JourneyLegsMap';
import { buildSimpleJourneyRoute } from '@/map/journeyRoute';
import { Map } from '@/map/Map';
import { MapMarker } from '@/map/MapMarker';
import { MapMarkerHelper } from '@/map/MapMarkerHelper';
import type { MapRef } from '@/map/MapRef';
import { MapStore, MapStoreClass } from '@/map/MapStore';
import { MarkerTypes } from '@/map/MarkerTypes';
import { WalkingPolyline } from '@/map/WalkingPolyline';
import { WalkingPolylineInfoBuilder } from '@/map/WalkingPolylineInfoBuilder';
import { ErrorBoundary } from '@/ui/guards/ErrorBoundary';
import type { BookedTrip } from './ReturnTripScreen';

const REFIT_MS = 1000;

/** Shows the whole trip; riders can't move it. */
export const ReturnTripMap = observer(({ trip }: { trip: BookedTrip }) => {
  const [mapRef] = useState<MapRef>({ current: null });
  const [{ latitudeDeltaValue }] = useState(() => new MapStoreClass());
  const { request, journey } = trip;
  const start = request ? request.requestedPickupLocation : journey.requestedStartLocation;
  const [longitude, latitude] = start.coordinates;

  useEffect(() => {
    const coordinates = MapMarkerHelper.getAllCoordinates(
      request ?? buildSimpleJourneyRoute(journey),
    );
    const fitMapToMarkers = () =>
      MapStore.fitMapToCoordinates(mapRef, coordinates, { edgePadding: PADDING, animated: true });
    const timer = setInterval(fitMapToMarkers, REFIT_MS);
    return () => clearInterval(timer);
  }, [request, journey, mapRef]);

  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.box}>
      <Map
        mapRef={mapRef}
        latitude={latitude}
        longitude={longitude}
        latitudeDelta={latitudeDeltaValue}
        disableMovement
        isLocationPermissionGranted={LocationStore.isGranted()}
      >
        <ScheduledMapChildren trip={trip} />
      </Map>
    </View>
  );
});

const PADDING = { top: 60, right: 60, bottom: 60, left: 60 };

const ScheduledMapChildren = ({ trip: { request, estimate, journey } }: { trip: BookedTrip }) =>
  request ? (
    <RideOnMap request={request} estimate={estimate} />
  ) : (
    <JourneyLegsMap
      simpleJourneyRoute={buildSimpleJourneyRoute(journey)}
      selectedJourney={journey}
    />
  );

const RideOnMap = ({ request, estimate }: { request: Request; estimate: Estimate }) => {
  const { requestedPickupLocation, requestedDropoffLocation } = request;
  const pickup =
    request.scheduledPickupLocation ?? estimate.scheduledPickupLocation ?? requestedPickupLocation;
  const dropoff =
    request.scheduledDropoffLocation ??
    estimate.scheduledDropoffLocation ??
    requestedDropoffLocation;

  return (
    <>
      <DrivingPolyline renderPolyline pickupLocation={pickup} dropoffLocation={dropoff} />
      <ErrorBoundary>
        <Walks estimate={estimate} />
      </ErrorBoundary>
      <MapMarker location={requestedPickupLocation} markerType={MarkerTypes.StartMarker} />
      <MapMarker location={pickup} markerType={MarkerTypes.PickupMarker} />
      <MapMarker location={requestedDropoffLocation} markerType={MarkerTypes.EndMarker} />
      <MapMarker location={dropoff} markerType={MarkerTypes.DropoffMarker} />
    </>
  );
};

const Walks = ({ estimate }: { estimate: Estimate }) => (
  <>
    <WalkingPolyline walkingInfo={WalkingPolylineInfoBuilder.build(estimate, SlotType.Dropoff)} />
    <WalkingPolyline walkingInfo={WalkingPolylineInfoBuilder.build(estimate, SlotType.Pickup)} />
  </>
);

const styles = StyleSheet.create({
  box: { height: 200, marginHorizontal: 16, borderRadius: 8, overflow: 'hidden' },
});

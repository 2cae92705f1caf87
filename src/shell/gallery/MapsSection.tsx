/*
 * Draws one map and swaps what lies on it according to the name chosen above. Fixtures stand in
 * for live data: zones and stops go into ServiceStore on mount, while trips, the journey and the
 * request are passed as props. The map ref is shared, so the content can move the camera through
 * MapStore. Ride adds a timer that moves a vehicle along the pickup route and refits the camera at
 * each step.
 */
import { runInAction } from 'mobx';
import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ServiceStore } from '@/app/services/ServiceStore';
import type { MapHandle, MapRegion } from '@/device/map/MapView.types';
import { buildPoint } from '@/domain/geography/buildPoint';
import { Geography } from '@/domain/geography/Geography';
import type { VehicleLocation } from '@/domain/records/Vehicle';
import { lineStringToCoords } from '@/map/coordinates';
import { EstimateConfirmServiceMap } from '@/map/EstimateConfirmServiceMap';
import { EstimateMap } from '@/map/EstimateMap';
import type { FitMapToCoordinates } from '@/map/FitMapToCoordinates';
import { JourneyMap } from '@/map/JourneyMap';
import { Map } from '@/map/Map';
import type { MapRef } from '@/map/MapRef';
import { MapServiceAreas } from '@/map/MapServiceAreas';
import { MapStore } from '@/map/MapStore';
import { RequestMapView } from '@/map/RequestMapView';
import { Text } from '@/ui/text/Text';
import {
  AREA_TRIP,
  JOURNEY,
  REQUEST,
  STOPS,
  TO_DROPOFF,
  TO_PICKUP,
  TRIP,
  ZONES,
} from './mapFixtures';

/**
 * The union type of view comes from this list. A new name gets its link by itself, but also needs
 * a branch inside Map to draw content.
 */
const VIEWS = ['stops', 'ride', 'options', 'area', 'journey', 'pin'] as const;

/** One map that stays while its content changes. */
export const MapsSection = () => {
  const { width, height } = useWindowDimensions();
  const [view, setView] = useState<(typeof VIEWS)[number]>('stops');
  // Null until the map reports the end of a region change; MapServiceAreas has to accept that.
  const [region, setRegion] = useState<MapRegion | null>(null);
  const mapRef: MapRef = useRef<MapHandle>(null);

  // The action groups both writes, so MobX observers do not react to new zones with old stops. The
  // braces matter: without a return value, React receives no cleanup function.
  useEffect(
    () =>
      runInAction(() => {
        ServiceStore.zonesMap = ZONES;
        ServiceStore.stopsInAvailableZones = STOPS;
      }),
    [],
  );

  // Binds this map's ref, so the estimate and journey views need to pass only coordinates and
  // options.
  const fit: FitMapToCoordinates = (coordinates, options) =>
    MapStore.fitMapToCoordinates(mapRef, coordinates, options);
  const trips = { estimateInput: null, handleFitMapToCoordinates: fit, isLoading: false };

  return (
    <View>
      <View style={styles.choice}>
        {VIEWS.map((name) => (
          <Text key={name} variant="interactive" onPress={() => setView(name)}>
            {name}
          </Text>
        ))}
      </View>
      <View testID="maps" style={[styles.map, { width, height }]}>
        <Map
          mapRef={mapRef}
          latitude={49.2694}
          longitude={-123.1049}
          latitudeDelta={0.05}
          showMapCenterPin={view === 'pin'}
          onRegionChangeComplete={setRegion}
        >
          {(view === 'stops' || view === 'pin') && <MapServiceAreas mapRegion={region} />}
          {view === 'ride' && <Ride mapRef={mapRef} />}
          {view === 'options' && (
            <EstimateMap
              {...trips}
              selectedEstimate={TRIP}
              selectedJourney={null}
              selectedRideOptionId="ride"
            />
          )}
          {view === 'area' && <EstimateConfirmServiceMap {...trips} selectedEstimate={AREA_TRIP} />}
          {view === 'journey' && (
            <JourneyMap selectedJourney={JOURNEY} handleFitMapToCoordinates={fit} mapRef={mapRef} />
          )}
        </Map>
      </View>
    </View>
  );
};

/** Drives to the pickup, with the camera on the rest of the way. */
const Ride = ({ mapRef }: { mapRef: MapRef }) => {
  // Index of the corner being driven to. With four corners it runs 1, 2, 3, 0, 1. Corners 0 and 1
  // both slice from 0, so the vehicle waits at the second corner for two steps before it goes on.
  const [corner, setCorner] = useState(1);
  useEffect(() => {
    const drive = setInterval(
      () => setCorner((last) => (last + 1) % TO_PICKUP.coordinates.length),
      5000,
    );
    // Stops the timer when another view is chosen, as Ride then unmounts.
    return () => clearInterval(drive);
  }, []);

  // Keeps the corner behind the vehicle as the line's start. For four corners and corner 3 the
  // slice starts at 2 and leaves two points, still enough for a line.
  const route = useMemo(
    () => lineStringToCoords(TO_PICKUP).slice(Math.max(0, corner - 1)),
    [corner],
  );
  // Depends on the memoized route, so the camera moves when the route changes and not on every
  // render.
  useEffect(
    () =>
      MapStore.fitMapToCoordinates(mapRef, route, {
        edgePadding: { top: 120, right: 24, bottom: 260, left: 24 },
        animated: true,
      }),
    [mapRef, route],
  );

  const vehicle = useMemo((): VehicleLocation => {
    // The defaults cover short input: a single corner serves as both ends, and an empty list gives
    // [0, 0] for both.
    const [from = [0, 0], to = from] = TO_PICKUP.coordinates.slice(Math.max(0, corner - 1));
    const location = buildPoint(...to);
    // The ?? replaces only a missing bearing with 90, so a bearing of 0 is kept.
    return { location, bearing: Geography.bearing(buildPoint(...from), location) ?? 90 };
  }, [corner]);

  // The dropoff route is memoized without dependencies and stays the same array while the vehicle
  // moves. Its hook may sit in the JSX because this return is reached on every render.
  return (
    <RequestMapView
      request={REQUEST}
      mapRef={mapRef}
      vehicleLocation={vehicle}
      routeToPickup={route}
      routeToDropoff={useMemo(() => lineStringToCoords(TO_DROPOFF), [])}
      walkToPickup={null}
      walkToDestination={null}
      stopovers={[]}
      fallbackLine={null}
      onVehicleAnimationEnd={() => {}}
    />
  );
};

const styles = StyleSheet.create({
  choice: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, paddingBottom: 16 },
  map: { marginHorizontal: -16 },
});

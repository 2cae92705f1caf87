/*
 * Tests MapStore's camera orders and the Map component together, on a double that records the
 * orders it gets. The tests follow a map through its life: not mounted, mounted but not ready,
 * ready, and gone again. The last test covers the values that MapStoreClass itself holds. The
 * double is shared, so it is reset before each test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { act, createRef } from 'react';
import { Text } from 'react-native';
import type { MapHandle } from '@/device/map/MapView.types';
import { mapDouble } from '../../test/mapDouble';
import { ActiveRequestCameraStore } from './ActiveRequestCameraStore';
import { CameraMode } from './CameraMode';
import { Map } from './Map';
import type { MapRef } from './MapRef';
import { MapStore, MapStoreClass } from './MapStore';

beforeEach(() => mapDouble.reset());

const place = { latitude: 49, longitude: -123 };
const region = { ...place, latitudeDelta: 0.1, longitudeDelta: 0.1 };
const edgePadding = { top: 1, right: 2, bottom: 3, left: 4 };

test('a map that is not there or has nothing to show stays where it is', async () => {
  // createRef starts with null, which is the same as a map that isn't mounted.
  const mapRef: MapRef = createRef<MapHandle>();
  // Called before mounting and after unmounting. In both cases the ref is empty, and each of the
  // three calls must pass quietly.
  const moveAll = async () => {
    MapStore.fitMapToCoordinates(mapRef, [place], { edgePadding, animated: true });
    MapStore.fitMapToCoordinate(mapRef, 1, 2);
    await MapStore.cancelActiveAnimation(mapRef);
  };
  await moveAll();
  const { unmount } = render(<Map mapRef={mapRef} />);
  // Here the map is mounted, but an empty list gives the camera nothing to frame.
  MapStore.fitMapToCoordinates(mapRef, [], { edgePadding, animated: true });
  unmount();
  await moveAll();
  expect(mapDouble.calls).toEqual([]);
});

test('the camera shows a place, several places, or ends its animation where it stands', async () => {
  const mapRef: MapRef = createRef<MapHandle>();
  render(<Map mapRef={mapRef} />);
  const places = [place, { latitude: 50, longitude: -122 }];
  // The order is latitude, longitude, duration. The place becomes a region 0.02 degrees wide and
  // high.
  MapStore.fitMapToCoordinate(mapRef, 1, 2, 300);
  MapStore.fitMapToCoordinates(mapRef, places, { edgePadding, animated: true });
  // Ending an animation means reading the camera and animating to that same camera within 1 ms.
  // The read is asynchronous, hence the await.
  await MapStore.cancelActiveAnimation(mapRef);

  const square = { latitude: 1, longitude: 2, latitudeDelta: 0.02, longitudeDelta: 0.02 };
  expect(mapDouble.told('animateToRegion')).toEqual([[square, 300]]);
  expect(mapDouble.told('fitToCoordinates')).toEqual([[places, { edgePadding, animated: true }]]);
  expect(mapDouble.told('animateCamera')).toEqual([[mapDouble.camera, { duration: 1 }]]);
});

test('a move that is asked for while another one is being ended, goes on', async () => {
  const mapRef: MapRef = createRef<MapHandle>();
  render(<Map mapRef={mapRef} />);
  // Not awaited yet, so the next move is asked for while the camera is still being read.
  const end = MapStore.cancelActiveAnimation(mapRef);
  MapStore.fitMapToCoordinate(mapRef, 1, 2);
  await end;
  // No animateCamera may follow. It would send the map back to the camera that was read before the
  // new move.
  expect(mapDouble.calls.map(({ order }) => order)).toEqual(['getCamera', 'animateToRegion']);
});

test('what is asked of the camera before the map is ready, is done then', async () => {
  // The map now stays unready until the test fires mapReady itself.
  mapDouble.opensAtOnce = false;
  const mapRef: MapRef = createRef<MapHandle>();
  render(<Map mapRef={mapRef} />);
  // This promise stays open until the map is ready, so it is awaited only after the event.
  const camera = mapRef.current?.getCamera();
  MapStore.fitMapToCoordinate(mapRef, 5, 6);
  MapStore.fitMapToCoordinates(mapRef, [place], { edgePadding, animated: false });
  expect(mapDouble.calls).toEqual([]);

  fireEvent(screen.getByTestId('map'), 'mapReady');
  expect(await camera).toEqual(mapDouble.camera);
  // Of the two moves that waited, only the later one is carried out.
  expect(mapDouble.told('animateToRegion')).toEqual([]);
  expect(mapDouble.told('fitToCoordinates')).toHaveLength(1);
});

test('content and change events wait for the map, completed changes do not', () => {
  mapDouble.opensAtOnce = false;
  const [onRegionChange, onRegionChangeComplete] = [jest.fn(), jest.fn()];
  render(
    <Map showMapCenterPin {...{ onRegionChange, onRegionChangeComplete }}>
      <Text>content</Text>
    </Map>,
  );
  // Fires both kinds of event, so one call shows which of them gets through.
  const move = () => {
    fireEvent(screen.getByTestId('map'), 'regionChange', region);
    fireEvent(screen.getByTestId('map'), 'regionChangeComplete', region);
  };
  move();
  expect(screen.queryByText('content')).toBeNull();
  expect(onRegionChange).not.toHaveBeenCalled();
  // The completed change has no gate in Map and arrives even now.
  expect(onRegionChangeComplete).toHaveBeenCalledWith(region);

  fireEvent(screen.getByTestId('map'), 'mapReady');
  move();
  expect(screen.getByText('content')).toBeTruthy();
  // move ran twice, but the first change came before the map was ready and was dropped.
  expect(onRegionChange).toHaveBeenCalledTimes(1);
  // The pin follows the region of the last change that was let through.
  expect(screen.getByTestId('map-center-pin').props.coordinate).toEqual(region);
});

// A missing or zero coordinate makes the map open at its default centre, even if the other one is
// given.
test.each([
  { at: { latitude: 49, longitude: -123 }, opensAt: 49 },
  { at: { latitude: 49 }, opensAt: 32.870778 },
  { at: { latitude: 49, longitude: 0 }, opensAt: 32.870778 },
])('opened at $at, the map shows latitude $opensAt', ({ at, opensAt }) => {
  render(<Map {...at} />);
  expect(screen.getByTestId('map').props.initialRegion.latitude).toBe(opensAt);
});

test('a touch hands the camera back to the rider, and reaches the map', () => {
  // Starts from a mode other than idle, as the touch would otherwise have nothing to change.
  act(() => ActiveRequestCameraStore.setCameraMode(CameraMode.FollowRoute));
  render(<Map isLocationPermissionGranted={false} showUserLocation />);
  const map = screen.getByTestId('map');
  // The missing permission outweighs showUserLocation.
  expect(map.props.showsUserLocation).toBe(false);
  // The handler sits on the View around the map. fireEvent climbs from the map to find it and
  // returns its answer, and false leaves the touch to the map.
  expect(fireEvent(map, 'startShouldSetResponderCapture')).toBe(false);
  expect(ActiveRequestCameraStore.cameraMode).toBe(CameraMode.Idle);
});

test('a reset keeps the region, clearing forgets it', () => {
  // An instance of its own, so the shared MapStore keeps its values.
  const store = new MapStoreClass();
  // The region before any change, kept to compare with after clearing.
  const { mapRegion } = store;
  store.setMapRegion(region);
  store.setShowUserLocation(false);
  store.setMapPadding(edgePadding);
  store.resetMap();
  // The padding's top went from 1 back to 0, while the region that was set is still there.
  expect(store).toMatchObject({ mapRegion: region, mapPadding: { top: 0 } });
  store.clear();
  expect(store).toMatchObject({ mapRegion, showUserLocation: false });
});

import { Camera } from './Camera';
import type { MapHandle } from './MapView.types';

const region = { latitude: 1, longitude: 2, latitudeDelta: 0.1, longitudeDelta: 0.1 };

test('of what is asked before the map is there, or while a screen hides it, the last is done', () => {
  const camera = new Camera();
  const map = { animateToRegion: jest.fn() };
  camera.animateToRegion(region, 1);
  camera.animateToRegion(region, 2);
  camera.attach(map as unknown as MapHandle);
  expect(map.animateToRegion.mock.calls).toEqual([[region, 2]]);

  camera.setSize({ width: 0, height: 0 });
  camera.animateToRegion(region, 3);
  camera.animateToRegion(region, 4);
  expect(map.animateToRegion).toHaveBeenCalledTimes(1);
  camera.setSize({ width: 360, height: 640 });
  camera.setSize({ width: 360, height: 600 });
  expect(map.animateToRegion.mock.calls).toEqual([
    [region, 2],
    [region, 4],
  ]);
});

test('a place is shown in the middle of what nothing covers', () => {
  const camera = new Camera();
  const map = { animateToRegion: jest.fn() };
  camera.setSize({ width: 360, height: 640 });
  camera.attach(map as unknown as MapHandle);
  camera.animateToRegion(region, 1, 320);
  // A quarter of the map's height.
  expect(map.animateToRegion.mock.calls).toEqual([[{ ...region, latitude: 1 - 0.025 }, 1]]);
});

test.each([
  { heading: 0, latitude: 60 - 0.001717, longitude: 2 },
  { heading: 90, latitude: 60, longitude: 2 - 0.003433 },
])('so is a place that the camera is aimed at, turned by $heading°', ({ heading, ...center }) => {
  const camera = new Camera();
  const map = { animateCamera: jest.fn() };
  camera.setSize({ width: 360, height: 640 });
  camera.attach(map as unknown as MapHandle);
  const aim = { center: { latitude: 60, longitude: 2 }, zoom: 16, heading, pitch: 0 };
  camera.animateCamera(aim, { duration: 250, coveredBelow: 320 });
  const [{ center: found }, options] = map.animateCamera.mock.calls[0];
  expect(found.latitude).toBeCloseTo(center.latitude, 6);
  expect(found.longitude).toBeCloseTo(center.longitude, 6);
  expect(options).toEqual({ duration: 250 });
});

test.each([
  { height: 640, top: 96, bottom: 428 },
  { height: 300, top: 46, bottom: 206 },
])('on a map $height high the padding is $top above and $bottom below', (row) => {
  const camera = new Camera();
  const map = { fitToCoordinates: jest.fn() };
  camera.setSize({ width: 360, height: row.height });
  camera.attach(map as unknown as MapHandle);
  const edgePadding = { top: 96, right: 32, bottom: 428, left: 32 };
  camera.fitToCoordinates([region], { edgePadding, animated: true });
  const { top, bottom } = map.fitToCoordinates.mock.calls[0][1].edgePadding;
  expect({ ...row, top, bottom }).toEqual(row);
});

test('around a single place the map shows what riders can find it by', () => {
  const camera = new Camera();
  const map = { fitToCoordinates: jest.fn() };
  camera.attach(map as unknown as MapHandle);
  const edgePadding = { top: 0, right: 0, bottom: 0, left: 0 };
  camera.fitToCoordinates([{ latitude: 1, longitude: 2 }], { edgePadding, animated: true });
  expect(map.fitToCoordinates.mock.calls[0][0]).toEqual([
    { latitude: 1, longitude: 2 },
    { latitude: 0.999, longitude: 2 },
    { latitude: 1.001, longitude: 2 },
  ]);
});

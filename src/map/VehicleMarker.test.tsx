import { act, render, screen } from '@testing-library/react-native';
import { buildPoint } from '@/domain/geography/buildPoint';
import type { VehicleLocation } from '@/domain/records/Vehicle';
import { mapDouble } from '../../test/mapDouble';
import { VehicleMarker } from './VehicleMarker';

const at = (longitude: number, bearing = 90) => ({ location: buildPoint(longitude, 0), bearing });
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const places = () =>
  mapDouble.told('setCoordinates').map(([place]) => (place as { longitude: number }).longitude);
const arrived = jest.fn();
const show = (vehicle: VehicleLocation) => (
  <VehicleMarker vehicleLocation={vehicle} onVehicleAnimationEnd={arrived} />
);

beforeEach(() => {
  jest.useFakeTimers();
  mapDouble.reset();
  arrived.mockReset();
});
afterEach(() => jest.useRealTimers());

test('the vehicle glides steadily to each new place in five seconds', async () => {
  const { rerender } = render(show(at(0)));
  rerender(show(at(10)));
  await pass(2500);
  expect(places().at(-1)).toBeCloseTo(5, 0);
  expect(places().length).toBeGreaterThan(100);
  expect(arrived).not.toHaveBeenCalled();
  await pass(2600);
  expect(places().at(-1)).toBe(10);
  expect(arrived.mock.calls).toEqual([[at(10)]]);
});

test('an early new place is reached from where the vehicle is, and the same place moves nothing', async () => {
  const { rerender } = render(show(at(0)));
  rerender(show(at(10)));
  await pass(1000);
  rerender(show(at(0)));
  expect(arrived.mock.calls).toEqual([[at(10)]]);
  expect(screen.getByTestId('vehicle-marker').props.coordinate.longitude).toBeCloseTo(2, 0);
  await pass(20);
  expect(places().at(-1)).toBeCloseTo(2, 0);
  await pass(5000);

  mapDouble.reset();
  rerender(show(at(0, 180)));
  await pass(6000);
  expect(places()).toEqual([]);
  expect(arrived).toHaveBeenCalledTimes(2);
  expect(screen.getByTestId('vehicle-marker').props.rotation).toBe(180);
});

test('a vehicle that leaves the screen leaves nothing behind', async () => {
  const { rerender, unmount } = render(show(at(0)));
  rerender(show(at(10)));
  await pass(1000);
  unmount();
  expect(jest.getTimerCount()).toBe(0);
  expect(arrived).not.toHaveBeenCalled();
});

test.each([
  { bearing: 0, shown: true },
  { bearing: undefined, shown: false },
])('a vehicle with the bearing $bearing shows: $shown', ({ bearing, shown }) => {
  render(show({ ...at(0), bearing } as VehicleLocation));
  expect(!!screen.queryByTestId('vehicle-marker')).toBe(shown);
});

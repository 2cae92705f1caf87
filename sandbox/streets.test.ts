/*
 * Checks drives, line encoding and house numbers on the street network, with the geometry helpers
 * as the measure.
 */
import { cities, vancouver } from './cities';
import { distance, encodeLine, follow, lengthOf } from './geometry';
import { streetsOf } from './streets';

const streets = streetsOf(vancouver);

test('a drive follows the streets, round a park', () => {
  const [from, to] = [streets.corner(3, -4), streets.corner(6, -4)];
  const route = streets.route(from, to);
  expect([route[0], route.at(-1)]).toEqual([from, to]);
  // A park takes columns 4 and 5 of row -4, so the drive goes a block of 330 metres aside and
  // back, about 660 more.
  expect(lengthOf(route)).toBeGreaterThan(distance(from, to) + 400);
  for (const spot of route) expect(distance(streets.nearest(spot).position, spot)).toBeLessThan(3);
});

test('a vehicle half way down a line has the other half ahead', () => {
  const route = streets.route(streets.corner(-6, -5), streets.corner(5, 3));
  const { position, ahead } = follow(route, lengthOf(route) / 2);
  expect(ahead[0]).toEqual(position);
  // A precision of -1 accepts a difference below 5.
  expect(lengthOf(ahead)).toBeCloseTo(lengthOf(route) / 2, -1);
});

test('lines are encoded with the latitude first', () => {
  const line = encodeLine([
    [-120.2, 38.5],
    [-120.95, 40.7],
    [-126.453, 43.252],
  ]);
  expect(line).toBe('_p~iF~ps|U_ulLnnqC_mqNvxq`@');
});

test.each(cities)('a house number in $place leads back to its house', (city) => {
  const { street, houseNumber, position } = streetsOf(city).nearest(city.centre);
  const house = streetsOf(city).house(street, houseNumber);
  // A house that isn't found becomes [0, 0], which is far from the city and fails the test.
  expect(distance(house ?? [0, 0], position)).toBeLessThan(30);
});

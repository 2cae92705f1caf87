import type { ServiceEntry } from '@/app/services/ServiceStore';
import { getOfferedRiderTypes, getRiderBound } from './offeredDefaults';

const service = (maxRiders: number | null, ...riderTypes: string[]) =>
  ({ maxRiders, riderTypes }) as ServiceEntry;

test.each([
  ['the roomiest service', [4, 6, 5], 6],
  ['a service without a limit counts as the smallest', [null, 4, null], 4],
  ['no service has a limit', [null, null], Infinity],
  ['the later of two equal ones has none', [0, null], Infinity],
  ['the later of two equal ones takes nobody', [null, 0], 0],
  ['there is no service', [], Infinity],
])('the bound of riders: %s', (_, seats, bound) => {
  expect(getRiderBound(seats.map((maxRiders) => service(maxRiders)))).toBe(bound);
});

test('a saved type that no service offers comes last, and each type once', () => {
  const services = [service(4, 'adult', 'child'), service(4, 'adult', 'senior')];
  const saved = [
    { type: 'student', count: 1 },
    { type: 'child', count: 1 },
  ] as Parameters<typeof getOfferedRiderTypes>[1];
  expect(getOfferedRiderTypes(services, saved)).toEqual(['adult', 'child', 'senior', 'student']);
});

import { BumpingConstraintCalculator } from './BumpingConstraintCalculator';

const P = 100_000;

test.each([
  [-60, P, P],
  [119, P, P],
  [120, P, Infinity],
  [419, P, Infinity],
  [420, P - 70, Infinity],
  [423, P - 71, Infinity],
  [7199, P - 1200, Infinity],
  [7200, -Infinity, Infinity],
])('a pickup in %d seconds may move between %d and %d', (lead, earliest, latest) => {
  expect(BumpingConstraintCalculator.earliestSafeReschedulablePickupTs(P, P - lead)).toBe(earliest);
  expect(BumpingConstraintCalculator.latestSafeReschedulablePickupTs(P, P - lead)).toBe(latest);
});

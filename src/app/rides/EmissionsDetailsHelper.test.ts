import { Distance } from '@/domain/Distance';
import { EmissionsDetailsHelper } from './EmissionsDetailsHelper';

const insights = (baseline: number, own: number, total: number) => ({
  baselineCarbonEmissions: baseline,
  requestCarbonEmissions: own,
  totalCarbonEmissions: total,
});

test.each([
  [insights(1000, 400, 1200), true],
  [insights(1000, 1000, 1200), false],
  [insights(1000, 0, 1200), false],
  [insights(1000, 400, 0), false],
  [undefined, false],
])('%j are worth telling: %s', (given, isValid) => {
  expect(EmissionsDetailsHelper.isEmissionsDataValid(given)).toBe(isValid);
});

test('the savings are told in percent and drawn to scale', () => {
  const given = insights(1000, 400, 1200);
  expect(EmissionsDetailsHelper.getEmissionsSavingPercentage(given)).toBe(60);
  expect(EmissionsDetailsHelper.getRiderGraphHeight(given)).toBe(60);
});

test.each([
  [12_345, 'km', 1, 12.3],
  [12_350, 'km', 1, 12.4],
  [1005, 'km', 2, 1.01],
  [1609.344, 'mi', 2, 1],
] as const)('%d m are, in %s to %d places, %d', (metres, unit, precision, expected) => {
  expect(Distance.buildFromMeters(metres).toRoundedDistance(unit, precision)).toBe(expected);
});

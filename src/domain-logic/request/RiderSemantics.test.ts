import type { RiderType } from '@/domain/enumerations/RiderType';
import type { Count } from '@/domain/records/Count';
import { RiderSemantics } from './RiderSemantics';

test.each<[readonly Count<RiderType>[], number, RiderType[]]>([
  [
    [
      { type: 'adult', count: 2 },
      { type: 'senior', count: 0 },
      { type: 'child', count: 1 },
    ],
    3,
    ['adult', 'adult', 'child'],
  ],
  [[], 0, []],
  [RiderSemantics.DEFAULT_RIDERS, 1, ['adult']],
])('%j are %d riders', (riders, count, types) => {
  expect(RiderSemantics.getNumRiders(riders)).toBe(count);
  expect(RiderSemantics.enumerateRiders(riders)).toEqual(types);
});

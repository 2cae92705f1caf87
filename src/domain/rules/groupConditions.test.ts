import {
  type GroupCondition,
  isFreeTextGroupCondition,
  isTemperatureGroupCondition,
  isTimeOfDayGroupCondition,
  isTimeOfYearGroupCondition,
} from './groupConditions';

const conditions: [GroupCondition, boolean][] = [
  [{ type: 'temperature', config: { above: 30, below: null } }, true],
  [{ type: 'temperature', config: { above: null, below: null } }, false],
  [{ type: 'temperature', config: { above: 30 } }, false],
  [{ type: 'temperature', config: { after: 3600, before: 7200 } }, false],
  [{ type: 'temperature' }, false],
  [{ type: 'timeOfDay', config: { after: null, before: 0 } }, true],
  [{ type: 'timeOfDay', config: { after: '08:00', before: null } }, false],
  [{ type: 'timeOfYear', config: { start: '11-01', end: '03-31' } }, true],
  [{ type: 'timeOfYear', config: { start: '11-01', end: null } }, false],
  [{ type: 'freeText', config: { text: '' } }, true],
  [{ type: 'freeText', config: { text: 5 } }, false],
];

test.each(conditions)('%j holds what its kind needs: %s', (condition, expected) => {
  const held = [
    isTemperatureGroupCondition(condition) && 'temperature',
    isTimeOfDayGroupCondition(condition) && 'timeOfDay',
    isTimeOfYearGroupCondition(condition) && 'timeOfYear',
    isFreeTextGroupCondition(condition) && 'freeText',
  ];
  expect(held.filter(Boolean)).toEqual(expected ? [condition.type] : []);
});

import { GroupConditionType } from '@/domain/enumerations/GroupConditionType';
import { hasKeys } from './hasKeys';

/** A condition under which a rider group applies. The shape of `config` depends on the kind. */
export type GroupCondition = { type: GroupConditionType; config?: unknown };

type Configured<Kind, Config> = { type: Kind; config: Config };
type TemperatureGroupCondition = Configured<
  typeof GroupConditionType.Temperature,
  { above: number | null; below: number | null }
>;
type TimeOfDayGroupCondition = Configured<
  typeof GroupConditionType.TimeOfDay,
  { after: number | null; before: number | null }
>;
type TimeOfYearGroupCondition = Configured<
  typeof GroupConditionType.TimeOfYear,
  { start: unknown; end: unknown }
>;
type FreeTextGroupCondition = Configured<typeof GroupConditionType.FreeText, { text: string }>;

export function isTemperatureGroupCondition(
  condition: GroupCondition,
): condition is TemperatureGroupCondition {
  const { type, config } = condition;
  return (
    type === GroupConditionType.Temperature &&
    hasKeys(config, 'above', 'below') &&
    (typeof config.above === 'number' || typeof config.below === 'number')
  );
}

export function isTimeOfDayGroupCondition(
  condition: GroupCondition,
): condition is TimeOfDayGroupCondition {
  const { type, config } = condition;
  return (
    type === GroupConditionType.TimeOfDay &&
    hasKeys(config, 'after', 'before') &&
    (typeof config.after === 'number' || typeof config.before === 'number')
  );
}

export function isTimeOfYearGroupCondition(
  condition: GroupCondition,
): condition is TimeOfYearGroupCondition {
  const { type, config } = condition;
  return (
    type === GroupConditionType.TimeOfYear &&
    hasKeys(config, 'start', 'end') &&
    config.start !== null &&
    config.end !== null
  );
}

export function isFreeTextGroupCondition(
  condition: GroupCondition,
): condition is FreeTextGroupCondition {
  const { type, config } = condition;
  return (
    type === GroupConditionType.FreeText &&
    hasKeys(config, 'text') &&
    typeof config.text === 'string'
  );
}

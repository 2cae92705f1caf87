/*
 * Makes named switches that change how a world behaves. The result is a function that gives the
 * current settings, or undefined while the switch is off, and it also carries the members of
 * `Scenario`. Settings pass through the given shape before they are stored, and they are kept per
 * world, so a new world starts with the switch off.
 */
import { object, type Check, type Checked } from './checks';
import { Failure } from './Failure';
import { perWorld } from './perWorld';
import type { World } from './World';

export type Scenario = {
  scenarioName: string;
  turnOn(world: World, settings: unknown): void;
  turnOff(world: World): void;
  /** Its settings while it is on. */
  settings(world: World): object | undefined;
};

/**
 * `const delayed = defineScenario('delayed', { seconds: withDefault(whole, 600) })`, then
 * `delayed(world)?.seconds` wherever it matters. `since` tells when it was turned on.
 */
export function defineScenario<S extends Record<string, Check<unknown>>>(
  scenarioName: string,
  shape: S,
  effects: { onTurnOn?: (world: World, settings: Checked<S>) => void } = {},
): ((world: World) => (Checked<S> & { since: number }) | undefined) & Scenario {
  const active = perWorld((): { settings?: Checked<S> & { since: number } } => ({}));
  const settings = (world: World) => active(world).settings;

  return Object.assign((world: World) => settings(world), {
    scenarioName,
    settings,
    turnOn(world: World, given: unknown) {
      const checked = object(shape)(given ?? {}, scenarioName);
      // `object` keeps members it doesn't know, so a misspelt setting would otherwise pass
      // unnoticed. This throws before the current settings are replaced.
      const unknown = Object.keys(checked).find((key) => !(key in shape));
      if (unknown) {
        throw new Failure('ValidationError', `The scenario ${scenarioName} has no ${unknown}.`);
      }
      // Stored before the effect runs, so that the effect finds the scenario on. Turning it on
      // again replaces the settings and restarts `since`.
      active(world).settings = { ...checked, since: world.clock.now };
      effects.onTurnOn?.(world, checked);
    },
    turnOff(world: World) {
      delete active(world).settings;
    },
  });
}

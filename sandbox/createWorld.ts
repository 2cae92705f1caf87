import { families } from './families';
import { networkScenarios } from './frame/network';
import type { Size } from './frame/route';
import { World, type Origins } from './frame/World';
import type { SandboxOptions } from './options';

export const scenarios = [
  ...networkScenarios,
  ...families.flatMap((family) => family.scenarios ?? []),
];

/** The records of the start, with the scenarios that the start options name. */
export function createWorld(
  options: SandboxOptions,
  origins: Origins,
  size: Size,
  startOver: (size: Size) => void,
): World {
  const world = new World(options, origins, startOver);
  for (const family of families) family.seed?.(world, size);
  world.isSeeding = false;
  for (const name of options.scenarios ?? []) {
    const scenario = scenarios.find((each) => each.scenarioName === name);
    if (!scenario) {
      const known = scenarios.map((each) => each.scenarioName).join(', ');
      throw new Error(`There is no scenario "${name}". These are known: ${known}.`);
    }
    scenario.turnOn(world, {});
  }
  return world;
}

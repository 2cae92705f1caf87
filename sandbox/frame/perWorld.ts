import type { World } from './World';

/** State of a family that begins anew with each world, that is at the start and at each reset. */
export function perWorld<T extends object>(create: (world: World) => T): (world: World) => T {
  const known = new WeakMap<World, T>();
  return (world) => {
    const state = known.get(world) ?? create(world);
    known.set(world, state);
    return state;
  };
}

import { number, withDefault } from './frame/checks';
import { defineScenario } from './frame/scenario';
import type { World } from './frame/World';
import type { City } from './cities';

/** Every price rises. Offers made before keep theirs, and can no longer be bought. */
export const priceChange = defineScenario('priceChange', { percent: withDefault(number, 20) });

/** Minor units that are worth about as much as a Canadian cent. */
const worth: Record<City['currency'], number> = { cad: 1, nok: 10, jpy: 1 };

/** An amount in the city's currency, given in Canadian cents. */
export const amountIn = (city: City, cents: number): number =>
  Math.round(cents * worth[city.currency]);

/** What something costs now. */
export const priceIn = (world: World, amount: number): number =>
  Math.round(amount * (1 + (priceChange(world)?.percent ?? 0) / 100));

import { BadArgumentsError } from '@/domain/errors/BadArgumentsError';
import { MetadataError } from '@/domain/errors/MetadataError';
import { Random, RandomClass, type Seed } from '@/domain-logic/random/Random';

/** Draws items as often as their weights tell. */
export class WeightedDistributionSampler<T extends { weight?: number | null }> {
  static readonly DEFAULT_WEIGHT = 1;

  readonly items: readonly T[];
  /** For each item the sum of the weights up to its own. */
  readonly cumulativeWeights: readonly number[];
  readonly sumOfWeights: number;
  readonly random: RandomClass;

  constructor(items: readonly T[], seed?: Seed | null) {
    let sum = 0;
    this.items = items;
    this.cumulativeWeights = items.map((item) => (sum += getWeight(item)));
    this.sumOfWeights = sum;
    if (sum === 0) throw new BadArgumentsError('Sum of weights must be greater than zero');
    this.random = seed ? new RandomClass(seed) : Random;
  }

  sample(): Omit<T, 'weight'> {
    const randomValue = this.random.floatBetween(0, this.sumOfWeights);
    const drawn = this.items[this.cumulativeWeights.findIndex((weight) => weight >= randomValue)];
    if (!drawn) {
      throw new MetadataError('Unexpected: sampled a random value greater than sum of weights', {
        randomValue,
        sumOfWeights: this.sumOfWeights,
      });
    }
    const { weight, ...item } = drawn;
    return item;
  }
}

const getWeight = (item: { weight?: number | null }): number => {
  const weight = item.weight ?? WeightedDistributionSampler.DEFAULT_WEIGHT;
  if (weight < 0) throw new BadArgumentsError('Negative weights are not allowed', { item });
  if (Number.isNaN(weight)) throw new BadArgumentsError('Weight must be a number', { item });
  return weight;
};

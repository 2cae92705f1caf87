import { BadArgumentsError } from '@/domain/errors/BadArgumentsError';
import { createGenerator, type Generator } from './createGenerator';

export type Seed = string | number;

/** Random values that come again with the same seed. Not for secrets. */
export class RandomClass {
  random!: Generator;
  /** For texts and subsets, which so leave the sequence of the numbers alone. */
  chance!: Generator;

  constructor(seed: Seed = DEFAULT_SEED) {
    this.setSeed(seed);
  }

  /** Begins both sequences anew. */
  setSeed(seed: Seed): void {
    this.random = createGenerator(`${seed}`);
    this.chance = createGenerator(`${seed}/chance`);
  }

  static assertMinLessThanMax(min: number, max: number): void {
    if (max < min) {
      throw new BadArgumentsError(`Min (${min}) should not be greater than max (${max})`);
    }
  }

  /** Below `max`, unless the bounds are equal. */
  floatBetween(min: number, max: number): number {
    RandomClass.assertMinLessThanMax(min, max);
    const value = min + this.random() * (max - min);
    // Rounding may reach the upper bound.
    return value < max ? value : min;
  }

  /** Both bounds belong to it. */
  intBetween(min: number, max: number): number {
    RandomClass.assertMinLessThanMax(min, max);
    const least = Math.ceil(min);
    return least + Math.floor(this.random() * (Math.floor(max) - least + 1));
  }

  bool(probability: number): boolean {
    if (probability > 1 || probability < 0) {
      throw new BadArgumentsError(`Value provided (${probability}) is not a valid probability`);
    }
    return this.random() < probability;
  }

  string(length: number): string {
    return Array.from({ length }, () => CHARACTERS[drawPosition(this.chance, CHARACTERS)]).join('');
  }

  color(): string {
    return this.chooseValue(COLORS);
  }

  chooseValue<T>(array: readonly T[]): T {
    if (array.length === 0) throw new BadArgumentsError('Cannot choose value from empty array');
    return array[this.intBetween(0, array.length - 1)] as T;
  }

  /** Elements of different positions; none for a quantity below 1. */
  pick<T>(array: readonly T[], quantity: number): T[] {
    if (quantity > array.length) {
      throw new BadArgumentsError('Quantity must be less than array length', { array, quantity });
    }
    const left = [...array];
    return Array.from(
      { length: quantity },
      () => left.splice(drawPosition(this.chance, left), 1)[0] as T,
    );
  }

  /** In place. No element stays where it was. */
  shuffle<T>(array: T[]): T[] {
    for (let at = array.length - 1; at > 0; at -= 1) {
      const other = Math.floor(this.floatBetween(0, 1) * at);
      [array[at], array[other]] = [array[other] as T, array[at] as T];
    }
    return array;
  }
}

const DEFAULT_SEED = '123456789';
const CHARACTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';
const COLORS = [
  'Black',
  'Silver',
  'Gray',
  'White',
  'Maroon',
  'Red',
  'Purple',
  'Fuchsia',
  'Green',
  'Lime',
  'Olive',
  'Yellow',
  'Navy',
  'Blue',
  'Teal',
  'Aqua',
];

const drawPosition = (draw: Generator, { length }: ArrayLike<unknown>): number =>
  Math.floor(draw() * length);

/** For whoever brings no seed. Each draw moves it on for everybody. */
export const Random = new RandomClass();

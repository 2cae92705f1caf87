import { RiderType } from '@/domain/enumerations/RiderType';
import type { Count } from '@/domain/records/Count';

export class RiderSemantics {
  static readonly DEFAULT_RIDER_TYPE = RiderType.Adult;
  static readonly DEFAULT_NUM_RIDERS = 1;
  static readonly DEFAULT_RIDERS: readonly Readonly<Count<RiderType>>[] = [
    { type: RiderSemantics.DEFAULT_RIDER_TYPE, count: RiderSemantics.DEFAULT_NUM_RIDERS },
  ];

  static getNumRiders(riders: readonly Count<RiderType>[]): number {
    return riders.reduce((sum, { count }) => sum + count, 0);
  }

  /** One type for each rider. */
  static enumerateRiders(riders: readonly Count<RiderType>[]): RiderType[] {
    return riders.flatMap(({ type, count }) => Array.from({ length: count }, () => type));
  }
}

import type { RiderType } from '@/domain/enumerations/RiderType';
import type { Count } from '@/domain/records/Count';

export const getNumRidersFromRiders = (riders: readonly Count<RiderType>[]): number =>
  riders.reduce((sum, { count }) => sum + count, 0);

import { RiderType } from '@/domain/enumerations/RiderType';
import type { Count } from '@/domain/records/Count';

type Riders = Count<RiderType>[];

/**
 * The first list that names anybody. The platform may leave out an empty one, and who names nobody books
 * for one adult.
 */
export const whoRides = (...lists: (Riders | null | undefined)[]): Riders =>
  lists.find((riders) => riders?.length) ?? [{ type: RiderType.Adult, count: 1 }];

import type { Request } from '@/domain/records/Request';

/** The time by which riders know a ride: its pickup, else the one they asked for. */
export const getRideTs = ({ scheduledPickupTs, requestedPickupTs }: Request): number =>
  scheduledPickupTs || requestedPickupTs;

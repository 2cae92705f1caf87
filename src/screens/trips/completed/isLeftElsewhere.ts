import type { Request } from '@/domain/records/Request';

/** Whether the vehicle has let the rider out at another place than the destination. */
export const isLeftElsewhere = ({
  scheduledDropoffAddress,
  requestedDropoffAddress,
}: Request): boolean =>
  !!scheduledDropoffAddress && scheduledDropoffAddress !== requestedDropoffAddress;

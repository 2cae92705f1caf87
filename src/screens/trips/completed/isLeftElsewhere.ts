import type { Request } from '@/domain/records/Request';
import { MapMarkerHelper } from '@/map/MapMarkerHelper';

/**
 * Whether the vehicle has let the rider out at another place than the destination. A stop at its door
 * has an address of its own, and leaves nothing to walk.
 */
export const isLeftElsewhere = (request: Request): boolean =>
  !!request.scheduledDropoffAddress &&
  request.scheduledDropoffAddress !== request.requestedDropoffAddress &&
  MapMarkerHelper.showEndLocation(request);

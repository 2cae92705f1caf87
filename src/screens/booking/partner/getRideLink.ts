import type { EstimateInput } from '@/app/booking/EstimateInput';
import { LyftConstants } from '@/app/configuration/LyftConstants';
import type { Point } from '@/domain/records/Geometry';

/** Where the partner takes over with this trip. */
export const getRideLink = ({
  requestedPickupLocation,
  requestedDropoffLocation,
}: EstimateInput): string =>
  [
    `${LyftConstants.LYFT_HOST}/ride?id=lyft`,
    ...getPlace('pickup', requestedPickupLocation),
    ...getPlace('destination', requestedDropoffLocation),
    `partner=${encodeURIComponent(LyftConstants.LYFT_CLIENT_ID)}`,
  ].join('&');

/** The partner wants the brackets as they are. */
function getPlace(end: string, point: Point | null | undefined): string[] {
  if (!point) return [];
  const [longitude, latitude] = point.coordinates;
  return [`${end}[latitude]=${latitude}`, `${end}[longitude]=${longitude}`];
}

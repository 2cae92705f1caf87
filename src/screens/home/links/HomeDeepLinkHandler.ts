import type { EstimateInput } from '@/app/booking/EstimateInput';
import { getUsualNeeds } from '@/app/booking/getUsualNeeds';
import { ParseEstimateHelper } from '@/app/booking/ParseEstimateHelper';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { RiderType } from '@/domain/enumerations/RiderType';
import { buildPoint } from '@/domain/geography/buildPoint';

type Query = Record<string, string>;

export interface EstimateLink {
  estimateInput: EstimateInput | null;
  /** The service to choose at once. */
  serviceId?: string;
}

/** Turns a link that asks for a trip into the input of a booking. */
export class HomeDeepLinkHandlerClass {
  async handleEstimateLink(query: Query): Promise<EstimateLink | undefined> {
    if (!this.areRequiredEstimateParamsValid(query)) return undefined;

    const pointOf = (end: 'Pickup' | 'Dropoff') =>
      buildPoint(
        Number(query[`requested${end}Longitude`]),
        Number(query[`requested${end}Latitude`]),
      );
    const trip = await ParseEstimateHelper.parseEstimate({
      requestedPickupLocation: pointOf('Pickup'),
      requestedDropoffLocation: pointOf('Dropoff'),
      requestedPickupAddress: null,
      requestedDropoffAddress: null,
    });

    const requestedPickupTs = readNumber(query.requestedPickupTs);
    const requestedDropoffTs =
      requestedPickupTs === null ? readNumber(query.requestedDropoffTs) : null;
    const count = readNumber(query.numRiders);
    const { rider } = AuthenticatorHelper;
    // What the rider always needs, a link doesn't name.
    const needs = rider && getUsualNeeds(rider);
    const usualRiders = needs?.riders?.length ? needs.riders : adults(1);
    return {
      estimateInput: trip && {
        ...trip,
        ...needs,
        requestedPickupTs,
        requestedDropoffTs,
        riders: count === null ? usualRiders : adults(count),
      },
      serviceId: query.serviceId,
    };
  }

  areRequiredEstimateParamsValid(query: Query): boolean {
    return this.areCoordinatesFinite(query);
  }

  areCoordinatesFinite(query: Query): boolean {
    return COORDINATES.every((name) => readNumber(query[name]) !== null);
  }
}

const adults = (count: number) => [{ type: RiderType.Adult, count }];

export const HomeDeepLinkHandler = new HomeDeepLinkHandlerClass();

const COORDINATES = [
  'requestedPickupLatitude',
  'requestedPickupLongitude',
  'requestedDropoffLatitude',
  'requestedDropoffLongitude',
];

/** Null for anything but a finite number in decimal notation, and for an empty text. */
function readNumber(text = ''): number | null {
  const number = DECIMAL.test(text.trim()) ? Number(text) : NaN;
  return Number.isFinite(number) ? number : null;
}
const DECIMAL = /^[+-]?(\d+\.?\d*|\.\d+)$/;

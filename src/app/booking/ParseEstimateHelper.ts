import { handleSilently } from '@/app/errors/handleSilently';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { fetchPlaceDetails } from '@/app/requests/places';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { buildPoint } from '@/domain/geography/buildPoint';
import type { Point } from '@/domain/records/Geometry';
import type { EstimateInput } from './EstimateInput';
import { fetchAddress } from './fetchAddress';

interface Place {
  location?: Point | null;
  address?: string | null;
}

/** Completes the input of a booking from what is known of its two places. */
export class ParseEstimateHelper {
  /** Null when one of the places can't be found or an answer doesn't come. */
  static async parseEstimate(
    input: EstimateInput,
    requestedPickupTs: number | null = null,
    requestedDropoffTs: number | null = null,
  ): Promise<EstimateInput | null> {
    try {
      const cardIsRead = readDefaultCard();
      const pickup = await completePlace(
        { location: input.requestedPickupLocation, address: input.requestedPickupAddress },
        input.pickupPlaceId,
      );
      const dropoff = await completePlace(
        { location: input.requestedDropoffLocation, address: input.requestedDropoffAddress },
        input.dropoffPlaceId,
      );
      if (!pickup.location || !dropoff.location) return null;

      const requestedPickupAddress = pickup.address || (await fetchAddress(pickup.location));
      const requestedDropoffAddress = dropoff.address || (await fetchAddress(dropoff.location));
      await cardIsRead;
      return {
        requestedPickupTs,
        requestedDropoffTs,
        requestedPickupLocation: pickup.location,
        requestedPickupAddress,
        requestedPickupLocationName: input.requestedPickupLocationName,
        pickupNotes: input.pickupNotes,
        requestedDropoffLocation: dropoff.location,
        requestedDropoffAddress,
        requestedDropoffLocationName: input.requestedDropoffLocationName,
        dropoffNotes: input.dropoffNotes,
        ...getDefaultPayment(),
        ...NOTHING_SCHEDULED,
      };
    } catch (error) {
      handleSilently(error);
      return null;
    }
  }

  static getCompleteAddress(name?: string | null, address?: string | null): string {
    if (!name || !address) return name || address || '';
    return address.includes(name) ? address : `${name} - ${address}`;
  }

  static async fetchPlaceDetails(
    placeId: string | undefined,
  ): Promise<{ location: Point | null; address: string }> {
    if (!placeId) throw new Error('Undefined place ID. Unable to fetch place details.');

    const { name, address, location } = await fetchPlaceDetails({ placeId });
    return {
      // The places calls tell latitude first, the reverse of GeoJSON.
      location: location ? buildPoint(location[1], location[0]) : null,
      address: ParseEstimateHelper.getCompleteAddress(name, address),
    };
  }
}

const completePlace = async (place: Place, placeId: string | undefined): Promise<Place> =>
  place.location ? place : ParseEstimateHelper.fetchPlaceDetails(placeId);

/**
 * A rider who goes ahead right after the start, or by a link, would pay in the vehicle otherwise: their
 * cards come late in the first refresh. Never fails.
 */
async function readDefaultCard(): Promise<void> {
  if (!isDefaultCardUnread()) return;
  const cards = await PaymentMethodStore.fetchPaymentMethods();
  // The refresh may have asked for them meanwhile. This answer was dropped then.
  if (cards && isDefaultCardUnread()) await PaymentMethodStore.fetchPaymentMethods();
}

const isDefaultCardUnread = (): boolean =>
  !!AuthenticatorHelper.rider?.defaultPaymentMethodId &&
  !PaymentMethodStore.defaultPaymentMethod &&
  !PaymentMethodStore.areKnown;

/** The rider's own default, else the organisation's. */
function getDefaultPayment() {
  const method = PaymentMethodStore.defaultPaymentMethod;
  const type = method ? null : PaymentMethodTypeStore.defaultPaymentMethodType;
  const noMethod = isDefaultCardUnread() ? undefined : null;
  return { paymentMethodId: method?.id ?? noMethod, paymentMethodTypeId: type?.id ?? null };
}

/** What a booking lacks as long as no service has planned it. */
export const NOTHING_SCHEDULED = {
  scheduledPickupLocation: null,
  scheduledDropoffLocation: null,
  pickupWalkingDuration: null,
  dropoffWalkingDuration: null,
  pickupWalkingPolyline: null,
  dropoffWalkingPolyline: null,
};

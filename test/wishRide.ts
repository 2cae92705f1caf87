import { estimateServices, getBookingOptions } from '@/app/requests/estimates';
import type { Estimate } from '@/domain/records/Estimate';
import type { RequestBody } from '@/domain/records/RequestBody';

interface Wish {
  /** Without it the rider leaves now. */
  pickupTs?: number;
  dropoffLongitude?: number;
}

/** A ride as the stand-in offers it, at an estimate of its own, and what books it. */
export async function wishRide({ pickupTs, dropoffLongitude = -123.08 }: Wish = {}) {
  const trip = {
    requestedPickupAddress: 'Here',
    requestedPickupLatitude: 49.273,
    requestedPickupLongitude: -123.103,
    requestedDropoffAddress: 'There',
    requestedDropoffLatitude: 49.281,
    requestedDropoffLongitude: dropoffLongitude,
    'riders[]': JSON.stringify({ type: 'adult', count: 1 }),
  };
  const { services } = await estimateServices(trip);
  const { bookingOptions } = await getBookingOptions({
    ...trip,
    serviceId: services[0]?.serviceId,
    ...(pickupTs && { requestedPickupTs: pickupTs }),
  });
  const wanted = bookingOptions.find(({ timeWindow }) => timeWindow.isDesiredWindow);
  const estimate = wanted?.payload as Estimate;
  const body = {
    estimateId: estimate.id,
    riders: estimate.riders,
    accessibilityFeatures: estimate.accessibilityFeatures,
    requestedPickupLocation: estimate.requestedPickupLocation,
    requestedDropoffLocation: estimate.requestedDropoffLocation,
    paymentMethodId: null,
    metadata: {},
  } as unknown as RequestBody;
  return { estimate, body };
}

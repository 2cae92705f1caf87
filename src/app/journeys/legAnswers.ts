import { LegMode } from '@/domain/enumerations/LegMode';
import type { Journey, OnDemandLeg } from '@/domain/records/Journey';

/** What the rider answered to the organisation's questions about a ride, by the questions' keys. */
export type RequestAnswers = Record<string, unknown> | null;

/** Writes the answers into each ride, over older ones. */
export const answerForRides = (journey: Journey, answers: RequestAnswers): Journey => ({
  ...journey,
  legs: journey.legs.map((leg) =>
    leg.mode === LegMode.OnDemand ? { ...leg, ...getLegAnswers(answers) } : leg,
  ),
});

/**
 * The organisation chooses the keys. One that is called as a field of the leg itself, such as "mode",
 * would change the ride.
 */
export const getLegAnswers = (answers: RequestAnswers): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(answers ?? {}).filter(([key]) => !Object.hasOwn(LEG_FIELDS, key)),
  );

const LEG_FIELDS: Record<keyof OnDemandLeg, true> = {
  id: true,
  mode: true,
  estimateId: true,
  lockedToDutyId: true,
  intentType: true,
  conditionalEligibility: true,
  serviceId: true,
  serviceName: true,
  serviceBrand: true,
  serviceType: true,
  serviceDescription: true,
  riderId: true,
  riders: true,
  numRiders: true,
  accessibilityFeatures: true,
  notes: true,
  pickupNotes: true,
  dropoffNotes: true,
  paymentMethodId: true,
  paymentMethodTypeId: true,
  fare: true,
  fareRedemptions: true,
  priceAmount: true,
  priceTax: true,
  priceCurrency: true,
  requestedPickupTs: true,
  requestedPickupAddress: true,
  requestedPickupLocation: true,
  requestedDropoffTs: true,
  requestedDropoffAddress: true,
  requestedDropoffLocation: true,
  requestedFlexibility: true,
  originalRequestedTs: true,
  scheduledPickupTs: true,
  scheduledPickupAddress: true,
  scheduledPickupLocation: true,
  scheduledPickupRadius: true,
  scheduledPickupStopId: true,
  scheduledDropoffAddress: true,
  scheduledDropoffLocation: true,
  scheduledDropoffRadius: true,
  scheduledDropoffStopId: true,
  estimatedPickupTime: true,
  estimatedDropoffTime: true,
  pickupWalkingDuration: true,
  pickupWalkingPolyline: true,
  dropoffWalkingDuration: true,
  dropoffWalkingPolyline: true,
  travelDistance: true,
  travelDuration: true,
  travelDurationFlexibility: true,
  status: true,
  vehicleId: true,
  pickupEta: true,
  dropoffEta: true,
};

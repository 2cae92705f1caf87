import type { RequestCancellationReason } from '@/domain/enumerations/RequestCancellationReason';
import type { RequestCancelledBy } from '@/domain/enumerations/RequestCancelledBy';
import type { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { ServiceBrand } from './Service';
import type { TripFields } from './TripFields';

export type Request = TripFields & {
  id: string;
  status: RequestStatus;
  riderId: string;
  serviceId: string;
  serviceBrand: ServiceBrand;
  /** Always present: it tells a request from a journey in mixed lists. */
  estimateId: string | null;
  requestedPickupTs: number;
  requestedDropoffTs: number | null;
  scheduledPickupTs: number | null;
  /** End of the search for a vehicle. */
  matchCutoffTs: number | null;
  pickupEta: number | null;
  dropoffEta: number | null;
  dropoffEtaLatest: number | null;
  vehicleId: string | null;
  driver: RequestDriver | null;
  isExternallyDispatched: boolean;
  /** Page of the ride at an outside provider, who is told by its domain. */
  externalUrl: string | null;
  fleet?: { type?: string; supportUrl?: string | null };
  showPickupDropoffWindows: boolean;
  travelDistance: number;
  numRiders: number;
  paymentMethodId: string | null;
  paymentMethodTypeId: string | null;
  chargeId: string | null;
  notes: string | null;
  pickupNotes: string | null;
  dropoffNotes: string | null;
  /** Answers to the request's custom fields, by their keys. */
  metadata: Record<string, unknown>;
  /** From the drop-off until the rider has reviewed the ride. */
  shouldRiderReview: boolean;
  cancellationDetails: CancellationDetails | null;
};

export type RequestDriver = {
  id: string;
  firstName: string;
  lastName: string;
  photoUrl: string | null;
};

export type CancellationDetails = {
  cancelledBy: RequestCancelledBy;
  reason: RequestCancellationReason;
  notes: string;
  cancelledTs: number;
};

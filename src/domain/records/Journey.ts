import type { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import type { CreatedInterface } from '@/domain/enumerations/CreatedInterface';
import type { LegMode } from '@/domain/enumerations/LegMode';
import type { RequestIntentType } from '@/domain/enumerations/RequestIntentType';
import type { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { RiderType } from '@/domain/enumerations/RiderType';
import type { ServiceType } from '@/domain/enumerations/ServiceType';
import type { ConditionalEligibility } from './BookingOptions';
import type { Count } from './Count';
import type { Estimate } from './Estimate';
import type { Point } from './Geometry';
import type { JourneyBounds, JourneyEnds, JourneyOptionLeg } from './JourneyOption';
import type { ServiceBrand } from './Service';

/** A booked journey. Unlike a request it never has an `estimateId`. */
export type Journey = JourneyBounds &
  Required<JourneyEnds> & {
    /** Chosen by the device when it is sent; the answer has the platform's. */
    id: string;
    riderId: string;
    createdInterface: CreatedInterface;
    intentType: RequestIntentType;
    requestedTs: number;
    initialScheduledStartTs: number;
    initialScheduledMinStartTs: number;
    initialScheduledMaxStartTs: number;
    initialScheduledEndTs: number;
    initialScheduledMinEndTs: number;
    initialScheduledMaxEndTs: number;
    riders: Count<RiderType>[];
    accessibilityFeatures: Count<AccessibilityFeature>[];
    legs: JourneyLeg[];
    /** The requests of the on-demand legs. The platform sets this and the next member. */
    requestIds?: string[];
    cancelledTs?: number | null;
  };

export type JourneyLeg = WalkLeg | TransitLeg | OnDemandLeg;

export type WalkLeg = {
  mode: typeof LegMode.Walk;
  /** In whole minutes, unlike all other durations. */
  duration: number;
  polyline: string;
  travelDistanceM: number;
};

export type TransitLeg = Pick<
  JourneyOptionLeg,
  | 'startTs'
  | 'endTs'
  | 'steps'
  | 'interlineWithPreviousLeg'
  | 'routeShortName'
  | 'routeLongName'
  | 'routeColor'
  | 'routeTextColor'
> & {
  mode: typeof LegMode.Bus | typeof LegMode.Train | typeof LegMode.Tram;
  polyline: string;
  pickupAddress: string;
  dropoffAddress: string;
  /** At 0, 0 when the planner names none. */
  pickupLocation: Point;
  dropoffLocation: Point;
  startMinTs: number;
  startMaxTs: number;
  endMinTs: number;
  endMaxTs: number;
  initialStartTs: number;
  initialStartMinTs: number;
  initialStartMaxTs: number;
  initialEndTs: number;
  initialEndMinTs: number;
  initialEndMaxTs: number;
  /** The platform fills in this and the next departures once the journey is booked. */
  headsign?: string;
  nextDepartures: { ts: number }[];
};

/** The answers to the request's custom fields stand on the leg itself, under their keys. */
export type OnDemandLeg = Estimate & {
  mode: typeof LegMode.OnDemand;
  /** Equal to the `estimateId` of the leg's request. */
  estimateId: string;
  /** The name comes once the journey is booked. */
  serviceBrand: Pick<ServiceBrand, 'photoUrl'> & Partial<ServiceBrand>;
  serviceType: ServiceType;
  serviceDescription?: string;
  conditionalEligibility: ConditionalEligibility;
  riderId: string;
  numRiders: number;
  paymentMethodId: string | null;
  paymentMethodTypeId: string | null;
  priceAmount: number;
  priceTax: number;
  priceCurrency: string;
  notes: string | null;
  pickupNotes: string | null;
  dropoffNotes: string | null;
  requestedPickupTs: number;
  requestedDropoffTs: number;
  requestedFlexibility: number;
  scheduledPickupTs: number;
  scheduledDropoffRadius: number | null;
  originalRequestedTs: number;
  travelDistance: number;
  travelDuration: number;
  travelDurationFlexibility: number;
  /** The platform sets this and the next three members once the journey is booked. */
  status?: RequestStatus;
  vehicleId?: string | null;
  pickupEta?: number;
  dropoffEta?: number;
};

/*
 * Converts one journey option into a journey, leg by leg. Walks and fixed routes are mapped
 * directly from the option, while each on-demand leg first asks for an estimate of its own trip,
 * to learn whether its service takes the ride. One such leg that can't be had makes the whole
 * result null, whereas an error that is no refusal rejects the promise. Nothing is kept between
 * calls: all comes from the option, the rider's input, the answers and the signed-in rider.
 */
import { parseAccessibilityFeatureMapToArray } from '@/app/booking/accessibilityFeatureCounts';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import { getEstimateQuery } from '@/app/booking/getEstimateQuery';
import { getNumRidersFromRiders } from '@/app/booking/getNumRidersFromRiders';
import { whoRides } from '@/app/booking/whoRides';
import { isRefusal } from '@/app/errors/isRefusal';
import { estimateServices } from '@/app/requests/estimates';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { randomUuid } from '@/device/randomUuid';
import { Currency } from '@/domain/enumerations/Currency';
import { JourneyOptionLegMode } from '@/domain/enumerations/JourneyOptionLegMode';
import { LegMode } from '@/domain/enumerations/LegMode';
import { RequestIntentType } from '@/domain/enumerations/RequestIntentType';
import { ServiceType } from '@/domain/enumerations/ServiceType';
import { buildPoint } from '@/domain/geography/buildPoint';
import { MINUTE } from '@/domain/time/units';
import type { EstimateService } from '@/domain/records/EstimateService';
import type {
  Journey,
  JourneyLeg,
  OnDemandLeg,
  TransitLeg,
  WalkLeg,
} from '@/domain/records/Journey';
import type { JourneyOption, JourneyOptionLeg } from '@/domain/records/JourneyOption';
import { getLegAnswers, type RequestAnswers } from './legAnswers';

/** Turns what the planner offers into journeys that can be shown and booked. */
export class JourneyEstimateBuilder {
  /** Null when one of its rides can't be booked. Fails when the platform doesn't tell. */
  static async build(
    option: JourneyOption,
    input: EstimateInput,
    answers: RequestAnswers,
  ): Promise<Journey | null> {
    // Legs come first because they alone can rule the journey out; the rest only rearranges values
    // already at hand.
    const legs = await JourneyEstimateBuilder.buildLegs(option.legs, input, answers);
    if (!legs) return null;

    const { scheduledStartTs, scheduledEndTs, riders } = option;
    // A missing bound falls back to the scheduled time, so the window is closed on that side. With
    // a start of 1000, no minimum and a maximum of 1300, it runs from 1000 to 1300.
    const scheduledMinStartTs = option.scheduledMinStartTs ?? scheduledStartTs;
    const scheduledMaxStartTs = option.scheduledMaxStartTs ?? scheduledStartTs;
    const scheduledMinEndTs = option.scheduledMinEndTs ?? scheduledEndTs;
    const scheduledMaxEndTs = option.scheduledMaxEndTs ?? scheduledEndTs;
    // The option's own name for the place wins over the one in the rider's input; nameEnd settles
    // which address goes with it.
    const start = nameEnd(
      option.requestedStartLocationName ?? input.requestedPickupLocationName,
      option.requestedStartAddress,
      input.requestedPickupAddress,
    );
    const end = nameEnd(
      option.requestedEndLocationName ?? input.requestedDropoffLocationName,
      option.requestedEndAddress,
      input.requestedDropoffAddress,
    );
    // The initial fields repeat the scheduled ones, so at this point the two sets are equal. The
    // requested time follows the way the rider searched: the scheduled end if a drop-off time was
    // given, else the scheduled start.
    return {
      id: randomUuid(),
      createdInterface: option.createdInterface,
      initialScheduledEndTs: scheduledEndTs,
      initialScheduledMaxEndTs: scheduledMaxEndTs,
      initialScheduledMaxStartTs: scheduledMaxStartTs,
      initialScheduledMinEndTs: scheduledMinEndTs,
      initialScheduledMinStartTs: scheduledMinStartTs,
      initialScheduledStartTs: scheduledStartTs,
      intentType: option.intentType,
      legs,
      riderId: AuthenticatorHelper.rider?.id ?? '',
      requestedEndAddress: end.address,
      requestedEndLocation: option.requestedEndLocation,
      requestedEndLocationName: end.name,
      requestedStartAddress: start.address,
      requestedStartLocation: option.requestedStartLocation,
      requestedStartLocationName: start.name,
      requestedTs: input.requestedDropoffTs ? scheduledEndTs : scheduledStartTs,
      riders: whoRides(riders),
      scheduledEndTs,
      scheduledMaxEndTs,
      scheduledMaxStartTs,
      scheduledMinEndTs,
      scheduledMinStartTs,
      scheduledStartTs,
      accessibilityFeatures: option.accessibilityFeatures,
    };
  }

  static async buildLegs(
    optionLegs: JourneyOptionLeg[],
    input: EstimateInput,
    answers: RequestAnswers,
  ): Promise<JourneyLeg[] | null> {
    const { OnDemand, Walk } = JourneyOptionLegMode;
    const legs: JourneyLeg[] = [];
    // Rides are awaited one after another, which keeps the legs in travel order and saves the
    // remaining estimates once one ride turns out not to be bookable.
    for (const optionLeg of optionLegs) {
      if (optionLeg.mode === OnDemand) {
        const leg = await JourneyEstimateBuilder.buildOnDemandLeg(optionLeg, input, answers);
        if (!leg) return null;
        legs.push(leg);
      } else if (optionLeg.mode === Walk) {
        legs.push(JourneyEstimateBuilder.buildWalkingLeg(optionLeg));
      } else {
        // Any mode other than a ride or a walk lands here, so a new one still yields a leg.
        legs.push(JourneyEstimateBuilder.buildFixedLeg(optionLeg));
      }
    }
    return legs;
  }

  /** Its estimate, its fare and its identifier stay blank until the rider wants to book it. */
  static async buildOnDemandLeg(
    optionLeg: JourneyOptionLeg,
    input: EstimateInput,
    answers: RequestAnswers,
  ): Promise<OnDemandLeg | null> {
    const { pickupLocation, dropoffLocation, startTs, endTs } = optionLeg;
    // Takes the part between the first and second colon: 'x:42' gives '42'. An id without a colon
    // gives undefined, which the next check turns into null.
    const serviceId = optionLeg.routeGtfsId?.split(':')[1];
    if (!pickupLocation || !dropoffLocation || !serviceId) return null;

    // Spread after the input, these replace the ends of the whole journey with those of this leg,
    // so the estimate is asked for the leg's own trip. The finished leg carries the same object
    // and therefore the very places that were checked.
    const places = {
      requestedDropoffAddress: optionLeg.dropoffAddress ?? '',
      requestedPickupAddress: optionLeg.pickupAddress ?? '',
      requestedDropoffLocation: dropoffLocation,
      requestedPickupLocation: pickupLocation,
    };
    const service = await getEstimateService({ ...input, ...places }, serviceId);
    if (!service) return null;

    // Only the service's name, brand and description are taken from the estimate; the fare stays
    // at zero. Times come from the option, and a missing bound becomes 0 here rather than the
    // expected time as in buildFixedLeg. The rider count is worked out from the list when it has
    // entries; an empty or absent list falls back to numRiders, then to 1.
    return {
      lockedToDutyId: null,
      estimateId: '',
      mode: LegMode.OnDemand,
      ...places,
      serviceBrand: service.serviceBrand,
      ...getLegAnswers(answers),
      accessibilityFeatures: parseAccessibilityFeatureMapToArray(input.accessibilityFeatures),
      dropoffNotes: input.dropoffNotes ?? null,
      notes: input.notes ?? null,
      pickupNotes: input.pickupNotes ?? null,
      originalRequestedTs: startTs,
      numRiders: input.riders?.length
        ? getNumRidersFromRiders(input.riders)
        : (input.numRiders ?? 1),
      paymentMethodId: input.paymentMethodId ?? null,
      paymentMethodTypeId: input.paymentMethodTypeId ?? null,
      riderId: AuthenticatorHelper.getRider().id,
      riders: whoRides(input.riders),
      conditionalEligibility: { approvals: [], groupConditions: [] },
      dropoffWalkingDuration: 0,
      pickupWalkingDuration: 0,
      dropoffWalkingPolyline: null,
      pickupWalkingPolyline: null,
      estimatedDropoffTime: {
        maxTs: optionLeg.endMaxTs ?? 0,
        minTs: optionLeg.endMinTs ?? 0,
        ts: endTs ?? 0,
      },
      estimatedPickupTime: {
        maxTs: optionLeg.startMaxTs ?? 0,
        minTs: optionLeg.startMinTs ?? 0,
        ts: startTs ?? 0,
      },
      fare: { cost: 0, currency: Currency.CAD, discount: 0, total: 0 },
      fareRedemptions: [],
      id: randomUuid(),
      intentType: RequestIntentType.LeaveAt,
      priceAmount: 0,
      priceTax: 0,
      priceCurrency: Currency.CAD,
      requestedDropoffTs: endTs,
      requestedFlexibility: 0,
      requestedPickupTs: startTs,
      scheduledPickupTs: startTs,
      scheduledDropoffAddress: places.requestedDropoffAddress,
      scheduledDropoffLocation: dropoffLocation,
      scheduledPickupAddress: places.requestedPickupAddress,
      scheduledPickupLocation: pickupLocation,
      scheduledDropoffRadius: null,
      scheduledDropoffStopId: null,
      scheduledPickupRadius: null,
      scheduledPickupStopId: null,
      serviceDescription: service.serviceDescription,
      serviceName: service.serviceName,
      serviceId,
      serviceType: ServiceType.OnDemand,
      travelDistance: optionLeg.travelDistanceM,
      travelDuration: optionLeg.duration,
      travelDurationFlexibility: 0,
    };
  }

  /**
   * Needs no request and can't fail the journey: absent addresses and shapes become empty strings,
   * absent places the point 0, 0.
   */
  static buildFixedLeg(optionLeg: JourneyOptionLeg): TransitLeg {
    const { startTs, endTs } = optionLeg;
    // As with the journey itself, a missing bound takes the planned time. These values are worked
    // out once because the initial fields below repeat them.
    const startMinTs = optionLeg.startMinTs ?? startTs;
    const startMaxTs = optionLeg.startMaxTs ?? startTs;
    const endMinTs = optionLeg.endMinTs ?? endTs;
    const endMaxTs = optionLeg.endMaxTs ?? endTs;
    return {
      pickupAddress: optionLeg.pickupAddress ?? '',
      dropoffAddress: optionLeg.dropoffAddress ?? '',
      pickupLocation: optionLeg.pickupLocation ?? buildPoint(0, 0),
      dropoffLocation: optionLeg.dropoffLocation ?? buildPoint(0, 0),
      startTs,
      endTs,
      startMinTs,
      startMaxTs,
      endMinTs,
      endMaxTs,
      initialStartTs: startTs,
      initialStartMinTs: startMinTs,
      initialStartMaxTs: startMaxTs,
      initialEndTs: endTs,
      initialEndMinTs: endMinTs,
      initialEndMaxTs: endMaxTs,
      mode: getFixedMode(optionLeg.mode),
      nextDepartures: [],
      polyline: optionLeg.polyline ?? '',
      steps: optionLeg.steps,
      interlineWithPreviousLeg: optionLeg.interlineWithPreviousLeg,
      routeColor: optionLeg.routeColor,
      routeTextColor: optionLeg.routeTextColor,
      routeShortName: optionLeg.routeShortName,
      routeLongName: optionLeg.routeLongName,
    };
  }

  static buildWalkingLeg({ duration, polyline, travelDistanceM }: JourneyOptionLeg): WalkLeg {
    // Seconds become whole minutes, rounded up: 120 gives 2 and 121 gives 3. JourneyLegHelpers
    // counts in the same minutes, so removeShortDistanceLegs drops the first of these walks and
    // keeps the second.
    return {
      mode: LegMode.Walk,
      duration: Math.ceil(duration / MINUTE),
      polyline: polyline ?? '',
      travelDistanceM,
    };
  }
}

/** Null when the service doesn't take this ride. */
async function getEstimateService(
  input: EstimateInput,
  serviceId: string,
): Promise<EstimateService | null> {
  try {
    const { services } = await estimateServices(getEstimateQuery(input));
    // The answer may list several services, but only the one the planner chose counts. If it is
    // absent the result is null, even when others would take the ride.
    return services.find((service) => service.serviceId === serviceId) ?? null;
  } catch (error) {
    // A refusal is an answer about this ride and means it can't be had. Any other error leaves
    // that open, so it is passed on to the caller of build instead of passing for an unbookable
    // journey.
    if (isRefusal(error)) return null;
    throw error;
  }
}

/** Whatever else moves on a fixed route is shown as a tram. */
function getFixedMode(mode: JourneyOptionLegMode): TransitLeg['mode'] {
  const { Bus, Train } = JourneyOptionLegMode;
  // Bus and train keep their mode; anything else, a tram included, comes out as a tram.
  return mode === Bus || mode === Train ? mode : LegMode.Tram;
}

/** An end without a name is called by its address. */
function nameEnd(name?: string, address?: string, chosenAddress?: string | null) {
  const fallback = chosenAddress ?? '';
  // With a name, the option's address is used and the chosen one only stands in for it. Without a
  // name, both fields get the chosen address: for '5 Elm St' the name and the address are both '5
  // Elm St'. If that is missing too, both are empty strings.
  return { name: name ?? fallback, address: name ? (address ?? fallback) : fallback };
}

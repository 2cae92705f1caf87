import { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import { ApprovalType } from '@/domain/enumerations/ApprovalType';
import { BookingOptionResultType } from '@/domain/enumerations/BookingOptionResultType';
import { RiderType } from '@/domain/enumerations/RiderType';
import type {
  BookingOption,
  BookingOptions,
  ConditionalEligibility,
} from '@/domain/records/BookingOptions';
import type { EstimateService } from '@/domain/records/EstimateService';
import type { Position } from '@/domain/records/Geometry';
import type { Service } from '@/domain/records/Service';
import type { RiderCall } from '../frame/Call';
import { fail } from '../frame/Failure';
import { route, type Family } from '../frame/route';
import { defineScenario } from '../frame/scenario';
import type { World } from '../frame/World';
import { isInside } from '../geometry';
import { isOpenAt } from '../serviceHours';
import { issue, makeOffer, type TimeWish, type TripWish } from '../offers';
import { bannedRider, noDrivers } from '../ridePlans';
import { campusGroupId } from './groups';
import { countOf } from './riders';
import { services, visibleZones } from './services';

const QUARTER = 900;
/** "Leave at" stands at the present minute, and riders take their time to confirm it. */
const JUST_PASSED = 300;

const notEligible = defineScenario('notEligible', {});

/** What a rider may book, for which price and when. */
export const estimatesFamily: Family = {
  scenarios: [notEligible],
  routes: [
    route('GET estimates/services', (call) => {
      const wish = readWish(call);
      const fitting = call
        .records(services)
        .all()
        .filter((service) => service.status === 'enabled' && takes(call, service, wish));
      return { services: fitting.map(describe) };
    }),
    route('GET estimates/bookingOptions', (call): BookingOptions => {
      const { world, query } = call;
      refuseBanned(world, call.riderId);
      const wish = readWish(call);
      const service = call.record(services, query.text('serviceId') ?? '');
      if (!takes(call, service, wish)) {
        return fail('ValidationError', `${service.name} doesn’t go there.`);
      }
      refuseTooMany(service, wish.riders);

      const time = {
        pickupTs: query.number('requestedPickupTs'),
        dropoffTs: query.number('requestedDropoffTs'),
      };
      refuseTooEarly(world, service, time);
      const conditionalEligibility = notEligible(world)
        ? unmet(call)
        : { approvals: [], groupConditions: [] };
      return { bookingOptions: optionsFor(call, service, wish, time), conditionalEligibility };
    }),
  ],
};

export function refuseBanned(world: World, riderId: string): void {
  const banned = bannedRider(world);
  if (banned && (banned.riderId ?? riderId) === riderId) {
    fail('UserBannedError', 'You can’t book rides at the moment. Please contact us.');
  }
}

export function refuseTooMany(service: Service, riders: { count: number }[]): void {
  const count = riders.reduce((sum, each) => sum + each.count, 0);
  if (service.maxRiders && count > service.maxRiders) {
    fail('ValidationError', `${service.name} takes up to ${service.maxRiders} riders.`);
  }
}

function refuseTooEarly(world: World, service: Service, { pickupTs, dropoffTs }: TimeWish): void {
  if (service.minAdvanceBookingType !== 'fixedOffset') return;
  const ahead = (pickupTs ?? dropoffTs ?? 0) - world.clock.now;
  if (ahead >= service.minAdvanceBookingSeconds) return;
  const minutes = service.minAdvanceBookingSeconds / 60;
  fail('BadRequestError', `Please book at least ${minutes} minutes ahead.`);
}

function readWish({ query }: RiderCall): TripWish {
  const position = (end: 'Pickup' | 'Dropoff'): Position => {
    const longitude = query.number(`requested${end}Longitude`);
    const latitude = query.number(`requested${end}Latitude`);
    return longitude === undefined || latitude === undefined
      ? fail('ValidationError', 'Please say where the trip begins and ends.')
      : [longitude, latitude];
  };
  const riders = query.records('riders', countOf(RiderType));
  const count = query.number('numRiders') ?? 1;
  return {
    pickupAddress: query.text('requestedPickupAddress') ?? '',
    pickup: position('Pickup'),
    dropoffAddress: query.text('requestedDropoffAddress') ?? '',
    dropoff: position('Dropoff'),
    riders: riders.length > 0 ? riders : [{ type: RiderType.Adult, count }],
    accessibilityFeatures: query.records('accessibilityFeatures', countOf(AccessibilityFeature)),
  };
}

/** Whether a service has a zone for each end, in the right direction. */
function takes(call: RiderCall, service: Service, { pickup, dropoff }: TripWish): boolean {
  const own = visibleZones(call.world, call).filter(({ serviceId }) => serviceId === service.id);
  const covers = (direction: 'pickup' | 'dropoff', place: Position) =>
    own.some(
      (zone) =>
        (zone.direction === 'any' || zone.direction === direction) &&
        zone.area.type === 'Polygon' &&
        isInside(place, zone.area.coordinates[0] ?? []),
    );
  return covers('pickup', pickup) && covers('dropoff', dropoff);
}

function optionsFor(
  call: RiderCall,
  service: Service,
  wish: TripWish,
  time: TimeWish,
): BookingOption[] {
  const { world } = call;
  const { now } = world.clock;
  const wantedTs = time.pickupTs ?? time.dropoffTs;
  const secondsLate = now - (time.pickupTs ?? now);
  if (wantedTs === undefined || (secondsLate > 0 && secondsLate <= JUST_PASSED)) {
    if (!isOpenAt(service, now)) {
      fail('RequestNotInServiceHoursError', `${service.name} is closed at the moment.`);
    }
    return [optionAt(call, service, wish, {}, now, true)];
  }
  return [0, -2, -1, 1, 2]
    .map((quarters) => wantedTs + quarters * QUARTER)
    .filter((ts) => ts >= now)
    .sort((a, b) => a - b)
    .map((ts) => {
      const moved = time.pickupTs === undefined ? { dropoffTs: ts } : { pickupTs: ts };
      return optionAt(call, service, wish, moved, ts, ts === wantedTs);
    });
}

function optionAt(
  call: RiderCall,
  service: Service,
  wish: TripWish,
  time: TimeWish,
  requestedTs: number,
  isDesiredWindow: boolean,
): BookingOption {
  const { world, organizationId, riderId } = call;
  const timeWindow = { requestedTs, isDesiredWindow };
  if (!isOpenAt(service, requestedTs)) {
    return { timeWindow, resultType: BookingOptionResultType.OutsideOfServiceHours, payload: {} };
  }

  const offer = makeOffer(world, { organizationId, riderId }, service, wish, time);
  if (noDrivers(world)?.at !== 'estimate') {
    const payload = issue(world, offer);
    return { timeWindow, resultType: BookingOptionResultType.SuccessfulEstimate, payload };
  }
  const isForNow = time.pickupTs === undefined && time.dropoffTs === undefined;
  return {
    timeWindow,
    resultType: BookingOptionResultType.NoDriversAvailable,
    payload: isForNow
      ? { canCreateUnmatched: false }
      : { canCreateUnmatched: true, theoreticalEstimate: issue(world, offer) },
  };
}

const describe = (service: Service): EstimateService => ({
  serviceId: service.id,
  serviceName: service.name,
  serviceBrand: { photoUrl: service.brandImageUrl ?? '' },
  serviceDescription: service.description ?? undefined,
  serviceShowPickupDropoffWindows: service.showPickupDropoffWindows,
  serviceAllowScheduledLeaveAtBooking: service.allowScheduledLeaveAtBooking,
  serviceAllowScheduledArriveByBooking: service.allowScheduledArriveByBooking,
  serviceRiderTypes: service.riderTypes,
  serviceAccessibilityFeatures: service.accessibilityFeatures.map(({ type }) => ({ type })),
  serviceMaxRiders: service.maxRiders ?? 0,
  serviceIsTippingEnabled: service.enableTipping,
  serviceIsCashEnabled: service.isCashEnabled,
  serviceEnabledPaymentMethodTypes: service.enabledPaymentMethodTypes,
  serviceTimeRules: service.timeRules,
  serviceLinkedFleets: service.linkedFleets,
});

const unmet = ({ organizationId }: RiderCall): ConditionalEligibility => ({
  approvals: [
    {
      isMet: false,
      groupId: campusGroupId({ organizationId }),
      approvalDetails: {
        type: ApprovalType.AccessibilityFeature,
        fields: { type: AccessibilityFeature.Wheelchair, min: 1, max: 1 },
      },
    },
    {
      isMet: false,
      groupId: campusGroupId({ organizationId }),
      approvalDetails: {
        type: ApprovalType.RiderType,
        fields: { type: RiderType.Child, min: 0, max: 0 },
      },
    },
  ],
  groupConditions: [
    { isMet: false, requiresValidation: false, condition: { name: 'Below 0 °C' } },
    { isMet: false, requiresValidation: false, condition: { name: 'After dark' } },
  ],
});

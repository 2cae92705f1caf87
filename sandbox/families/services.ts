/*
 * Seeds and serves the services, zones and stops of each organisation. The three form a chain: a
 * zone names its service and a stop names its zone, so seeding goes in that order, and the routes
 * narrow in it too, from the wanted services to their zones to the stops in them. Zones bound to a
 * group can be held back from riders outside it. The closedService scenario changes no stored
 * record; it replaces the opening hours while a service is presented.
 */
import { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import { CreatedInterface } from '@/domain/enumerations/CreatedInterface';
import { MinAdvanceBookingType } from '@/domain/enumerations/MinAdvanceBookingType';
import { RiderType } from '@/domain/enumerations/RiderType';
import { ServiceStatus } from '@/domain/enumerations/ServiceStatus';
import { ServiceType } from '@/domain/enumerations/ServiceType';
import { TimeRuleDays } from '@/domain/enumerations/TimeRuleDays';
import { ZoneDirection } from '@/domain/enumerations/ZoneDirection';
import type { Service } from '@/domain/records/Service';
import type { Stop } from '@/domain/records/Stop';
import type { Zone } from '@/domain/records/Zone';
import { cities, type City } from '../cities';
import type { RiderCall } from '../frame/Call';
import { optional, text } from '../frame/checks';
import { fixedId } from '../frame/ids';
import { defineRecords, type Fresh, type Owner } from '../frame/Records';
import { route, type Family, type Size } from '../frame/route';
import { defineScenario } from '../frame/scenario';
import type { World } from '../frame/World';
import { localTime } from '../localTime';
import { week } from '../serviceHours';
import { streetsOf } from '../streets';
import { fleetsOf } from './fleets';
import { campusGroupId, isMember } from './groups';
import { timezoneOf } from './organizations';
import { paymentTypeId, paymentTypesOf } from './paymentTypes';
import { tipPolicyId } from './tips';

const closedService = defineScenario('closedService', { serviceId: optional(text) });

export const services = defineRecords<Service>({
  name: 'services',
  word: 'service',
  belongsTo: 'organization',
  // Without a serviceId the scenario closes each service, as service.id is then compared with
  // itself; with one, just that service. The timezone is the organisation's and replaces the one
  // in the record.
  present: (service, world, { organizationId }) => {
    const closed = closedService(world);
    const timezone = timezoneOf(world, organizationId);
    const isClosed = closed && (closed.serviceId ?? service.id) === service.id;
    const timeRules = isClosed ? openFromTomorrow(closed.since, timezone) : service.timeRules;
    return { timezone, timeRules };
  },
});

export const zones = defineRecords<Zone>({
  name: 'zones',
  word: 'zone',
  belongsTo: 'organization',
});

export const stops = defineRecords<Stop>({
  name: 'stops',
  word: 'stop',
  belongsTo: 'organization',
});

export const flexServiceId = (city: City) => fixedId(`flex service of ${city.organizationId}`);
/**
 * Gives an id for any city, though seedCity adds a hospital link only where the currency is cad.
 */
export const hospitalServiceId = (city: City) => fixedId(`hospital link of ${city.organizationId}`);

export const servicesFamily: Family = {
  records: [services, zones, stops],
  scenarios: [closedService],
  routes: [
    route('GET services', (call) => {
      const status = call.query.text('status');
      const type = call.query.text('type');
      const all = call.records(services).all();
      // A filter that wasn't sent falls back to the service's own value and so matches.
      return call.page(
        all.filter(
          (each) => (status ?? each.status) === each.status && (type ?? each.type) === each.type,
        ),
      );
    }),
    route('GET zones', (call) => call.page(zonesFor(call))),
    route('GET stops', (call) => {
      const zoneIds = new Set(zonesFor(call).map(({ id }) => id));
      // Searched in code and name together, both in lower case. An empty search is part of every
      // string and lets all stops of the zones through.
      const search = call.query.text('search')?.toLowerCase() ?? '';
      const found = call.records(stops).all();
      return call.page(
        found.filter(
          ({ zoneId, name, code }) =>
            zoneIds.has(zoneId) && `${code} ${name ?? ''}`.toLowerCase().includes(search),
        ),
      );
    }),
  ],
  seed(world, size) {
    for (const city of cities) seedCity(world, city, size);
  },
};

/** The zones that the query asks for, without those of groups that the rider isn't in. */
function zonesFor(call: RiderCall) {
  const { query } = call;
  // serviceIds wins when both are sent; with neither, no service is ruled out by id.
  const ids = query.texts('serviceIds') ?? query.texts('serviceId');
  const status = query.text('serviceStatus');
  const wanted = call
    .records(services)
    .all()
    .filter(({ id }) => !ids || ids.includes(id))
    .filter((service) => !status || service.status === status)
    .map(({ id }) => id);
  const isForRider = query.text('isVisibleToDodudEru') === 'true';
  const all = isForRider ? visibleZones(call.world, call) : call.records(zones).all();
  return all.filter(({ serviceId }) => wanted.includes(serviceId));
}

/** Those bound to a group are for its members. */
export const visibleZones = (world: World, { organizationId, riderId }: Required<Owner>) =>
  zones(world)
    .of({ organizationId })
    .all()
    .filter(({ groupId }) => !groupId || isMember(world, riderId, groupId));

/** Closed for the rest of the day, open again on all others. */
function openFromTomorrow(since: number, timezone: string) {
  // weekday counts from 1 and the index in week from 0, hence the + 1 below: on weekday 3 the
  // entry at index 2 is dropped and the others stay, open from 6:00 to 22:00. The day is that on
  // which the scenario began, not the current one, so the same weekday stays closed while the
  // scenario is on.
  const today = localTime(since, timezone).weekday;
  return week
    .filter((_, at) => at + 1 !== today)
    .map((days) => ({ startTs: 6 * 3600, endTs: 22 * 3600, days }));
}

function seedCity(world: World, city: City, size: Size): void {
  const { organizationId, currency } = city;
  const owner = { organizationId };
  const flex = services(world).of(owner).add(flexService(world, city));
  seedZone(world, city, flex.id, [-9, -6, 7, 6], size);
  if (currency !== 'cad') return;

  seedZone(world, city, flex.id, [4, -6, 11, 6], size);
  seedZone(world, city, flex.id, [-12, -4, -9, 1], size, { groupId: campusGroupId(city) });

  const link = services(world).of(owner).add(hospitalService(world, city));
  seedZone(world, city, link.id, [-8, -5, 2, 5], size, { direction: ZoneDirection.Pickup });
  seedZone(world, city, link.id, [4, 1, 6, 4], size, { direction: ZoneDirection.Dropoff });
}

type Corners = [west: number, south: number, east: number, north: number];

/**
 * Adds one block of zones with their stops. The corners count street columns and rows, and rest is
 * spread last, so it can set a groupId or replace the direction Any. A large world cuts the block
 * up and keeps each corner as a stop; other sizes make one zone and keep the corners whose column
 * and row both divide by 3.
 */
function seedZone(
  world: World,
  city: City,
  serviceId: string,
  corners: Corners,
  size: Size,
  rest: Partial<Zone> = {},
): void {
  const owner = { organizationId: city.organizationId };
  const streets = streetsOf(city);
  const step = size === 'large' ? 1 : 3;

  for (const part of size === 'large' ? split(corners) : [corners]) {
    const zone = zones(world)
      .of(owner)
      .add({
        ...{ id: fixedId(`zone ${part.join(' ')} of ${serviceId}`), serviceId },
        area: { type: 'Polygon', coordinates: [streets.ring(...part)] },
        direction: ZoneDirection.Any,
        ...rest,
      });

    const all = stops(world).of(owner);
    for (const { column, row, position, name } of streets.cornersWithin(...part)) {
      // A remainder of -0, as from -9 % 3, still equals 0, so negative columns work like positive
      // ones: from -9 to 7, a step of 3 can keep -9, -6, -3, 0, 3 and 6.
      if (column % step !== 0 || row % step !== 0) continue;
      // Numbered across all zones of the organisation: the first stop is 1001, the next 1002. The
      // count must be taken anew before each add, or stops would share a code.
      const code = String(1001 + all.all().length);
      all.add({
        ...{ id: fixedId(`stop ${column} ${row} of ${zone.id}`), zoneId: zone.id, code, name },
        description: null,
        location: { type: 'Point', coordinates: position },
      });
    }
  }
}

/** A large organisation has many small zones where another has one. */
function split([west, south, east, north]: Corners): Corners[] {
  // Cut lines are rounded to whole numbers, and the set drops those that fall together, so no part
  // has zero width. From -9 to 7 in 5 parts gives -9, -6, -3, 1, 4 and 7; from -12 to -9 gives
  // -12, -11, -10 and -9, three parts instead of five.
  const cuts = (from: number, to: number, parts: number) => [
    ...new Set(
      Array.from({ length: parts + 1 }, (_, at) => Math.round(from + ((to - from) * at) / parts)),
    ),
  ];
  const [columns, rows] = [cuts(west, east, 5), cuts(south, north, 3)];
  // slice(1) leaves the right-hand edges, and the same index in the full list finds the left-hand
  // edge of that part. Six column lines and four row lines make 5 times 3, or 15 zones.
  return columns
    .slice(1)
    .flatMap((right, column) =>
      rows
        .slice(1)
        .map((top, row): Corners => [columns[column] ?? west, rows[row] ?? south, right, top]),
    );
}

/**
 * The defaults come first so that the fields below replace them, as the FixedOffset of 3600
 * seconds, one hour, replaces None and 0 for a jpy city.
 */
const flexService = (world: World, city: City): Fresh<Service> => ({
  ...serviceDefaults(world),
  id: flexServiceId(city),
  name: `${city.name} Flex`,
  description: 'From corner to corner, all day.',
  timezone: city.timezone,
  timeRules: [{ startTs: 0, endTs: 86_400, days: TimeRuleDays.EveryDay }],
  riderTypes: [RiderType.Adult, RiderType.Child, RiderType.Youth, RiderType.Senior],
  accessibilityFeatures: [
    AccessibilityFeature.Wheelchair,
    AccessibilityFeature.Stroller,
    AccessibilityFeature.ServiceAnimal,
    AccessibilityFeature.Bike,
  ].map((type) => ({ type, defaultExtraBoardingTime: 60 })),
  // One of the cities takes no ride at once.
  ...(city.currency === 'jpy' && {
    minAdvanceBookingType: MinAdvanceBookingType.FixedOffset,
    minAdvanceBookingSeconds: 3600,
  }),
  tipPolicyId: tipPolicyId(city),
  enabledPaymentMethodTypes: paymentTypesOf(city).map((key) => paymentTypeId(city, key)),
});

const hospitalService = (world: World, city: City): Fresh<Service> => ({
  ...serviceDefaults(world),
  id: hospitalServiceId(city),
  name: 'Hospital Link',
  description: 'To the hospital and the clinics around it.',
  timezone: city.timezone,
  timeRules: [{ startTs: 6 * 3600, endTs: 22 * 3600, days: TimeRuleDays.EveryDay }],
  riderTypes: [RiderType.Adult, RiderType.Senior, RiderType.PersonalCareAttendant],
  accessibilityFeatures: [
    AccessibilityFeature.Wheelchair,
    AccessibilityFeature.Walker,
    AccessibilityFeature.Lift,
    AccessibilityFeature.OxygenTank,
  ].map((type) => ({ type, defaultExtraBoardingTime: 120 })),
  maxRiders: 3,
  // Each of these needs a payment method of the rider's.
  enabledPaymentMethodTypes: [paymentTypeId(city, 'card'), paymentTypeId(city, 'wallet')],
  isCashEnabled: false,
  allowScheduledArriveByBooking: true,
  showPickupDropoffWindows: true,
  enableTipping: false,
  tipPolicyId: null,
  brandImageUrl: `${world.origins.regional}/media/taxi.svg`,
  linkedFleets: fleetsOf(world, city),
});

/**
 * What both services share unless they override it. It takes the world because the image is served
 * from that world's own origin.
 */
const serviceDefaults = (world: World) => ({
  type: ServiceType.OnDemand,
  status: ServiceStatus.Enabled,
  startDate: '2020-01-01',
  endDate: '2099-12-31',
  maxRiders: 6,
  isAvailableToRiderInterface: true,
  availableToInterfaces: [CreatedInterface.Rider, CreatedInterface.Admin],
  allowScheduledLeaveAtBooking: true,
  allowScheduledArriveByBooking: true,
  minAdvanceBookingType: MinAdvanceBookingType.None,
  minAdvanceBookingSeconds: 0,
  minAdvanceBookingTimeOfDay: 0,
  maxAdvanceBookingDays: 14,
  enablePooling: true,
  showPickupDropoffWindows: false,
  showDriverProfileToRiders: true,
  enableTipping: true,
  isCashEnabled: true,
  brandImageUrl: `${world.origins.regional}/media/minibus.svg`,
  linkedFleets: [],
});

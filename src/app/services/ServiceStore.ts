/*
 * Keeps what booking needs of a rider's services, zones and stops, and derives from the services
 * which kinds of booking are allowed. A refresh runs in a fixed order: services first, since their
 * ids narrow the queries for zones and stops, then zones, then stops, which are sorted by the
 * zones already held. Each answer passes through one private fetch that drops it when a newer call
 * for the same part has begun or the rider has signed out. Failures of a refresh go to the error
 * handler, silent unless home is free, and what was held before stays.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { keepUnchanged } from '@/app/answers/keepUnchanged';
import { keepUnchangedEntries } from '@/app/answers/keepUnchangedEntries';
import { handleError } from '@/app/errors/handleError';
import { isHomeFree } from '@/app/navigation/whenHomeIsFree';
import { LatestRiderCall } from '@/app/signin/LatestRiderCall';
import { RequestPaymentMethodHelper } from '@/app/payments/RequestPaymentMethodHelper';
import type { PersistedStore } from '@/app/persistence/PersistedStore';
import {
  isArea,
  isFlag,
  isId,
  isList,
  isPoint,
  listOf,
  mapOf,
  optional,
  recordWith,
  valueOf,
} from '@/app/persistence/storedFields';
import { PagedDataHelper } from '@/app/requests/PagedDataHelper';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { MinAdvanceBookingType } from '@/domain/enumerations/MinAdvanceBookingType';
import { OrderDirection } from '@/domain/enumerations/OrderDirection';
import { Resources } from '@/domain/enumerations/Resources';
import { ServiceStatus } from '@/domain/enumerations/ServiceStatus';
import { ServiceType } from '@/domain/enumerations/ServiceType';
import type { Service } from '@/domain/records/Service';
import type { Stop } from '@/domain/records/Stop';
import type { Zone } from '@/domain/records/Zone';
import { Time } from '@/domain/time/Time';

/**
 * These names decide both the type ServiceEntry and what is copied at run time, so a member that
 * readers need must be added here. The availability, pooling and end date of a service are missing
 * because setServices reads them from the full record before it is cut down.
 */
const SERVICE_MEMBERS = [
  'riderTypes',
  'accessibilityFeatures',
  'maxRiders',
  'showDriverProfileToRiders',
  'tipPolicyId',
  'enableTipping',
  'showPickupDropoffWindows',
  'enabledPaymentMethodTypes',
  'minAdvanceBookingType',
  'minAdvanceBookingSeconds',
  'minAdvanceBookingTimeOfDay',
  'maxAdvanceBookingDays',
  'allowScheduledLeaveAtBooking',
  'allowScheduledArriveByBooking',
  'timezone',
] as const;
const ZONE_MEMBERS = ['area', 'serviceId', 'direction'] as const;

/** What booking and trips read of a service. */
export type ServiceEntry = Pick<Service, (typeof SERVICE_MEMBERS)[number]>;
export type ZoneEntry = Pick<Zone, (typeof ZONE_MEMBERS)[number]>;

/**
 * The lists are optional because pick leaves out members that a record lacks, so an entry without
 * them is still valid.
 */
const isServiceEntry = recordWith({
  riderTypes: optional(isList),
  accessibilityFeatures: optional(isList),
  enabledPaymentMethodTypes: optional(isList),
});
// What can't be drawn is left out, of an answer as of the stored document.
const isZoneEntry = recordWith({ area: isArea });
const isStop = recordWith({ id: isId, location: isPoint });

/**
 * The organisation's services with their zones and stops. There may be thousands: maps and lists are
 * replaced whole and never changed in place, and what a refresh finds unchanged stays as it is.
 */
export class ServiceStoreClass implements PersistedStore {
  readonly name = 'ServiceStore';
  /**
   * haveZonesCome is not among these fields: with restored data, areZonesKnown rests on zonesMap
   * having an entry.
   */
  readonly storedFields = {
    servicesMap: mapOf(isServiceEntry),
    zonesMap: mapOf(isZoneEntry),
    stopsInAvailableZones: listOf(isStop),
    stopsInUnavailableZones: listOf(isStop),
    isSchedulingAllowed: valueOf(isFlag),
    isPoolingEnabled: valueOf(isFlag),
    isLeaveNowAllowed: valueOf(isFlag),
    isLeaveAtAllowed: valueOf(isFlag),
    isArriveByAllowed: valueOf(isFlag),
    isRiderPaymentMethodRequired: valueOf(isFlag),
  };

  servicesMap: ReadonlyMap<string, ServiceEntry> = new Map();
  /** The zones that this rider may use. */
  zonesMap: ReadonlyMap<string, ZoneEntry> = new Map();
  stopsInAvailableZones: readonly Stop[] = [];
  stopsInUnavailableZones: readonly Stop[] = [];

  isSchedulingAllowed = false;
  isPoolingEnabled = false;
  isLeaveNowAllowed = false;
  isLeaveAtAllowed = false;
  isArriveByAllowed = false;
  /** No service can be paid in cash or the like. */
  isRiderPaymentMethodRequired = false;

  /**
   * Tells an answer without zones from no answer yet. setZones sets it even for an empty list.
   */
  private haveZonesCome = false;
  /**
   * One counter for each part, so that a new call for stops doesn't make a running call for zones
   * unwanted. The keys must match those of RESOURCES.
   */
  private readonly latest = {
    services: new LatestRiderCall(),
    zones: new LatestRiderCall(),
    stops: new LatestRiderCall(),
  };

  constructor() {
    // With observableRef only the replacement of a map or list is noticed; a change inside one
    // would redraw nothing. autoBind lets retrieveServices hand over this.setServices without
    // losing `this`.
    makeAutoObservable(
      this,
      {
        servicesMap: observableRef,
        zonesMap: observableRef,
        stopsInAvailableZones: observableRef,
        stopsInUnavailableZones: observableRef,
      },
      { autoBind: true },
    );
  }

  /** Without zones, a rider may go nowhere or the platform may just not have answered yet. */
  get areZonesKnown(): boolean {
    return this.haveZonesCome || this.zonesMap.size > 0;
  }

  areMultipleActiveServices(): boolean {
    return this.servicesMap.size > 1;
  }

  /**
   * Searches both lists from the start, so a call costs up to the number of stops. An unknown id
   * gives undefined.
   */
  getStopById(id: string): Stop | undefined {
    const hasId = (stop: Stop) => stop.id === id;
    return this.stopsInAvailableZones.find(hasId) ?? this.stopsInUnavailableZones.find(hasId);
  }

  async update(): Promise<void> {
    const isCurrent = AuthenticatorHelper.beginSession();
    try {
      await this.retrieveServices();
    } catch (error) {
      // Stops here because zones and stops are queried by the services' ids, which this failure
      // has left as they were.
      return handleError({ error, silent: !isHomeFree() });
    }
    // The token may have changed while the services were loading; the zones would then be asked
    // for a session that this update didn't begin in.
    if (isCurrent()) await this.updateZonesAndStops();
  }

  /** After joining or leaving a group, too: what a rider may use depends on it. */
  async updateZonesAndStops(): Promise<void> {
    const isCurrent = AuthenticatorHelper.beginSession();
    try {
      await this.retrieveZones();
      // Must follow the zones, as setStops looks each stop's zone up in zonesMap. If the zones
      // fail, the stops aren't asked for and keep their old division.
      if (isCurrent()) await this.retrieveStops();
    } catch (error) {
      handleError({ error, silent: !isHomeFree() });
    }
  }

  async retrieveServices(): Promise<void> {
    const query = { type: ServiceType.OnDemand, status: ServiceStatus.Enabled };
    await this.retrieve<Service>('services', query, this.setServices);
  }

  async retrieveZones(): Promise<void> {
    const query = { ...VISIBLE, ...this.getServiceFilter() };
    // A zone without a usable area doesn't enter zonesMap, so its stops count as lying in
    // unavailable zones.
    await this.retrieve<Zone>('zones', query, (zones) => this.setZones(zones.filter(isZoneEntry)));
  }

  async retrieveStops(): Promise<void> {
    const query = {
      ...VISIBLE,
      orderBy: 'code',
      orderDirection: OrderDirection.Ascending,
      ...this.getServiceFilter(),
    };
    await this.retrieve<Stop>('stops', query, (stops) => this.setStops(stops.filter(isStop)));
  }

  /** The ways to pay may become known after the services that name them. */
  judgePaymentMethods(): void {
    // `every` holds for an empty map: an answer without current services gives true, while clear
    // sets false.
    this.isRiderPaymentMethodRequired = [...this.servicesMap.values()].every(
      ({ enabledPaymentMethodTypes }) =>
        RequestPaymentMethodHelper.isPaymentMethodRequiredForService({
          serviceEnabledPaymentMethodTypes: enabledPaymentMethodTypes,
        }),
    );
  }

  clear(): void {
    this.servicesMap = new Map();
    this.zonesMap = new Map();
    this.stopsInAvailableZones = [];
    this.stopsInUnavailableZones = [];
    this.isSchedulingAllowed = false;
    this.isPoolingEnabled = false;
    this.isLeaveNowAllowed = false;
    this.isLeaveAtAllowed = false;
    this.isArriveByAllowed = false;
    this.isRiderPaymentMethodRequired = false;
    this.haveZonesCome = false;
  }

  private async retrieve<T>(
    part: keyof typeof this.latest,
    query: object,
    take: (records: T[]) => void,
  ): Promise<void> {
    // Has to begin before the request, so that it notes the token and the order of calls as they
    // were then. An answer no longer wanted is dropped without an error, and the promise still
    // resolves.
    const isWanted = this.latest[part].begin();
    const records = await PagedDataHelper.getDataWithPagination<T>(RESOURCES[part], query);
    if (isWanted()) take(records);
  }

  private getServiceFilter(): object {
    // Without services no filter is sent; with only 'a' it is { serviceId: 'a' }, with 'a' and 'b'
    // { serviceIds: ['a', 'b'] }.
    const ids = [...this.servicesMap.keys()];
    if (ids.length > 1) return { serviceIds: ids };
    return ids.length === 1 ? { serviceId: ids[0] } : {};
  }

  private setServices(services: Service[]): void {
    // A service whose endDate is today in UTC stays until 23:59:59 UTC has passed. An unreadable
    // date gives NaN, for which the comparison is false, so that service is left out.
    const current = services.filter(({ endDate }) => Time.getNowTs() <= getEndOfDay(endDate));
    const entries = current.map((service) => [service.id, pick(service, SERVICE_MEMBERS)] as const);
    this.servicesMap = keepUnchangedEntries(this.servicesMap, new Map(entries));

    // Asked of the current services, including those not available to the rider interface, unlike
    // the leave-at and arrive-by flags below. If only such a service can be scheduled, this is
    // true and both of those are false.
    this.isSchedulingAllowed = current.some(
      (service) => service.allowScheduledLeaveAtBooking || service.allowScheduledArriveByBooking,
    );
    this.isPoolingEnabled = current.some(({ enablePooling }) => enablePooling);
    // Reads servicesMap, so it must come after the new map is in place.
    this.judgePaymentMethods();

    const open = current.filter(({ isAvailableToRiderInterface }) => isAvailableToRiderInterface);
    // A service that names no type of minimum advance counts like None: one such open service is
    // enough.
    this.isLeaveNowAllowed = open.some(
      ({ minAdvanceBookingType: type }) => !type || type === MinAdvanceBookingType.None,
    );
    this.isLeaveAtAllowed = open.some((service) => service.allowScheduledLeaveAtBooking);
    this.isArriveByAllowed = open.some((service) => service.allowScheduledArriveByBooking);
  }

  private setZones(zones: Zone[]): void {
    const entries = zones.map((zone) => [zone.id, pick(zone, ZONE_MEMBERS)] as const);
    this.zonesMap = keepUnchangedEntries(this.zonesMap, new Map(entries));
    this.haveZonesCome = true;
  }

  private setStops(stops: Stop[]): void {
    // Judged against the zones held at this moment. When zonesMap changes later, stops move
    // between the lists only with the next answer for stops.
    const isAvailable = ({ zoneId }: Stop) => this.zonesMap.has(zoneId);
    this.stopsInAvailableZones = keepUnchanged(
      this.stopsInAvailableZones,
      stops.filter(isAvailable),
    );
    this.stopsInUnavailableZones = keepUnchanged(
      this.stopsInUnavailableZones,
      stops.filter((stop) => !isAvailable(stop)),
    );
  }
}

const RESOURCES = {
  services: Resources.Services,
  zones: Resources.Zones,
  stops: Resources.Stops,
};

/**
 * Spread before the service filter in the queries for zones and stops, which state the service's
 * type and status under other names than the query for services does.
 */
const VISIBLE = {
  serviceType: ServiceType.OnDemand,
  serviceStatus: ServiceStatus.Enabled,
  isVisibleToDodudEru: true,
};

/** Last second of a calendar date in UTC; no time at all when the date can't be read. */
const getEndOfDay = (date: string): number => Time.msToTs(Date.parse(`${date}T23:59:59Z`));

/** The given members, as far as the record has them. */
const pick = <T extends object, Key extends keyof T>(record: T, keys: readonly Key[]) =>
  Object.fromEntries(keys.filter((key) => key in record).map((key) => [key, record[key]])) as Pick<
    T,
    Key
  >;

export const ServiceStore = new ServiceStoreClass();

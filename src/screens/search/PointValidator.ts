import type { ZoneEntry } from '@/app/services/ServiceStore';
import { st } from '@/app/texts/st';
import { ZoneDirection } from '@/domain/enumerations/ZoneDirection';
import { Geography } from '@/domain/geography/Geography';
import type { Point } from '@/domain/records/Geometry';
import type { ValidArea } from '@/map/ValidArea';
import type { LocationFieldErrors } from './LocationFieldErrors';
import { SearchFieldType } from './SearchFieldType';

type ServiceZone = Pick<ZoneEntry, 'area' | 'direction'> & { zoneId: string };

/**
 * Both ends of a trip must lie in zones of one service that take them. Where the organisation doesn't
 * ask for it, everything is valid.
 */
export class PointValidator {
  /** Each list keeps the order in which the zones came. */
  private readonly zonesByService = new Map<string, ServiceZone[]>();

  constructor(
    zonesMap: ReadonlyMap<string, ZoneEntry>,
    private readonly isActive: boolean,
  ) {
    for (const [zoneId, { area, direction, serviceId }] of zonesMap) {
      const zones = this.zonesByService.get(serviceId) ?? [];
      this.zonesByService.set(serviceId, [...zones, { area, direction, zoneId }]);
    }
  }

  validatePoint = (point: Point, field: SearchFieldType): string | null => {
    if (!this.isActive) return null;

    const zones = [...this.zonesByService.values()].flat().filter(contains(point));
    if (zones.length === 0) return OUTSIDE_TEXTS[field]();
    return zones.some(accepts(field)) ? null : UNSERVED_TEXTS[field]();
  };

  /** The point of the reference field is taken as fixed: the other one is to blame. */
  validatePickupAndDropoff = (
    origin: Point,
    destination: Point,
    referenceField: SearchFieldType,
  ): LocationFieldErrors | null => {
    if (!this.isActive) return null;

    const errors = {
      origin: this.validatePoint(origin, SearchFieldType.Origin),
      destination: this.validatePoint(destination, SearchFieldType.Destination),
    };
    if (errors.origin || errors.destination) return errors;

    const isOriginFixed = referenceField === SearchFieldType.Origin;
    const [fixed, other] = isOriginFixed ? [origin, destination] : [destination, origin];
    const isServed = this.getServicesAt(fixed).some(([, zones]) => zones.some(contains(other)));
    if (isServed) return null;
    return isOriginFixed
      ? { origin: null, destination: UNSERVED_TEXTS.destination() }
      : { origin: UNSERVED_TEXTS.origin(), destination: null };
  };

  /** Where the field may lie, given the point of the other one. */
  getValidAreaList = (otherPoint: Point | null, field: SearchFieldType): ValidArea[] => {
    const all = [...this.zonesByService];
    if (!this.isActive) return all.flatMap(toValidAreas);

    const reachable = otherPoint ? this.getServicesAt(otherPoint) : [];
    return (reachable.length > 0 ? reachable : all).flatMap(([serviceId, zones]) =>
      toValidAreas([serviceId, zones.filter(accepts(field))]),
    );
  };

  private getServicesAt(point: Point): [serviceId: string, zones: ServiceZone[]][] {
    return [...this.zonesByService].filter(([, zones]) => zones.some(contains(point)));
  }
}

const texts = st.locationValidation;
const OUTSIDE_TEXTS = {
  [SearchFieldType.Origin]: texts.pickupNotInSerivceArea,
  [SearchFieldType.Destination]: texts.dropoffNotInSerivceArea,
};
const UNSERVED_TEXTS = {
  [SearchFieldType.Origin]: texts.invalidPickupToDropoff,
  [SearchFieldType.Destination]: texts.invalidDropoffFromPickup,
};

const contains =
  (point: Point) =>
  ({ area }: ServiceZone): boolean =>
    Geography.inside(point, area);

/** A zone that names no direction takes both ends. */
const accepts =
  (field: SearchFieldType) =>
  ({ direction }: ServiceZone): boolean =>
    !direction ||
    direction === ZoneDirection.Any ||
    direction === (field === SearchFieldType.Origin ? ZoneDirection.Pickup : ZoneDirection.Dropoff);

const toValidAreas = ([serviceId, zones]: [string, ServiceZone[]]): ValidArea[] =>
  zones.map(({ zoneId }) => ({ areaId: zoneId, serviceId }));

import { RiderType } from '@/domain/enumerations/RiderType';
import type { Count } from '@/domain/records/Count';
import type { Fare, FareRedemption } from '@/domain/records/Fare';
import type { LineString, Point, Position } from '@/domain/records/Geometry';
import type { Service } from '@/domain/records/Service';
import type { TimeWindow } from '@/domain/records/TimeWindow';
import type { City } from './cities';
import { hospitalServiceId, stops, zones } from './families/services';
import type { World } from './frame/World';
import { distance, lengthOf } from './geometry';
import { amountIn, priceIn } from './money';
import { streetsOf } from './streets';

export const metresPerSecond = 30 / 3.6;
const walkingSpeed = 1.3;

export type Meeting = {
  address: string;
  location: Point;
  stopId: string | null;
  /** From or to the place that the rider named; null when it is here. */
  walkingSeconds: number | null;
  walkingLine: LineString | null;
};

/** Where the vehicle meets the rider: at a stop where the service has such, else at the next corner. */
export function meetingPlace(
  world: World,
  city: City,
  service: Pick<Service, 'id'>,
  wanted: Position,
): Meeting {
  const stop = service.id === hospitalServiceId(city) && nearestStop(world, service.id, wanted);
  const corner = streetsOf(city).nearestCorner(wanted);
  const place = stop ? stop.location.coordinates : corner.position;
  const metres = distance(wanted, place);
  const isWalk = metres > 20;
  return {
    address: (stop && stop.name) || corner.name,
    location: { type: 'Point', coordinates: place },
    stopId: stop ? stop.id : null,
    walkingSeconds: isWalk ? Math.round(metres / walkingSpeed) : null,
    walkingLine: isWalk ? { type: 'LineString', coordinates: [wanted, place] } : null,
  };
}

function nearestStop(world: World, serviceId: string, to: Position) {
  const zoneIds = zones(world)
    .all()
    .filter((zone) => zone.serviceId === serviceId)
    .map(({ id }) => id);
  const own = stops(world)
    .all()
    .filter(({ zoneId }) => zoneIds.includes(zoneId));
  const away = ({ location }: { location: Point }) => distance(location.coordinates, to);
  return own.length > 0 ? own.reduce((a, b) => (away(b) < away(a) ? b : a)) : undefined;
}

export function drive(city: City, from: Position, to: Position) {
  const metres = Math.round(lengthOf(streetsOf(city).route(from, to)));
  return { metres, seconds: Math.round(metres / metresPerSecond) };
}

/** What a ride costs now, in all and without its discounts. */
export function fareOf(
  world: World,
  city: City,
  service: Pick<Service, 'id'>,
  metres: number,
  riders: Count<RiderType>[],
): { fare: Fare; fareRedemptions: FareRedemption[] } {
  const single = amountIn(city, 350 + 50 * Math.floor(metres / 1000));
  const seats = riders.reduce((sum, { type, count }) => sum + count * (shares[type] ?? 1), 0);
  const cost = priceIn(world, single * seats);
  // The hospital link is cheaper than others, so that there is a discount to be explained.
  const discount = service.id === hospitalServiceId(city) ? Math.min(cost, amountIn(city, 100)) : 0;
  const { currency } = city;
  return {
    fare: { cost, discount, total: cost - discount, currency },
    fareRedemptions: discount ? [{ type: 'timeBased', amount: discount, currency }] : [],
  };
}

/** These riders don't pay a whole fare. */
const shares: Partial<Record<RiderType, number>> = {
  [RiderType.Infant]: 0,
  [RiderType.PersonalCareAttendant]: 0,
  [RiderType.Child]: 0.5,
  [RiderType.Senior]: 0.5,
};

export const windowAround = (ts: number): TimeWindow => ({
  ts,
  minTs: ts - 120,
  maxTs: ts + 300,
});

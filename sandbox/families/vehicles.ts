/*
 * Tells which way a ride's vehicle still has to go and where it is now. No movement is stored: on
 * each call, locate takes the ride's plan and the world's clock, works out the metres left on the
 * current line and follows the line up to that point. Both request routes build on locate, so they
 * agree for the same moment. The vehicle route only looks for the id among two crews.
 */
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { CurrentRoute } from '@/domain/records/CurrentRoute';
import type { Position } from '@/domain/records/Geometry';
import type { Request } from '@/domain/records/Request';
import type { VehicleLocation } from '@/domain/records/Vehicle';
import type { City } from '../cities';
import { crewOf } from '../crews';
import type { RiderCall } from '../frame/Call';
import { fail } from '../frame/Failure';
import { route, type Family } from '../frame/route';
import { encodeLine, follow, lengthOf, moveAside } from '../geometry';
import { boardingSeconds, rideAt } from '../ride';
import { offRoute, ridePlans } from '../ridePlans';
import { streetsOf } from '../streets';
import { metresPerSecond } from '../trip';
import { cityOf } from './organizations';
import { requests } from './requests';

const approachMetres = 1900;

/** Where the vehicle of a ride is, worked out from the clock. */
export const vehiclesFamily: Family = {
  routes: [
    route('GET vehicles/{id}', (call) => {
      const crews = [0, 1].map((index) => crewOf(call.world, call, index));
      const crew = crews.find(({ vehicle }) => vehicle.id === call.params.id);
      return crew?.vehicle ?? fail('NotFoundError', 'This vehicle can’t be found.');
    }),
    route('GET requests/{id}/vehicleLocation', (call): VehicleLocation => {
      const { position, bearing } = locate(call, call.params.id);
      return { location: { type: 'Point', coordinates: position }, bearing };
    }),
    route('GET requests/{id}/currentRoute', (call): CurrentRoute => {
      const { ahead, toDropoff, isOnBoard } = locate(call, call.params.id);
      const rest = isOnBoard ? ahead : toDropoff;
      const stopover = follow(toDropoff, lengthOf(toDropoff) / 2).position;
      // The stopover is the midpoint of the way to the dropoff and goes once half is driven: of
      // 4000 metres, it is listed with 2500 left but not with 2000.
      const isStillAhead = lengthOf(rest) > lengthOf(toDropoff) / 2;
      return {
        polylines: {
          ...(!isOnBoard && { routeToPickup: encodeLine(ahead) }),
          routeToDropoff: encodeLine(rest),
        },
        stopovers: isStillAhead ? [{ location: { type: 'Point', coordinates: stopover } }] : [],
      };
    }),
  ],
};

function locate(call: RiderCall, requestId: string) {
  const { world } = call;
  const request = call.record(requests, requestId);
  const plan = ridePlans(world).get(request.id);
  const { now } = world.clock;
  const state = plan && rideAt(plan, now);
  if (!state || state.vehicle === null) {
    return fail('NotFoundError', 'No vehicle is on its way yet.');
  }

  const { toPickup, toDropoff } = routesOf(cityOf(call.organizationId), request);
  const isOnBoard =
    state.status === RequestStatus.InProgress || state.status === RequestStatus.Completed;
  const line = isOnBoard ? toDropoff : toPickup;
  // On board, the share of the time left sets the distance. It counts from the end of boarding, so
  // the vehicle stands at the pickup until then. Before that, the distance is the time to pickup
  // multiplied by the speed.
  const leftMetres = isOnBoard
    ? shareLeft(now, state.pickupTs + boardingSeconds / plan.speed, state.dropoffTs) *
      lengthOf(line)
    : (state.pickupTs - now) * metresPerSecond * plan.speed;
  // After the pickup time the metres left would be negative; the floor of 0 keeps the vehicle at
  // the end of its line.
  const there = follow(line, lengthOf(line) - Math.max(0, leftMetres));

  const astray = offRoute(world);
  const isAstray = astray && now < astray.since + astray.seconds;
  const position = isAstray
    ? moveAside(there.position, there.bearing, astray.metres)
    : there.position;
  // A vehicle moved aside is no longer on the line, so its own position has to come first.
  const ahead = isAstray ? [position, ...there.ahead] : there.ahead;
  // With fewer than two points ahead, the position is given twice, so the line still has a start
  // and an end.
  return {
    position,
    bearing: there.bearing,
    ahead: ahead.length > 1 ? ahead : [position, position],
    toDropoff,
    isOnBoard,
  };
}

/**
 * Stays between 0 and 1: from 100 to 300 it gives 1 at 50, 0.5 at 200 and 0 at 350. The divisor is
 * at least 1, so equal times cause no division by zero.
 */
const shareLeft = (now: number, from: number, to: number) =>
  Math.min(1, Math.max(0, (to - now) / Math.max(1, to - from)));

/** The vehicle comes from the far side of the city. */
function routesOf(city: City, request: Request): { toPickup: Position[]; toDropoff: Position[] } {
  const pickup = (request.scheduledPickupLocation ?? request.requestedPickupLocation).coordinates;
  const dropoff = (request.scheduledDropoffLocation ?? request.requestedDropoffLocation)
    .coordinates;
  const streets = streetsOf(city);
  const [longitude, latitude] = city.centre;
  // The signs are opposite to the pickup's side of the centre: a pickup above it in both
  // coordinates asks for -9 and -5. The start is then found 1900 metres along the way from the
  // pickup to that corner, and the approach is routed back from there.
  const far = streets.corner(pickup[0] > longitude ? -9 : 9, pickup[1] > latitude ? -5 : 5);
  const away = streets.route(pickup, far);
  const start = follow(away, approachMetres).position;
  return { toPickup: streets.route(start, pickup), toDropoff: streets.route(pickup, dropoff) };
}

/*
 * Plans up to three ways between two places: on foot, by bus with walks, and by a called vehicle
 * to the bus. `planJourneys` chooses the ways without times, `optionOf` then puts their legs one
 * after another on the clock, and `legOf` measures each along the streets. A wish to arrive by a
 * time is planned forwards like any other and moved back as a whole afterwards.
 */
import { CreatedInterface } from '@/domain/enumerations/CreatedInterface';
import { JourneyOptionLegMode } from '@/domain/enumerations/JourneyOptionLegMode';
import { RequestIntentType } from '@/domain/enumerations/RequestIntentType';
import type { Position } from '@/domain/records/Geometry';
import type { JourneyOption, JourneyOptionLeg } from '@/domain/records/JourneyOption';
import type { City } from './cities';
import { flexServiceId } from './families/services';
import { encodeLine, lengthOf } from './geometry';
import { addressAt } from './places';
import { boardingSeconds } from './ride';
import { streetsOf } from './streets';

/**
 * A leg before it has times.
 */
type Way = { mode: JourneyOptionLegMode; from: Position; to: Position };

const metresPerSecond: Record<JourneyOptionLegMode, number> = {
  walk: 1.3,
  onDemand: 8,
  bus: 6,
  tram: 7,
  train: 12,
};
/** Until a vehicle comes that was called. */
const pickupSeconds = 300;
/** A bus leaves each stop at every quarter of an hour. */
const busInterval = 900;
/**
 * Metres along the streets, not in a straight line.
 */
const longestWalk = 2500;

export type JourneyWish = { start: Position; end: Position; ts: number; isArriveBy: boolean };

/** A walk alone where it isn't far, a bus with walks at both ends, and a ride to the bus. */
export function planJourneys(city: City, wish: JourneyWish): JourneyOption[] {
  const { start, end } = wish;
  const { Walk, Bus, OnDemand } = JourneyOptionLegMode;
  const streets = streetsOf(city);
  const boarding = streets.nearestCorner(start, isBusStop).position;
  const alighting = streets.nearestCorner(end, isBusStop).position;
  // Compares the coordinates as text, since two arrays are never equal by `===`. If both ends
  // share a stop, there is no bus to take, and a long way then yields no option at all.
  const isBusOfUse = boarding.join() !== alighting.join();

  const ways: Way[][] = [];
  if (lengthOf(streets.route(start, end)) < longestWalk) {
    ways.push([{ mode: Walk, from: start, to: end }]);
  }
  if (isBusOfUse) {
    const rest: Way[] = [
      { mode: Bus, from: boarding, to: alighting },
      { mode: Walk, from: alighting, to: end },
    ];
    // Both bus options share the same `rest` objects, which holds as long as `optionOf` just reads
    // them.
    ways.push([{ mode: Walk, from: start, to: boarding }, ...rest]);
    ways.push([{ mode: OnDemand, from: start, to: boarding }, ...rest]);
  }
  return ways.map((way) => optionOf(city, wish, way));
}

const isBusStop = ({ column, row }: { column: number; row: number }) =>
  column % 4 === 0 && row % 3 === 0;

function optionOf(city: City, wish: JourneyWish, ways: Way[]): JourneyOption {
  // Runs along as the time at which the rider is ready for the next leg.
  let ts = wish.ts;
  const planned = ways.map((way): JourneyOptionLeg => {
    if (way.mode === JourneyOptionLegMode.OnDemand) ts += pickupSeconds;
    // Rounds up to the next departure: ready at 1000 means leaving at 1800, while ready at exactly
    // 1800 means no wait. The wait lies between the legs and belongs to neither.
    if (way.mode === JourneyOptionLegMode.Bus) ts = Math.ceil(ts / busInterval) * busInterval;
    const leg = legOf(city, way, ts);
    ts = leg.endTs;
    return leg;
  });
  // Whoever wants to arrive by then begins earlier, and takes an earlier bus.
  const step = ways.some(({ mode }) => mode === JourneyOptionLegMode.Bus) ? busInterval : 1;
  // With a bus, the shift is a multiple of 900 so that departures stay on the quarter hour. A trip
  // of 2000 seconds moves back by 2700 and arrives 700 early; without a bus it moves by 2000 and
  // arrives on time.
  const shift = wish.isArriveBy ? Math.ceil((ts - wish.ts) / step) * step : 0;
  const legs = planned.map((leg) => ({
    ...leg,
    startTs: leg.startTs - shift,
    endTs: leg.endTs - shift,
  }));
  // The start is that of the first leg, so an option that begins with a called vehicle starts
  // after the wait for it, not at the wished time.
  return {
    createdInterface: CreatedInterface.Rider,
    intentType: wish.isArriveBy ? RequestIntentType.ArriveBy : RequestIntentType.LeaveAt,
    scheduledStartTs: legs[0]?.startTs ?? wish.ts,
    scheduledEndTs: legs.at(-1)?.endTs ?? wish.ts,
    requestedStartLocation: { type: 'Point', coordinates: wish.start },
    requestedStartAddress: addressAt(city, wish.start),
    requestedEndLocation: { type: 'Point', coordinates: wish.end },
    requestedEndAddress: addressAt(city, wish.end),
    legs,
    riders: [],
    accessibilityFeatures: [],
  };
}

function legOf(city: City, { mode, from, to }: Way, startTs: number): JourneyOptionLeg {
  const line = streetsOf(city).route(from, to);
  const travelDistanceM = Math.round(lengthOf(line));
  const boarding = mode === JourneyOptionLegMode.OnDemand ? boardingSeconds : 0;
  // 1200 metres take 200 seconds by bus, and 150 by called vehicle plus the time to board.
  // Rounding to whole seconds keeps the times of the following legs whole too, if the wish began
  // with a whole one.
  const duration = boarding + Math.round(travelDistanceM / metresPerSecond[mode]);
  return {
    mode,
    startTs,
    endTs: startTs + duration,
    duration,
    travelDistanceM,
    polyline: encodeLine(line),
    pickupLocation: { type: 'Point', coordinates: from },
    dropoffLocation: { type: 'Point', coordinates: to },
    pickupAddress: addressAt(city, from) ?? '',
    dropoffAddress: addressAt(city, to) ?? '',
    ...(mode === JourneyOptionLegMode.OnDemand && { routeGtfsId: `flex:${flexServiceId(city)}` }),
    ...(mode === JourneyOptionLegMode.Bus && {
      steps: line.slice(1, -1).map((place) => ({
        name: streetsOf(city).nearestCorner(place).name,
      })),
      interlineWithPreviousLeg: false,
      routeShortName: '14',
      routeLongName: 'Harbour – Hospital',
      routeColor: '1d5fa8',
      routeTextColor: 'ffffff',
    }),
  };
}

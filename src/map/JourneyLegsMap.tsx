/*
 * Draws the legs of a journey as lines and markers, with a start and an end pin on top of the
 * whole. Legs sorts them by mode into three passes, so walks come first, then rides, then transit,
 * whatever their order in the journey. Two memo layers decide what is drawn anew: the outer one
 * compares the props by value, the inner one only the journey's id.
 */
import { compareStructural } from 'mobx';
import { memo } from 'react';
import { LegMode } from '@/domain/enumerations/LegMode';
import type { OnDemandLeg, TransitLeg, WalkLeg } from '@/domain/records/Journey';
import { ErrorBoundary } from '@/ui/guards/ErrorBoundary';
import { DrivingPolyline } from './DrivingPolyline';
import {
  type DrawnJourney,
  findStop,
  getRouteColour,
  mapWalkingLegToWalkingInfo,
  type SimpleJourneyRoute,
} from './journeyRoute';
import { MapMarker } from './MapMarker';
import { MarkerTypes } from './MarkerTypes';
import { TransitPolyline } from './TransitPolyline';
import { WalkingPolyline } from './WalkingPolyline';

interface Props {
  /** Made from the same journey. */
  simpleJourneyRoute: SimpleJourneyRoute;
  /**
   * An equal copy renders nothing. A copy with the same id but other values renders the two pins
   * again and leaves the legs alone.
   */
  selectedJourney: DrawnJourney;
}

/** Draws a whole journey. When one of its parts can't be drawn, the others still show. */
export const JourneyLegsMap = memo(
  ({ simpleJourneyRoute, selectedJourney }: Props) => (
    <>
      <Legs journey={selectedJourney} />
      <MapMarker
        location={simpleJourneyRoute.requestedPickupLocation}
        markerType={MarkerTypes.StartMarker}
      />
      <MapMarker
        location={simpleJourneyRoute.requestedDropoffLocation}
        markerType={MarkerTypes.EndMarker}
      />
    </>
  ),
  compareStructural,
);
// The arrow function inside memo has no name of its own, so React's tools take it from here.
JourneyLegsMap.displayName = 'JourneyLegsMap';

/** A journey under way is read again and again, and keeps its legs as they were drawn first. */
const Legs = memo(
  ({ journey: { legs } }: { journey: DrawnJourney }) => (
    <>
      {legs.filter(isWalk).map((leg) => (
        <ErrorBoundary key={`${leg.mode}-${leg.polyline}`}>
          <Walk leg={leg} />
        </ErrorBoundary>
      ))}
      {legs.filter(isOnDemand).map((leg) => (
        <Ride key={leg.id} leg={leg} />
      ))}
      {legs.filter(isTransit).map((leg) => (
        <Transit key={`${leg.routeShortName}-${leg.initialStartTs}`} leg={leg} />
      ))}
    </>
  ),
  (before, after) => before.journey.id === after.journey.id,
);
Legs.displayName = 'Legs';

/**
 * The leg is mapped inside this component and not in Legs, because an error boundary catches only
 * what is thrown below it. An error in the mapping then costs this one walk.
 */
const Walk = ({ leg }: { leg: WalkLeg }) => (
  <WalkingPolyline walkingInfo={mapWalkingLegToWalkingInfo(leg)} />
);

/**
 * The boundary holds the line alone, since each MapMarker brings its own. A line that fails leaves
 * both markers standing.
 */
const Ride = ({
  leg: { requestedPickupLocation, requestedDropoffLocation },
}: {
  leg: OnDemandLeg;
}) => (
  <>
    <ErrorBoundary>
      <DrivingPolyline
        renderPolyline
        pickupLocation={requestedPickupLocation}
        dropoffLocation={requestedDropoffLocation}
      />
    </ErrorBoundary>
    <MapMarker location={requestedPickupLocation} markerType={MarkerTypes.PickupMarker} />
    <MapMarker location={requestedDropoffLocation} markerType={MarkerTypes.DropoffMarker} />
  </>
);

const Transit = ({ leg }: { leg: TransitLeg }) => {
  // Either stop can be missing. Its marker is then left out, and the line and the other marker are
  // still drawn.
  const [boarding, exit] = [findStop(leg.pickupLocation), findStop(leg.dropoffLocation)];
  // Both ends share the type and the route's colour, so they look the same.
  const marker = { markerType: MarkerTypes.FixedLegMarker, color: getRouteColour(leg.routeColor) };
  return (
    <>
      {boarding && <MapMarker location={boarding} {...marker} />}
      <ErrorBoundary>
        <TransitPolyline transitLeg={leg} />
      </ErrorBoundary>
      {exit && <MapMarker location={exit} {...marker} />}
    </>
  );
};

const isWalk = (leg: { mode: LegMode }): leg is WalkLeg => leg.mode === LegMode.Walk;
const isOnDemand = (leg: { mode: LegMode }): leg is OnDemandLeg => leg.mode === LegMode.OnDemand;
/**
 * Takes whatever is neither a walk nor a ride. A value added to LegMode would be drawn as transit
 * until it gets a guard of its own.
 */
const isTransit = (leg: { mode: LegMode }): leg is TransitLeg => !isWalk(leg) && !isOnDemand(leg);

import type { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import type { CreatedInterface } from '@/domain/enumerations/CreatedInterface';
import type { JourneyOptionLegMode } from '@/domain/enumerations/JourneyOptionLegMode';
import type { RequestIntentType } from '@/domain/enumerations/RequestIntentType';
import type { RiderType } from '@/domain/enumerations/RiderType';
import type { Count } from './Count';
import type { Point } from './Geometry';

/** A way of travelling that the planner offers, with one leg or several. */
export type JourneyOption = Partial<JourneyBounds> &
  JourneyEnds & {
    scheduledStartTs: number;
    scheduledEndTs: number;
    createdInterface: CreatedInterface;
    intentType: RequestIntentType;
    legs: JourneyOptionLeg[];
    riders: Count<RiderType>[];
    accessibilityFeatures: Count<AccessibilityFeature>[];
  };

export type JourneyOptionLeg = {
  mode: JourneyOptionLegMode;
  startTs: number;
  endTs: number;
  startMinTs?: number;
  startMaxTs?: number;
  endMinTs?: number;
  endMaxTs?: number;
  duration: number;
  travelDistanceM: number;
  /** An encoded line. */
  polyline?: string;
  pickupLocation?: Point;
  dropoffLocation?: Point;
  pickupAddress?: string;
  dropoffAddress?: string;
  /** For a ride on demand it is any prefix, a colon and the id of the service. */
  routeGtfsId?: string;
  steps?: { name: string }[];
  interlineWithPreviousLeg?: boolean;
  routeShortName?: string;
  routeLongName?: string;
  /** Six hexadecimal digits without "#", as the text's colour. */
  routeColor?: string;
  routeTextColor?: string;
};

export type JourneyBounds = {
  scheduledStartTs: number;
  scheduledMinStartTs: number;
  scheduledMaxStartTs: number;
  scheduledEndTs: number;
  scheduledMinEndTs: number;
  scheduledMaxEndTs: number;
};

export type JourneyEnds = {
  requestedStartLocation: Point;
  requestedStartAddress?: string;
  requestedStartLocationName?: string;
  requestedEndLocation: Point;
  requestedEndAddress?: string;
  requestedEndLocationName?: string;
};

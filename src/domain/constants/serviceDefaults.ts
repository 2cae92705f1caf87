// What the platform takes for a service that does not say otherwise.

export const DEFAULT_MIN_ADVANCE_BOOKING_SECONDS = 0;
/** Seconds after local midnight. */
export const DEFAULT_MIN_ADVANCE_BOOKING_TIME_OF_DAY = 0;
export const DEFAULT_MAX_ADVANCE_BOOKING_DAYS = 7;
/** How much longer a rider's trip may take for the sake of others. */
export const DEFAULT_DETOUR_FLEXIBILITY_SECONDS = 900;
/** How far other riders' time constraints may be overridden for an important ride, in seconds. */
export const DEFAULT_MAX_CONSTRAINT_OVERRIDE = 3600;

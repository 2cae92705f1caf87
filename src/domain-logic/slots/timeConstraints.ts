/*
 * Describes when the pickup and drop-off of a request may take place, and builds those
 * descriptions. A constraint is either an absolute window or a longest offset from the other stop,
 * and `type` tells the two apart. Leave-at requests fix the pickup and limit the drop-off relative
 * to it; arrive-by requests fix the drop-off and give the pickup either form.
 */
import { RequestIntentType } from '@/domain/enumerations/RequestIntentType';
import type { TimeWindow } from '@/domain-logic/request/Request';

export const TimeConstraintType = {
  Absolute: 'absolute',
  Relative: 'relative',
} as const;
/**
 * Shares its name with the object above and is derived from it, so a new entry there widens this
 * union too.
 */
export type TimeConstraintType = (typeof TimeConstraintType)[keyof typeof TimeConstraintType];

/** Where the limited stop lies: after the request's pickup, or before its drop-off. */
export const OffsetDirection = {
  After: 'after',
  Before: 'before',
} as const;
export type OffsetDirection = (typeof OffsetDirection)[keyof typeof OffsetDirection];

export type AbsoluteTimeConstraint = { type: typeof TimeConstraintType.Absolute } & TimeWindow;

/** The longest time between the request's two stops. */
export type RelativeTimeConstraint = {
  type: typeof TimeConstraintType.Relative;
  maxOffset: number;
  direction: OffsetDirection;
};

export type RequestTimeConstraints = LeaveAtConstraints | ArriveByConstraints;
export type LeaveAtConstraints = {
  type: typeof RequestIntentType.LeaveAt;
  pickupConstraint: AbsoluteTimeConstraint;
  dropoffConstraint: RelativeTimeConstraint;
};
export type ArriveByConstraints = {
  type: typeof RequestIntentType.ArriveBy;
  /**
   * Check `type` before reading `min` or `maxOffset`, since either form can occur here.
   */
  pickupConstraint: AbsoluteTimeConstraint | RelativeTimeConstraint;
  dropoffConstraint: AbsoluteTimeConstraint;
};

export const constrainLeaveAt = (
  pickupWindow: TimeWindow,
  longestRide: number,
): LeaveAtConstraints => ({
  type: RequestIntentType.LeaveAt,
  pickupConstraint: asConstraint(pickupWindow),
  dropoffConstraint: {
    type: TimeConstraintType.Relative,
    maxOffset: longestRide,
    direction: OffsetDirection.After,
  },
});

/**
 * A longest ride of 1800 becomes a pickup at most 1800 before the drop-off, in the unit the caller
 * used.
 */
export const constrainArriveByDetour = (
  dropoffWindow: TimeWindow,
  longestRide: number,
): ArriveByConstraints => ({
  type: RequestIntentType.ArriveBy,
  pickupConstraint: {
    type: TimeConstraintType.Relative,
    maxOffset: longestRide,
    direction: OffsetDirection.Before,
  },
  dropoffConstraint: asConstraint(dropoffWindow),
});

export const constrainArriveByWindow = (
  dropoffWindow: TimeWindow,
  pickupWindow: TimeWindow,
): ArriveByConstraints => ({
  type: RequestIntentType.ArriveBy,
  pickupConstraint: asConstraint(pickupWindow),
  dropoffConstraint: asConstraint(dropoffWindow),
});

/**
 * Copies the named fields, so later changes to the window's own fields don't reach the constraint.
 */
const asConstraint = ({ min, desired, max }: TimeWindow): AbsoluteTimeConstraint => ({
  type: TimeConstraintType.Absolute,
  min,
  desired,
  max,
});

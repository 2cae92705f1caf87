import type { RequestTimeConstraints } from '@/domain-logic/slots/timeConstraints';
import { RequestConstraintsBuilder } from './RequestConstraintsBuilder';
import { RequestConstraintUtils } from './RequestConstraintUtils';

const T = 100_000;
const window = { min: 1000, desired: 1200, max: 1500 };
const later = { min: T - 720, desired: T - 420, max: T + 180 };
const request = { id: 'r1', travelDuration: 1200, travelDurationFlexibility: 300 };

test.each([
  [1300, { min: 1100, desired: 1300, max: 1600 }],
  [1200, window],
  [900, window],
])('a stored pickup window is not wanted before %d', (notBeforeTs, expected) => {
  const stored = { ...request, unmatchedPickupWindow: window };
  expect(RequestConstraintsBuilder.buildForUnmatched(stored, 'leaveAt', notBeforeTs)).toEqual({
    type: 'leaveAt',
    pickupConstraint: { type: 'absolute', ...expected },
    dropoffConstraint: { type: 'relative', maxOffset: 1500, direction: 'after' },
  });
});

test('the pickup of an arrive-by request has a window only when the request says so', () => {
  const stored = { ...request, matchedPickupWindow: window, matchedDropoffWindow: later };
  const dropoffConstraint = { type: 'absolute', ...later };
  expect(RequestConstraintsBuilder.buildForMatched(stored, 'arriveBy')).toEqual({
    type: 'arriveBy',
    pickupConstraint: { type: 'relative', maxOffset: 1500, direction: 'before' },
    dropoffConstraint,
  });
  const windowed = { ...stored, arriveByPickupConstraintType: 'window' as const };
  expect(RequestConstraintsBuilder.buildForMatched(windowed, 'arriveBy')).toEqual({
    type: 'arriveBy',
    pickupConstraint: { type: 'absolute', ...window },
    dropoffConstraint,
  });
});

const windowed = { ...request, arriveByPickupConstraintType: 'window' as const };

test.each([
  [() => RequestConstraintsBuilder.buildLeaveAtUnmatched(request, 0), 'Unmatched', 'pickup'],
  [() => RequestConstraintsBuilder.buildArriveByUnmatched(windowed), 'Unmatched', 'dropoff'],
  [() => RequestConstraintsBuilder.buildLeaveAtMatched(request), 'Matched', 'pickup'],
  [
    () =>
      RequestConstraintsBuilder.buildArriveByMatched({ ...windowed, matchedDropoffWindow: later }),
    'Matched',
    'pickup',
  ],
])('%s fails: %s request without its %s window', (build, stage, stop) => {
  expect(build).toThrow(
    expect.objectContaining({
      name: 'UnexpectedError',
      message: `Internal Server Error: ${stage} request missing ${stop} window`,
      metadata: { requestId: 'r1' },
    }),
  );
});

const leaveAt: RequestTimeConstraints = {
  type: 'leaveAt',
  pickupConstraint: { type: 'absolute', ...window },
  dropoffConstraint: { type: 'relative', maxOffset: 1800, direction: 'after' },
};
const byDetour: RequestTimeConstraints = {
  type: 'arriveBy',
  pickupConstraint: { type: 'relative', maxOffset: 1500, direction: 'before' },
  dropoffConstraint: { type: 'absolute', ...later },
};
const byWindow: RequestTimeConstraints = {
  ...byDetour,
  pickupConstraint: { type: 'absolute', ...window },
};

test.each([
  [leaveAt, undefined, [1000, 1500, 2200, 3300, 1200]],
  [leaveAt, 900, [1000, 1500, 2100, 3300, 1200]],
  [leaveAt, 0, [1000, 1500, 1200, 3300, 1200]],
  [leaveAt, 1600, [1000, 1500, 2800, 3400, 1200]],
  [byDetour, 1600, [T - 2220, T - 1020, T - 720, T + 180, T - 1620]],
  [byWindow, undefined, [1000, 1500, T - 720, T + 180, 1200]],
])('the bounds of %j with pickup %p', (constraints, pickupTs, bounds) => {
  expect([
    RequestConstraintUtils.getEarliestSchedulablePickupTs(constraints),
    RequestConstraintUtils.getLatestSchedulablePickupTs(constraints, 1200),
    RequestConstraintUtils.getEarliestSchedulableDropoffTs(constraints, 1200, pickupTs),
    RequestConstraintUtils.getLatestSchedulableDropoffTs(constraints, pickupTs),
    RequestConstraintUtils.getDesiredPickupTs(constraints, 1200),
  ]).toEqual(bounds);
});

import { FlagDownConstants } from './FlagDownConstants';
import { RequestConstraints } from './RequestConstraints';

const T = 100_000;
const request = {
  id: 'r1',
  serviceId: 's1',
  travelDuration: 1200,
  travelDurationFlexibility: 300,
  acceptedFlexBackward: 300,
  acceptedFlexForward: 600,
};
const searchFlex = { searchFlexBackward: 600, searchFlexForward: 300 };
const boardingInfo = { baseBoardingTime: 90, accessibilityFeatures: [] };
const automatic = 'automaticUsingSearchFlex';
const manual = 'manualWithNegotiation';

const asWindow = (...[min, desired, max]: readonly number[]) => ({
  type: 'absolute',
  min,
  desired,
  max,
});
const detour = { type: 'relative', maxOffset: 1500, direction: 'before' };

test.each([
  [1100, automatic, true, 1300],
  [1100, automatic, false, 1400],
  [5000, automatic, true, 5000],
  [5000, automatic, false, 5300],
  [1100, manual, true, 1100],
  [1100, manual, false, 1400],
] as const)(
  'an unmatched pickup for %d with %s windows, walk from creation %p, is wanted at %d',
  (requestedPickupTs, flexWindowType, isWalkingFromCreation, desired) => {
    const constraints = RequestConstraints.buildForUnmatched(
      { intentType: 'leaveAt', requestedPickupTs, ...searchFlex },
      request,
      boardingInfo,
      { estimateCreatedTs: 1000, maxPickupWalkingDuration: 300, maxDropoffWalkingDuration: 0 },
      isWalkingFromCreation,
      flexWindowType,
    );
    expect(constraints).toEqual({
      type: 'leaveAt',
      pickupConstraint: asWindow(desired - 600, desired, desired + 300),
      dropoffConstraint: { type: 'relative', maxOffset: 1500, direction: 'after' },
    });
  },
);

test('a vehicle that was flagged down has its own flexibility until the match', () => {
  const flaggedDown = { ...request, flagDownDutyId: 'd1' };
  const timing = { intentType: 'leaveAt' as const, requestedPickupTs: T, ...searchFlex };
  const walk = { estimateCreatedTs: 0, maxPickupWalkingDuration: 0 };
  expect(
    RequestConstraints.buildLeaveAtUnmatched(timing, flaggedDown, walk, true, automatic)
      .dropoffConstraint.maxOffset,
  ).toBe(1200 + FlagDownConstants.FLAG_DOWN_PRE_MATCH_TRAVEL_DURATION_FLEXIBILITY);
  const service = {
    buildNextAvailableRequestsForNow: false,
    scheduledRequestFlexWindowType: manual,
  };
  expect(
    RequestConstraints.buildLeaveAtMatched(
      { ...timing, endpoint: 'scheduled' },
      flaggedDown,
      service as never,
    ).dropoffConstraint.maxOffset,
  ).toBe(1500);
});

test.each([
  [{}, detour, asWindow(T - 720, T - 420, T + 180)],
  [{ searchFlexBackward: 200 }, detour, asWindow(T - 320, T - 320, T + 180)],
  [
    { arriveByPickupConstraintType: 'window' },
    asWindow(T - 2100, T - 2100, T - 1500),
    asWindow(T - 720, T - 270, T + 180),
  ],
  [
    { arriveByPickupConstraintType: 'window', arriveByPickupConstraintFlex: 0 },
    asWindow(T - 1500, T - 1500, T - 1500),
    asWindow(T - 720, T - 270, T + 180),
  ],
  [
    { arriveByPickupConstraintType: 'window', searchFlexForward: 301 },
    asWindow(T - 2100, T - 2100, T - 1500),
    asWindow(T - 720, T - 269.5, T + 181),
  ],
] as const)('an unmatched drop-off with %j', (own, pickupConstraint, dropoffConstraint) => {
  const timing = { intentType: 'arriveBy' as const, requestedDropoffTs: T, ...searchFlex, ...own };
  expect(
    RequestConstraints.buildArriveByUnmatched(timing, request, boardingInfo, 120, automatic),
  ).toEqual({ type: 'arriveBy', pickupConstraint, dropoffConstraint });
});

const service = {
  ...boardingInfo,
  buildNextAvailableRequestsForNow: true,
  scheduledRequestFlexWindowType: automatic,
} as const;
const manualService = { ...service, scheduledRequestFlexWindowType: manual } as const;
const scheduledFirst = { initialScheduledPickupTs: 2600, initialScheduledDropoffTs: T };

test.each([
  ['nextAvailable', service, scheduledFirst, [1700, 2000, 3200]],
  ['scheduled', service, scheduledFirst, [2300, 2600, 3200]],
  ['scheduled', manualService, {}, [1700, 2000, 2600]],
  ['scheduled', service, { recurrenceId: 'x' }, [1700, 2000, 2600]],
  ['scheduled', service, {}, null],
  ['nextAvailable', manualService, {}, null],
] as const)('a matched pickup, %s, with %j and %j', (endpoint, itsService, own, window) => {
  const build = () =>
    RequestConstraints.buildForMatched(
      { intentType: 'leaveAt', requestedPickupTs: 2000, endpoint },
      { ...request, ...own },
      itsService,
    );
  if (window) expect(build()?.pickupConstraint).toEqual(asWindow(...window));
  else {
    expect(build).toThrow(
      expect.objectContaining({
        name: 'InternalServerError',
        message: expect.stringContaining('without initial scheduled timestamp'),
        metadata: { requestId: 'r1' },
      }),
    );
  }
});

test.each([
  [service, scheduledFirst, [T - 300, T, T + 600]],
  [manualService, {}, [T + 700, T + 700, T + 1600]],
  [service, { recurrenceId: 'x', acceptedFlexBackward: 900 }, [T + 100, T + 700, T + 1600]],
] as const)('a matched drop-off with %j and %j', (itsService, own, window) => {
  const constraints = RequestConstraints.buildForMatched(
    { intentType: 'arriveBy', requestedDropoffTs: T + 1000, endpoint: 'nextAvailable' },
    { ...request, ...own },
    itsService,
  );
  expect(constraints).toEqual({
    type: 'arriveBy',
    pickupConstraint: detour,
    dropoffConstraint: asWindow(...window),
  });
});

test('what no rule covers gives nothing', () => {
  const timing = { intentType: 'arriveBy' as const, requestedDropoffTs: T, ...searchFlex };
  const unknown = { ...timing, arriveByPickupConstraintType: 'other' as never };
  expect(
    RequestConstraints.buildArriveByUnmatched(unknown, request, boardingInfo, 0, manual),
  ).toBeUndefined();
  expect(
    RequestConstraints.buildForMatched({ intentType: 'other' } as never, request, service),
  ).toBeUndefined();
});

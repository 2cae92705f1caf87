import type { Request } from './Request';
import { ManualIntervention } from './ManualIntervention';
import { RequestSemantics } from './RequestSemantics';

const NOW_TS = 1_800_000_000;

beforeEach(() => jest.useFakeTimers({ now: NOW_TS * 1000 }));
afterEach(() => jest.useRealTimers());

const awaitingSince = (ts: number) => [
  { dispatchStatus: 'unscheduled' as const, ts: 0 },
  { dispatchStatus: 'awaitingDispatch' as const, ts },
];

test.each<[Partial<Request>, boolean]>([
  [{ status: 'accepted', isExternallyDispatched: true }, true],
  [{ status: 'arriving' }, true],
  [{ status: 'arriving', isExternallyDispatched: true }, false],
  [{ status: 'inProgress', dispatchStatus: 'onHold' }, false],
  [{ status: 'processing' }, false],
  [{ status: 'processing', statusChanges: awaitingSince(0) }, false],
  [{ status: 'serviceDisruption', dispatchStatus: 'offeredToFleet' }, true],
  [{ status: 'processing', dispatchStatus: 'awaitingDispatch', statusChanges: [] }, false],
  [
    {
      status: 'processing',
      dispatchStatus: 'awaitingDispatch',
      statusChanges: awaitingSince(NOW_TS - 900),
    },
    false,
  ],
  [
    {
      status: 'processing',
      dispatchStatus: 'awaitingDispatch',
      statusChanges: awaitingSince(NOW_TS - 901),
    },
    true,
  ],
])('whether %j may move to another vehicle: %p', (request, isAllowed) => {
  expect(RequestSemantics.isRematchingAllowed(request as Request)).toBe(isAllowed);
});

test.each<[Pick<Request, 'isExternallyDispatched' | 'externalDispatchFleetId'>, boolean]>([
  [{ isExternallyDispatched: false, externalDispatchFleetId: 'f1' }, false],
  [{ isExternallyDispatched: undefined, externalDispatchFleetId: 'f1' }, false],
  [{ externalDispatchFleetId: 'f1' }, true],
  [{ externalDispatchFleetId: '' }, false],
])('a field that is there decides over an external fleet: %p', (request, isExternal) => {
  expect(RequestSemantics.isExternallyDispatched(request)).toBe(isExternal);
});

test('a request keeps the windows of its first match only with both first times', () => {
  const request = {
    status: 'serviceDisruption' as const,
    matchedPickupWindow: { min: 1, desired: 2, max: 3 },
    initialScheduledPickupTs: 0,
  };
  expect(RequestSemantics.isKeepingOriginalFlexWindow(request)).toBe(false);
  const complete = { ...request, initialScheduledDropoffTs: 10 };
  expect(RequestSemantics.isKeepingOriginalFlexWindow(complete)).toBe(true);
  expect(RequestSemantics.isKeepingOriginalFlexWindow({ ...complete, status: undefined })).toBe(
    false,
  );
});

test('the time that the rider left open follows from the ride', () => {
  const arriveBy = RequestSemantics.wrapDesiredTime(10_000, 'arriveBy');
  expect(arriveBy).toEqual({ requestedDropoffTs: 10_000, intentType: 'arriveBy' });
  expect(RequestSemantics.buildRequestedTimes(arriveBy!, 1200)).toEqual({
    intentType: 'arriveBy',
    requestedPickupTs: 8800,
    requestedDropoffTs: 10_000,
  });
  const leaveAt = { intentType: 'leaveAt' as const, requestedPickupTs: 10_000 };
  expect(RequestSemantics.buildRequestedTimes(leaveAt, 1200)?.requestedDropoffTs).toBe(11_200);
  expect(RequestSemantics.getDesiredTs({ intentType: 'other' } as never)).toBeUndefined();
});

test.each([
  ['processing', 'unscheduled', NOW_TS + 3600, true],
  ['processing', 'unscheduled', NOW_TS + 3601, false],
  ['serviceDisruption', 'onHold', NOW_TS - 10, true],
  ['processing', 'offeredToFleet', NOW_TS, false],
  ['accepted', 'unscheduled', NOW_TS, false],
] as const)('a %s and %s request for %d can be force-matched: %p', (status, dispatch, ts, can) => {
  expect(ManualIntervention.canRequestBeForceMatched(status, dispatch, ts)).toBe(can);
});

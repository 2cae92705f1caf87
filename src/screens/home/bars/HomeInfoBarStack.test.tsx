/*
 * Checks HomeInfoBarStack by the labels it shows and by the calls to its review callback. The draw
 * helper fills the MobX stores, renders the stack and lets the first tip look-up finish; pass then
 * moves the fake clock by minutes, which drives the later look-ups. The stores are real and
 * outlive a test, while the tip check, the root navigation state and the journey requests are
 * mocked. The hooks therefore set defaults before each test and tidy up after it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { RootNavigation } from '@/app/navigation/RootNavigation';
import { ApiStore } from '@/app/requests/ApiStore';
import { getActiveJourney } from '@/app/requests/journeys';
import { RequestStore } from '@/app/rides/RequestStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { TipHelper } from '@/app/tips/TipHelper';
import { TipStore } from '@/app/tips/TipStore';
import type { Journey } from '@/domain/records/Journey';
import type { Organization } from '@/domain/records/Organization';
import type { Request } from '@/domain/records/Request';
import { MINUTE, toMilliseconds } from '@/domain/time/units';
import { HomeInfoBarStack } from './HomeInfoBarStack';

jest.mock('@/app/requests/journeys');
jest.mock('@/ui/navigation/useNavigateToScreen', () => ({ useNavigateToScreen: () => () => {} }));
const canTip = jest.spyOn(TipHelper, 'checkRiderCanTip');
const getRootState = jest.spyOn(RootNavigation.navigationRef, 'getRootState');
const openReview = jest.fn();

/**
 * Uses the id as estimateId too, which is how a journey made with journeyOf('next') comes to hold
 * the ride 'next'.
 */
const ride = (id: string, fields: Partial<Request>) =>
  ({
    id,
    estimateId: id,
    estimatedPickupTime: { ts: 0 },
    requestedPickupTs: 0,
    ...fields,
  }) as Request;
const toReview = ride('last', { status: 'completed', shouldRiderReview: true });
const reviewed = ride('last', { status: 'completed', shouldRiderReview: false });
const active = ride('next', { status: 'arriving' });
const journeyOf = (estimateId: string) =>
  ({ legs: [{ mode: 'onDemand', estimateId }] }) as unknown as Journey;

/**
 * Waits for the promises that settle along the way as well as for the timers. With 0 no time
 * passes, but answers already on their way arrive.
 */
const pass = (minutes: number) =>
  act(() => jest.advanceTimersByTimeAsync(toMilliseconds(minutes * MINUTE)));
const draw = async (
  requests: Request[],
  journey: Journey | null = null,
  { faqUrl = 'https://faq.example' as string | null, isLoaded = true } = {},
) => {
  // The stores are filled before the render, so the first drawing already sees the rides. Each
  // ride is copied, so that a change to a stored ride's fields doesn't reach the constants the
  // tests share.
  runInAction(() => {
    RequestStore.requestMap.replace(requests.map((each) => [each.id, { ...each }]));
    RequestStore.isLoaded = isLoaded;
    JourneyStore.activeJourney = journey;
  });
  // The next ride is read once, here. A later change in RequestStore doesn't alter this prop.
  await render(
    <HomeInfoBarStack
      nextRequest={RequestStore.activeRequest ?? undefined}
      organization={{ name: 'Harbour', faqUrl } as Organization}
      handleNavigateReview={openReview}
      handleNavigateTip={() => {}}
      handleNavigateWebView={() => {}}
    />,
  );
  await pass(0);
};
/**
 * Labels come in the order they are drawn, so the expected lists check the order of the bars too.
 */
const bars = () => screen.queryAllByRole('button').map(({ props }) => props.accessibilityLabel);

// By default the rider can't tip, no route is open and the ride 'last' is known to have no tip.
// Without that null entry the rating bar would stay hidden.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  canTip.mockResolvedValue(false);
  getRootState.mockReturnValue({ routes: [] } as never);
  TipStore.updateRequestTipsMap('last', null);
});
// The connection has to come back, or the bars of the next test would be disabled. The journey
// needs no clearing here, since draw sets it anew.
afterEach(() => {
  RequestStore.clear();
  runInAction(() => (ApiStore.connected = true));
});

const WELCOME = 'Welcome to Harbour! Tap to learn more.';
const RATE = 'How was your last trip? Tap to rate';
const ARRIVING = 'Driver is arriving';
const JOURNEY = 'Current Trip';
// With a journey of 'other' the ride 'next' is no part of it, so both get a bar; with a journey of
// 'next' the ride's bar stands for both. In the last row there is no ride, so the journey shows
// its own bar.
test.each([
  { what: 'a newcomer', requests: [], seen: [WELCOME] },
  { what: 'a newcomer without a guide', requests: [], more: { faqUrl: null }, seen: [] },
  { what: 'a rider not yet known', requests: [], more: { isLoaded: false }, seen: [] },
  { what: 'a ride that is done with', requests: [reviewed], seen: [] },
  { what: 'a ride to rate and one to come', requests: [toReview, active], seen: [RATE, ARRIVING] },
  { what: 'a ride and a journey', requests: [active], journey: 'other', seen: [ARRIVING, JOURNEY] },
  { what: 'a ride of a journey', requests: [active], journey: 'next', seen: [ARRIVING] },
  { what: 'a journey', requests: [], journey: 'next', seen: [JOURNEY] },
])('$what: $seen', async ({ requests, journey, more, seen }) => {
  await draw(requests, journey ? journeyOf(journey) : null, more);
  expect(bars()).toEqual(seen);
});

test('without a connection the bars can be read, not pressed', async () => {
  runInAction(() => (ApiStore.connected = false));
  await draw([active]);
  expect(screen.getByRole('button', { name: ARRIVING })).toBeDisabled();
});

test('the review opens by itself once, when it is known that a tip is possible', async () => {
  // The first look-up says no and the later ones yes, so drawing alone opens nothing.
  canTip.mockResolvedValueOnce(false).mockResolvedValue(true);
  await draw([toReview]);
  expect(openReview).not.toHaveBeenCalled();

  // The look-up of the ride's tip gets no answer.
  await act(() => TipStore.clear());
  // This look-up learns that a tip is possible but finds no entry for the ride, which isn't taken
  // as "no tip".
  await pass(1);
  // The entry by itself starts nothing. It is read by the look-up a minute later.
  await act(() => TipStore.updateRequestTipsMap('last', null));
  expect(openReview).not.toHaveBeenCalled();
  await pass(1);
  expect(openReview.mock.calls).toMatchObject([
    [{ request: { id: 'last' }, canRiderTip: true, title: 'Review Ride' }],
  ]);
  // The look-up that succeeded stopped the polling, so more time brings no second review.
  await pass(5);
  expect(openReview).toHaveBeenCalledTimes(1);
});

test('the review of a ride waits for the end of its journey, known or not yet', async () => {
  // Only with this flag does the prompt refresh the active journey before it decides.
  AuthenticatorHelper.organization = { featureFlags: ['multimodal'] } as Organization;
  canTip.mockResolvedValue(true);
  jest
    .mocked(getActiveJourney)
    .mockRejectedValueOnce(new Error('no answer'))
    .mockResolvedValue([journeyOf('last')]);
  // The first request for the journey fails. A later look-up gets the journey with a leg for
  // 'last', and from then on the review waits for its end.
  await draw([toReview]);
  await pass(5);
  expect(openReview).not.toHaveBeenCalled();
  // The journey keeps its own bar although it holds the ride to rate: only the next ride is
  // compared with it.
  expect(bars()).toEqual([RATE, JOURNEY]);

  // The clock isn't moved here. The end of the journey is enough to let the waiting review open.
  await act(() => JourneyStore.setActiveJourney(null));
  expect(openReview).toHaveBeenCalledTimes(1);
});

test('no review opens over another one, after a tip, or once the bar is gone', async () => {
  canTip.mockResolvedValue(true);
  getRootState.mockReturnValue({ routes: [{ name: 'GroupReview' }] } as never);
  await draw([toReview]);
  await pass(2);
  getRootState.mockReturnValue({ routes: [] } as never);
  // A tip of 0 is still a tip: the prompt opens only while the entry is exactly null.
  await act(() => TipStore.updateRequestTipsMap('last', { amount: 0, currency: 'usd' } as never));
  await pass(2);
  await act(() => TipStore.updateRequestTipsMap('last', null));

  // The bar goes while the answer is still on its way.
  let answer = (_: boolean) => {};
  // Keeps the promise's resolve function, so that the test can answer after the unmount.
  canTip.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await pass(1);
  await screen.unmount();
  await act(async () => answer(true));
  expect(openReview).not.toHaveBeenCalled();
});

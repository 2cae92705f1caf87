/*
 * Covers what the callers of `sendChange` tell when the platform refuses a call, or carries it out
 * and the answer gets lost. `control` arranges and inspects the platform's records, and `disturb`
 * spoils a coming call picked by method and path. So a disturbance has to be set before the call
 * it is meant for, and the tests depend on that order.
 */
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Journey } from '@/domain/records/Journey';
import type { Request } from '@/domain/records/Request';
import { shareStandIn } from '../../../test/standIn';
import { wishRide } from '../../../test/wishRide';
import { isOutcomeUnknown } from './isOutcomeUnknown';
import { cancelJourney, getJourney, postJourney } from './journeys';
import { createReview } from './reviews';
import { cancelRequest, createTip } from './rides';

const platform = shareStandIn();
beforeEach(async () => {
  await platform.control('POST', 'reset', { seed: 'empty' });
  await platform.signIn();
  await AuthenticatorHelper.fetchUserData();
});

const reason = 'other';
const cancelRide = (id: string) => cancelRequest(id, { cancelledBy: 'rider', reason });
const tip = { amount: 200, currency: 'cad' };

test.each([
  { path: 'requests/*/cancellation', status: 'accepted', change: cancelRide, told: { reason } },
  {
    path: 'requests/*/tip',
    status: 'completed',
    change: (id: string) => createTip(id, tip),
    told: tip,
  },
])('$path counts as made only if it was, when its answer gets lost', async (row) => {
  const { id } = await platform.control<Request>('POST', 'rides');
  await platform.control('POST', `requests/${id}/status`, { status: row.status });
  // Nothing was made, so the look finds no cancellation, or fails with 404 for the tip. Either way
  // the first error reaches the caller.
  await platform.disturb('POST', row.path, { refuse: true });
  await expect(row.change(id)).rejects.toThrow();
  await platform.disturb('POST', row.path, { lose: true });
  expect(await row.change(id)).toMatchObject(row.told);
});

test('a tip of which nobody heard is the ride’s tip, whatever amount comes after it', async () => {
  const { id } = await platform.control<Request>('POST', 'rides');
  await platform.control('POST', `requests/${id}/status`, { status: 'completed' });
  await platform.disturb('POST', 'requests/*/tip', { lose: true });
  // With the look refused too, the first try must fail, although the platform now holds a tip of
  // 200.
  await platform.disturb('GET', 'requests/*/tip', { refuse: true });
  await expect(createTip(id, tip)).rejects.toThrow();

  // The platform refuses another tip. What became of the first one isn't known yet.
  await platform.disturb('GET', 'requests/*/tip', { refuse: true });
  // The look runs because the platform turns down a second tip, but it gets no answer either.
  // `sendChange` then throws the look's failure instead of the refusal, which would suggest that
  // no tip was given.
  const unknown = await createTip(id, { ...tip, amount: 500 }).catch((error: unknown) => error);
  expect(isOutcomeUnknown(unknown)).toBe(true);
  // Now the look gets through and answers the tip of 200, not the 500 asked for.
  expect(await createTip(id, { ...tip, amount: 500 })).toEqual(tip);
});

test('a review of which nobody heard is not sent again', async () => {
  const { id, riderId } = await platform.control<Request>('POST', 'rides');
  await platform.control('POST', `requests/${id}/status`, { status: 'completed' });
  const send = () =>
    createReview({ requestId: id, reviewerId: riderId, comment: null, rating: 1, tags: [] });
  await platform.disturb('POST', 'reviews', { lose: true });
  // Keeps `isMade` from settling the matter, so the first send rejects. The ride stays in `tried`,
  // as it is added before the post.
  await platform.disturb('GET', 'requests/*', { refuse: true });
  await expect(send()).rejects.toThrow();

  // Finds the ride in `tried`, asks the platform first, and returns without posting since no
  // review is wanted any more.
  await send();
  const calls = await platform.control<{ path: string }[]>('GET', 'calls');
  expect(calls.filter(({ path }) => path.includes('reviews'))).toHaveLength(1);
});

/**
 * The booking has to survive an answer that never comes as well as answers whose body can't be
 * used.
 */
const NO_ANSWERS = [{ lose: true }, { body: 'record' }, { body: 'id' }];
test.each(NO_ANSWERS)(
  'a journey is booked once, and cancelled, with answers that %j',
  async (effect) => {
    const { estimate } = await wishRide();
    const { ts } = estimate.estimatedPickupTime;
    const journey = {
      scheduledStartTs: ts,
      scheduledMinStartTs: ts,
      scheduledMaxEndTs: ts + 3600,
      legs: [{ ...estimate, mode: 'onDemand', estimateId: estimate.id }],
      paymentMethodId: null,
    } as unknown as Journey;

    await platform.disturb('POST', 'journeys', effect);
    const { id, requestIds } = await postJourney(journey);
    expect(requestIds).toHaveLength(1);
    await platform.disturb('PATCH', 'journeys/*', effect);
    const cancellation = { cancelledBy: 'rider', cancellationReason: reason };
    await cancelJourney(id, cancellation);
    // Reads the journey before its own GET is disturbed, to show that the cancellation took hold
    // on the platform.
    expect((await getJourney(id)).cancelledTs).toBeGreaterThan(0);
    // Nor does such an answer take the place of the journey that was booked.
    await platform.disturb('GET', 'journeys/*', effect);
    await expect(getJourney(id)).rejects.toThrow();
  },
);

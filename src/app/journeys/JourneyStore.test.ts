/*
 * Drives the journey store, the id matching and the purchase of a journey against one simulated
 * platform shared by the tests. A test searches through the store singleton, prices the rides of
 * the mixed journey it finds, books it, and then compares what the store shows with what the
 * platform has recorded. Faults registered beforehand make chosen requests fail, lose their answer
 * or wait, so their path, count and order decide which step breaks. The singleton and the platform
 * both outlive a test and are reset before the next one. Tests of time limits replace the clock
 * and have to put it back.
 */
import type { EstimateInput } from '@/app/booking/EstimateInput';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { buildPoint } from '@/domain/geography/buildPoint';
import type { Journey, OnDemandLeg, TransitLeg } from '@/domain/records/Journey';

import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import { purchaseRequest } from '@/app/rides/purchaseRequest';
import { RequestStore } from '@/app/rides/RequestStore';
import { Time } from '@/domain/time/Time';
import { MINUTE } from '@/domain/time/units';
import { shareStandIn } from '../../../test/standIn';
import { wishRide } from '../../../test/wishRide';
import { isTransitLeg } from './JourneyLegHelpers';
import { JourneyStore, JourneyStoreClass } from './JourneyStore';
import { keepJourneyIds } from './keepJourneyIds';
import { fetchEstimatesforOnDemandLegs } from './legEstimates';
import { purchaseJourney } from './purchaseJourney';

// Jest hoists this call above the imports, so the modules loaded there already get these values.
jest.mock('@/app/requests/timeouts', () => ({ READ_TIMEOUT: 1, WRITE_TIMEOUT: 1 }));

/**
 * It names no pickup time, so the planner is asked for the present moment, while the trip the
 * store remembers has a null time. Two searches made seconds apart therefore still count as the
 * same trip.
 */
const TRIP: EstimateInput = {
  requestedPickupLocation: buildPoint(-123.1141, 49.2786),
  requestedPickupAddress: 'Here',
  requestedDropoffLocation: buildPoint(-123.08, 49.27),
  requestedDropoffAddress: 'There',
  requestedDropoffLocationName: 'Library',
};

/** No bus leaves while a test runs. */
const PLANNED = { ...TRIP, requestedPickupTs: 2_000_000_700 };

const platform = shareStandIn();
// The order matters: the reset comes before the sign-in, and user data can be read only once
// somebody is signed in. Ending the session empties the store's list of found journeys, from which
// a later search would otherwise hand out ids of the test before.
beforeEach(async () => {
  await platform.control('POST', 'reset', { seed: 'empty' });
  await platform.signIn();
  await AuthenticatorHelper.fetchUserData();
  JourneyStore.endSession();
});
// Without a ride to come nothing is polled any more.
afterEach(() => RequestStore.clear());

const control = <T>(method: string, call: string, body?: object) =>
  platform.control<T>(method, call, body);
/**
 * The id in the answer is needed to release a fault that holds a request back. Without a count the
 * fault stays in force for the searches that follow in the same test.
 */
const fail = (fault: object) => control<{ id: string }>('POST', 'faults', fault);
/**
 * In seconds, counted from the clock at the moment of the call, so call it inside a running test
 * and not while a table of cases is built.
 */
const inMinutes = (minutes: number) => Time.getNowTs() + minutes * MINUTE;
const getRide = (journey: Journey) => journey.legs.find(({ mode }) => mode === 'onDemand')!;

describe('the options', () => {
  // The answers are laid over the ride, but only bikes may get through: the mode stays onDemand
  // and the notes stay null. With no riders in the trip, one is assumed.
  test('carry the booking’s answers, but none that would change the ride', async () => {
    await JourneyStore.fetchJourneys(TRIP, { bikes: 2, mode: 'walk', notes: 'no' });
    const [mixed] = JourneyStore.mixedJourneys;
    expect(mixed).toMatchObject({ requestedEndLocationName: 'Library', riders: [{ count: 1 }] });
    expect(getRide(mixed!)).toMatchObject({ bikes: 2, mode: 'onDemand', notes: null });
    expect(JourneyStore.transitJourneys).toHaveLength(1);
  });

  test('stay when a refresh fails, and go when the trip is another one', async () => {
    await JourneyStore.fetchJourneys(TRIP, null);
    const options = JourneyStore.journeyEstimates;
    await fail({ path: 'journeyOptions', effect: { status: 500 } });
    await JourneyStore.fetchJourneys({ ...TRIP }, null);
    // Identity is checked, not equality: a failed search must leave the very same array in place.
    // The copied trip shows that trips are compared by content, not by reference.
    expect(JourneyStore.journeyEstimates).toBe(options);
    // The fault is still in force. A new pickup time makes it another trip, so the options are
    // dropped before the request goes out and the failure brings nothing back.
    await JourneyStore.fetchJourneys({ ...TRIP, requestedPickupTs: 2_000_000_000 }, null);
    expect(JourneyStore.journeyEstimates).toBeNull();
  });

  // Another time or party empties the visible options, yet the store still remembers what it found
  // before and matches against that. Ten seconds later it is the same bus and the ids return; 910
  // seconds later the shift exceeds what counts as the same bus, so no id may be reused.
  test('keep their ids from search to search as long as it is the same bus', async () => {
    const search = async (wish: EstimateInput) => {
      await JourneyStore.fetchJourneys({ ...TRIP, ...wish }, null);
      return JourneyStore.journeyEstimates!.map(({ id }) => id);
    };
    const quarter = 2_000_000_700;
    const ids = await search({ requestedPickupTs: quarter });
    expect(new Set(ids).size).toBe(2);
    const riders = [{ type: 'adult', count: 2 }] as const;
    expect(await search({ requestedPickupTs: quarter + 10, riders: [...riders] })).toEqual(ids);
    const later = await search({ requestedPickupTs: quarter + 910 });
    expect(later.filter((id) => ids.includes(id))).toEqual([]);
  });

  // The list of riders outweighs the given number: 2 adults and 1 child make 3, although the trip
  // says 1. An empty list falls back to one adult.
  test('seat everybody, also after the rider has changed how many come', async () => {
    const riders = [
      { type: 'adult', count: 2 },
      { type: 'child', count: 1 },
    ] as const;
    await JourneyStore.fetchJourneys({ ...TRIP, numRiders: 1, riders: [...riders] }, null);
    expect(getRide(JourneyStore.mixedJourneys[0]!)).toMatchObject({ riders, numRiders: 3 });

    await JourneyStore.fetchJourneys({ ...TRIP, riders: [] }, null);
    const oneAdult = { riders: [{ type: 'adult', count: 1 }], numRiders: 1 };
    expect(getRide(JourneyStore.mixedJourneys[0]!)).toMatchObject(oneAdult);
  });

  // A refusal is a definite answer, so the search counts as whole and the ride is gone. An
  // unreadable answer or a server error makes building the option throw, which leaves the search
  // partial and the ride an open question.
  test.each([
    { answer: 'refuses', effect: { status: 400 }, isLeftOpen: false },
    { answer: 'breaks off', effect: { body: 'html' }, isLeftOpen: true },
    { answer: 'is down', effect: { status: 502 }, isLeftOpen: true },
  ])('leave out rides when the platform $answer, and keep the others', async (row) => {
    await JourneyStore.fetchJourneys(PLANNED, null);
    const [mixed] = JourneyStore.mixedJourneys;
    // Two failures cover the two searches that follow, one each, so the third search gets its
    // answer again.
    await fail({ path: 'estimates/services', times: 2, effect: row.effect });

    // For the same trip, nobody has said that it is gone.
    await JourneyStore.fetchJourneys(PLANNED, null);
    expect(JourneyStore.mixedJourneys).toEqual(row.isLeftOpen ? [mixed] : []);
    const forTwo = { ...PLANNED, riders: [{ type: 'adult' as const, count: 2 }] };
    await JourneyStore.fetchJourneys(forTwo, null);
    // For two riders the ride isn't listed even when left open, because the options were emptied
    // for the new trip and only journeys still on display are carried over. The store remembers it
    // all the same.
    expect(JourneyStore.mixedJourneys).toEqual([]);
    expect(JourneyStore.transitJourneys).toHaveLength(1);
    expect(JourneyStore.isLeftOpen(mixed!)).toBe(row.isLeftOpen);
    expect(JourneyStore.isSearchDue()).toBe(row.isLeftOpen);

    await JourneyStore.fetchJourneys(forTwo, null);
    // The ride comes back under its old id only if it was left open. After a refusal it was
    // forgotten, so it counts as a new find.
    expect(JourneyStore.mixedJourneys.map(({ id }) => id === mixed!.id)).toEqual([row.isLeftOpen]);
    expect(JourneyStore.isSearchDue()).toBe(false);
  });

  // Here the search itself fails, not the estimate of one ride. A 400 settles the matter, whereas
  // after a 502 nobody knows what is on offer, so another search is due.
  test.each([
    { status: 400, isLeftOpen: false },
    { status: 502, isLeftOpen: true },
  ])('are asked for again when the search ends with $status: $isLeftOpen', async (row) => {
    await JourneyStore.fetchJourneys(PLANNED, null);
    const [journey] = JourneyStore.journeyEstimates!;
    await fail({ path: 'journeyOptions', effect: { status: row.status } });
    await JourneyStore.fetchJourneys({ ...PLANNED, riders: [] }, null);
    expect(JourneyStore.isSearchDue()).toBe(row.isLeftOpen);
    expect(JourneyStore.isLeftOpen(journey!)).toBe(row.isLeftOpen);
  });

  test('lose a bus that has left also when the search for others fails', async () => {
    await JourneyStore.fetchJourneys(PLANNED, null);
    const [{ startTs }] = JourneyStore.transitJourneys[0]!.legs.filter(isTransitLeg) as [
      TransitLeg,
    ];
    // One second past departure is enough to make a search due, even though the last one was
    // whole. The trip is unchanged, so the failed search would keep its options; the filter for
    // departed buses that runs afterwards removes them.
    jest.spyOn(Time, 'getNowTs').mockReturnValue(startTs + 1);
    expect(JourneyStore.isSearchDue()).toBe(true);
    await fail({ path: 'journeyOptions', effect: { status: 500 } });
    await JourneyStore.fetchJourneys(PLANNED, null);
    expect(JourneyStore.journeyEstimates).toEqual([]);
    jest.restoreAllMocks();
  });
});

// Journey 0 has two walks and no ride, so it is listed with transit. Of the single walks 1 and 2
// only the first is shown, and the second appears in neither list.
test('walks alone: the first one counts, and two in a row are no walk alone', () => {
  const store = new JourneyStoreClass();
  const walk = { mode: 'walk' };
  const journeys = [[walk, walk], [walk], [walk]].map((legs, at) => ({ id: `${at}`, legs }));
  store.journeyEstimates = journeys as Journey[];
  expect(store.walkingOnlyJourney.map(({ id }) => id)).toEqual(['1']);
  expect(store.transitJourneys.map(({ id }) => id)).toEqual(['0']);
});

// Both match the known journey with a shift of 0, as neither has a bus. The sort keeps their
// order, so the first takes the id a and the second keeps its own, c.
test('two journeys that look the same don’t both get the id of the one found before', () => {
  const [before, one, other] = ['a', 'b', 'c'].map((id) => ({ id, legs: [{ mode: 'walk' }] }));
  const journeys = keepJourneyIds([one, other] as Journey[], [before] as Journey[]);
  expect(journeys.map(({ id }) => id)).toEqual(['a', 'c']);
});

// The smallest shifts are served first, not the first journeys. The bus at 1110 is 10 s from
// second and 110 s from first; the one at 1030 is 30 s from first. Both known ids are then given
// away, so the bus at 1241 keeps c.
test('a bus keeps its id when its time has moved, and gives it to no other bus', () => {
  const busAt = (id: string, startTs: number) =>
    ({ id, legs: [{ mode: 'bus', startTs }] }) as Journey;
  const known = [busAt('first', 1000), busAt('second', 1120)];
  const found = keepJourneyIds([busAt('a', 1110), busAt('b', 1030), busAt('c', 1241)], known);
  expect(found.map(({ id }) => id)).toEqual(['second', 'first', 'c']);
});

// Both limits are inclusive. With the clock at 1000, a start at 1900 is just within the 15 minutes
// ahead and 1901 is not; an end at 1000 still counts and 999 is over.
test.each([
  { startsIn: 900, endsIn: 2000, isActive: true },
  { startsIn: 901, endsIn: 2000, isActive: false },
  { startsIn: -900, endsIn: 0, isActive: true },
  { startsIn: -900, endsIn: -1, isActive: false },
])('a journey from $startsIn s to $endsIn s is under way: $isActive', (row) => {
  jest.spyOn(Time, 'getNowTs').mockReturnValue(1000);
  const journey = {
    scheduledMinStartTs: 1000 + row.startsIn,
    scheduledMaxEndTs: 1000 + row.endsIn,
  };
  expect(JourneyStore.isActiveRequest(journey as Journey)).toBe(row.isActive);
  jest.restoreAllMocks();
});

describe('a booking', () => {
  const PRICE = { amount: 500, currency: 'cad' };
  const getBooked = () => control<Journey[]>('GET', 'records/journeys');

  // A booking needs a journey whose rides carry a fare, so the search is followed by a request for
  // estimates.
  const estimate = async (trip = TRIP): Promise<Journey> => {
    await JourneyStore.fetchJourneys(trip, null);
    const journey = await fetchEstimatesforOnDemandLegs(JourneyStore.mixedJourneys[0]!);
    expect((getRide(journey!) as OnDemandLeg).fare.total).toBeGreaterThan(0);
    return journey!;
  };

  // The platform records the booking although its answer is lost, and the refused reads keep both
  // presses from learning of it. Neither may book again in the meantime. Ending the session
  // empties the store, so the booking must be found without its help.
  test.each([
    { when: 'next press', restart: () => {} },
    { when: 'first press after a restart', restart: () => JourneyStore.endSession() },
  ])('whose answer got lost is found by the $when, and paid for once', async ({ restart }) => {
    const card = await control<PaymentMethod>('POST', 'records/paymentMethods', {
      status: 'valid',
      supportedPaymentFlows: ['clientHandled'],
    });
    // Each press searches and prices anew, as a rider's would. After a restart no earlier ids are
    // known, so the booking can't be recognised by the id of the journey.
    const press = async () => purchaseJourney(card, PRICE, await estimate(), TRIP);

    await fail({ path: 'journeys', method: 'POST', times: 1, effect: { lose: true } });
    await fail({ path: 'journeys', method: 'GET', times: 2, effect: { refuse: true } });
    await expect(press()).rejects.toThrow();
    await expect(press()).rejects.toThrow();
    const [booked] = await getBooked();
    restart();
    expect(await press()).toMatchObject({ success: true, value: { id: booked?.id } });
    expect(await getBooked()).toHaveLength(1);
    expect(await control('GET', 'records/charges')).toHaveLength(1);
    expect(JourneyStore.activeJourney?.id).toBe(booked?.id);
  });

  // The same changed trip goes into the search and the purchase, so the two can't contradict each
  // other.
  const press = async (change: EstimateInput = {}) => {
    const trip = { ...TRIP, ...change };
    return purchaseJourney(null, PRICE, await estimate(trip), trip);
  };
  // Leaves a booking on the platform that the rider knows nothing about. The booking is passed as
  // a function because the faults must be in place before it starts. Only one read is refused, so
  // the next press can look the booking up.
  const loseBooking = async (book: () => Promise<unknown> = press) => {
    await fail({ path: 'journeys', method: 'POST', times: 1, effect: { lose: true } });
    await fail({ path: 'journeys', method: 'GET', times: 1, effect: { refuse: true } });
    await expect(book()).rejects.toThrow();
  };

  // Null in the record means that nothing is said about riders or needs. It must not be taken for
  // a different wish, or the rider would be told of an earlier booking instead of getting it back.
  test('that got lost is found though its record leaves out who rides and what they need', async () => {
    await loseBooking();
    const [{ id, legs }] = (await getBooked()) as [Journey];
    await control('PATCH', `records/journeys/${id}`, {
      legs: legs.map((leg) => ({ ...leg, riders: null, accessibilityFeatures: null })),
    });
    expect(await press()).toMatchObject({ success: true, value: { id } });
  });

  test('comes too late once the bus has left, unless an earlier try got through', async () => {
    const journey = await estimate();
    const book = () => purchaseJourney(null, PRICE, journey, TRIP);
    const bus = journey.legs.find(isTransitLeg)!;
    const now = jest.spyOn(Time, 'getNowTs').mockReturnValue(bus.startTs + 1);
    expect(await book()).toMatchObject({ success: false, reason: { type: 'TooLate' } });
    expect(await getBooked()).toEqual([]);

    // The clock goes back to before departure, so that this try reaches the platform and is
    // recorded there. After departure the same journey then succeeds, which means that a booking
    // already made outweighs the check for lateness.
    now.mockRestore();
    await loseBooking(book);
    jest.spyOn(Time, 'getNowTs').mockReturnValue(bus.startTs + 1);
    const [booked] = await getBooked();
    expect(await book()).toMatchObject({ success: true, value: { id: booked!.id } });
    jest.restoreAllMocks();
  });

  // The ride takes 240 s, from 360 to 600 after the bus leaves. Begun 60 s before departure it
  // would end 180 s after it, so the journey isn't sold. Begun 300 s before, it would end 60 s
  // early, and the journey is sold despite the late estimate. When the bus comes first, its
  // departure doesn't matter.
  test.each([
    { when: 'a ride would miss the bus even if it began now', now: -60, isSold: false },
    { when: 'a ride is late, though another bus may come', now: -300, isSold: true },
    { when: 'the rider sits in the bus that leads to the ride', now: 60, isSold: true },
  ])('is sold when $when: $isSold', async ({ now, isSold }) => {
    const journey = await estimate();
    const bus = journey.legs.find(isTransitLeg)!;
    const ride = {
      ...(getRide(journey) as OnDemandLeg),
      estimatedPickupTime: { ts: bus.startTs + 360 },
      estimatedDropoffTime: { ts: bus.startTs + 600 },
    } as OnDemandLeg;
    const legs = now < 0 ? [ride, bus] : [bus, ride];
    // Set only after the estimate, so that search and prices still run on the real clock.
    jest.spyOn(Time, 'getNowTs').mockReturnValue(bus.startTs + now);
    const result = await purchaseJourney(null, PRICE, { ...journey, legs }, TRIP);
    expect(result).toMatchObject(isSold ? { success: true } : { reason: { type: 'TooLate' } });
    expect(await getBooked()).toHaveLength(isSold ? 1 : 0);
    jest.restoreAllMocks();
  });

  // The first press with another wish only tells of the earlier booking and books nothing.
  // Pressing again with the same wish counts as consent and adds the second booking.
  test.each<{ wish: string; getChange: () => EstimateInput }>([
    { wish: 'the next bus', getChange: () => ({ requestedPickupTs: inMinutes(30) }) },
    { wish: 'room for two', getChange: () => ({ riders: [{ type: 'adult', count: 2 }] }) },
    {
      wish: 'a wheelchair’s room',
      getChange: () => ({ accessibilityFeatures: { wheelchair: 1 } }),
    },
  ])('that got lost is told to a rider who now wants $wish', async ({ getChange }) => {
    await loseBooking();
    const change = getChange();
    expect(await press(change)).toMatchObject({ reason: { type: 'EarlierBooking' } });
    expect(await getBooked()).toHaveLength(1);
    expect(await press(change)).toMatchObject({ success: true });
    expect(await getBooked()).toHaveLength(2);
  });

  test('that gets lost after another booking has told of it is found by the next press', async () => {
    // Holding keeps the answer back until the fault is released, and only then is it lost. This
    // leaves room for another purchase in between.
    const effect = { lose: true, hold: true };
    const { id } = await fail({ path: 'journeys', method: 'POST', times: 1, effect });
    await fail({ path: 'journeys', method: 'GET', times: 1, effect: { refuse: true } });
    const lost = press();
    // The rejection may come before the test awaits it. This handler keeps Node from reporting it
    // as unhandled, and the later expectation still sees it.
    lost.catch(() => {});
    // Waits until the platform has recorded the booking, giving way to other work between reads.
    // Any sooner, the ride's purchase would have nothing to find.
    while ((await getBooked()).length === 0) await new Promise(setImmediate);
    const { body } = await wishRide();
    const result = await purchaseRequest(null, PRICE, body, null);
    expect(result).toMatchObject({ reason: { type: 'EarlierBooking' } });

    await control('POST', `faults/${id}/release`);
    await expect(lost).rejects.toThrow();
    // Having told the rider once must not make the app forget the booking: this press has to find
    // it, and the count stays at one.
    expect(await press()).toMatchObject({ success: true });
    expect(await getBooked()).toHaveLength(1);
  });

  // Cancelling the request behind the ride makes the lost booking useless, so the press books a
  // new journey with another id.
  test('that got lost is no journey to return once its ride won’t come', async () => {
    await loseBooking();
    const [lost] = await getBooked();
    await control('POST', `requests/${lost!.requestIds![0]}/status`, { status: 'cancelled' });
    expect(await press()).toMatchObject({ value: { id: expect.not.stringMatching(lost!.id) } });
    expect(await getBooked()).toHaveLength(2);
  });

  // Reading the active journey fails after the booking was posted. The store handles that error
  // quietly, so the caller still gets the id and isn't led to book again.
  test('that the platform has taken stands, whatever fails after it', async () => {
    const journey = await estimate();
    await fail({ path: 'journeys/active', effect: { status: 500 } });
    const { id } = await JourneyStore.createJourney({ ...journey, paymentMethodId: null });
    expect((await getBooked()).map((each) => each.id)).toEqual([id]);
  });

  // The session is noted as soon as the creation starts, and signing out ends it before the answer
  // arrives. The booking is made, but the store doesn't show it to whoever comes next.
  test('whose answer comes after the rider has signed out shows to nobody', async () => {
    const created = JourneyStore.createJourney({ ...(await estimate()), paymentMethodId: null });
    AuthenticatorHelper.clear();
    JourneyStore.endSession();
    await created;
    expect(JourneyStore.activeJourney).toBeNull();
  });

  test('that has been cancelled while it was read once more stays away', async () => {
    await JourneyStore.createJourney({ ...(await estimate()), paymentMethodId: null });
    expect(JourneyStore.activeJourney).not.toBeNull();
    // Not awaited on purpose: the read has to be under way when the journey is set to null.
    // Setting it cancels the pending read, so its answer is ignored.
    const refreshed = JourneyStore.refreshActiveRequest();
    JourneyStore.setActiveJourney(null);
    await refreshed;
    expect(JourneyStore.activeJourney).toBeNull();
  });

  // The doubled journey has six legs and two rides, and is priced in full when nothing fails.
  // Skipping one request lets the first ride get its estimate and refuses the second; the whole
  // call must then fail instead of returning a fare for half the rides.
  test('has no fare when one of its rides has none', async () => {
    const journey = await estimate();
    const twice = { ...journey, legs: [...journey.legs, ...journey.legs] };
    expect((await fetchEstimatesforOnDemandLegs(twice))?.legs).toHaveLength(6);
    await fail({ path: 'estimates/*', skip: 1, effect: { status: 400, message: 'Closed' } });
    await expect(fetchEstimatesforOnDemandLegs(twice)).rejects.toThrow(
      'Cannot find estimate for mixed journey',
    );
  });
});

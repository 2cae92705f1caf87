import AsyncLock from 'async-lock';
import { makeAutoObservable, observableRef } from 'mobx';
import { isSameAnswer } from '@/app/answers/isSameAnswer';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import { handleSilently } from '@/app/errors/handleSilently';
import { isRefusal } from '@/app/errors/isRefusal';
import { LoadingStore } from '@/app/LoadingStore';
import type { PaymentReference } from '@/app/payments/PaymentFlowHelper';
import {
  findBookedJourney,
  getActiveJourney,
  getJourneyOptions,
  postJourney,
} from '@/app/requests/journeys';
import { WebViewHelper } from '@/app/requests/WebViewHelper';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { LatestRiderCall } from '@/app/signin/LatestRiderCall';
import type { CreatedInterface } from '@/domain/enumerations/CreatedInterface';
import { OrderDirection } from '@/domain/enumerations/OrderDirection';
import type { Journey } from '@/domain/records/Journey';
import type { Request } from '@/domain/records/Request';
import { Time } from '@/domain/time/Time';
import { MINUTE } from '@/domain/time/units';
import { JourneyEstimateBuilder } from './JourneyEstimateBuilder';
import {
  getFirstDemandLeg,
  hasBusLeft,
  isOnDemandLeg,
  isWalkingOnlyJourney,
} from './JourneyLegHelpers';
import { keepJourneyIds } from './keepJourneyIds';
import type { RequestAnswers } from './legAnswers';

/** How long before its start a journey counts as under way. */
const ACTIVE_AHEAD = 15 * MINUTE;

/** The active journey is polled more often than this. */
const RESTED_MS = 10_000;

/** Trips over several modes: those on offer, the one that the rider chose and the one under way. */
export class JourneyStoreClass {
  readonly name = 'JourneyStore';

  journeyInput: JourneyInput | null = null;
  /** The options of the booking in progress, as the platform orders them. Null: not known yet. */
  journeyEstimates: readonly Journey[] | null = null;
  selectedJourney: Journey | null = null;
  activeJourney: Journey | null = null;
  readonly loadingStore = new LoadingStore();

  private readonly lock = new AsyncLock();
  private readonly calls = new LatestRiderCall();
  private readonly activeCalls = new LatestRiderCall();
  /** When the active journey was last read; null where nobody reads it. */
  private activeReadMs: number | null = null;
  /** What the options were asked for. */
  private trip: Trip | null = null;
  /** What the last search brought that got an answer, also while another one runs. */
  private foundJourneys: readonly Journey[] = [];
  /** How the last search went. Partial: the platform left some of it open, or all. */
  private search: 'running' | 'whole' | 'partial' = 'whole';

  constructor() {
    makeAutoObservable<this, 'activeReadMs' | 'trip' | 'foundJourneys' | 'search'>(
      this,
      {
        activeReadMs: false,
        trip: false,
        foundJourneys: false,
        search: false,
        journeyInput: observableRef,
        journeyEstimates: observableRef,
        selectedJourney: observableRef,
        activeJourney: observableRef,
      },
      { autoBind: true },
    );
  }

  get mixedJourneys(): Journey[] {
    return this.journeyEstimates?.filter(hasRide) ?? [];
  }

  get transitJourneys(): Journey[] {
    const others = this.journeyEstimates?.filter((journey) => !hasRide(journey)) ?? [];
    return others.filter((journey) => !isWalkingOnlyJourney(journey));
  }

  /** One at most. */
  get walkingOnlyJourney(): Journey[] {
    return this.journeyEstimates?.filter(isWalkingOnlyJourney).slice(0, 1) ?? [];
  }

  async parseEstimateAndFetchJourneys(input: EstimateInput, answers: RequestAnswers) {
    this.setJourneyEstimates(null);
    await this.fetchJourneys(input, answers);
  }

  /** The options stay when this fails, save for those whose bus has left, unless they are for another trip. */
  async fetchJourneys(input: EstimateInput, answers: RequestAnswers): Promise<void> {
    const isWanted = this.calls.begin();
    const trip = tripOf(input);
    if (!isSameAnswer(this.trip, trip)) this.setJourneyEstimates(null);
    this.trip = trip;
    this.search = 'running';
    const { journeys, isWhole } = await this.ask(input, answers, isWanted);
    if (!isWanted()) return;
    if (journeys) this.takeOver(journeys, isWhole);
    this.search = isWhole ? 'whole' : 'partial';
    // For a chosen time the planner goes on naming a bus that has left.
    if (this.journeyEstimates?.some(hasBusLeft)) {
      this.setJourneyEstimates(this.journeyEstimates.filter((journey) => !hasBusLeft(journey)));
    }
  }

  /** Whether to look for journeys anew: a bus on offer has left, or the last search was left open. */
  isSearchDue(): boolean {
    if (this.search === 'running') return false;
    return this.search === 'partial' || !!this.journeyEstimates?.some(hasBusLeft);
  }

  /** Whether a journey may be on offer although it isn't listed: the last search didn't tell. */
  isLeftOpen(journey: Journey): boolean {
    return this.search !== 'whole' && !hasBusLeft(journey);
  }

  parseJourneyInput(input: EstimateInput): JourneyInput {
    const { requestedPickupLocation: start, requestedDropoffLocation: end } = input;
    if (!start || !end) throw new Error('The trip has no pickup or no drop-off point.');

    const [startLongitude, startLatitude] = start.coordinates;
    const [endLongitude, endLatitude] = end.coordinates;
    this.journeyInput = {
      ...this.parseJourneyTs(input),
      startLatitude,
      startLongitude,
      endLatitude,
      endLongitude,
      createdInterface: WebViewHelper.getCreatedInterface(),
    };
    return this.journeyInput;
  }

  parseJourneyTs({ requestedPickupTs, requestedDropoffTs }: EstimateInput) {
    return {
      ts: requestedPickupTs || requestedDropoffTs || Time.getNowTs(),
      arriveBy: !requestedPickupTs && !!requestedDropoffTs,
    };
  }

  getJourneyFromId(id: string): Journey | null {
    return this.journeyEstimates?.find((journey) => journey.id === id) ?? null;
  }

  sortByStartTs(journeys: readonly Journey[]): Journey[] {
    return [...journeys].sort((one, other) => one.scheduledStartTs - other.scheduledStartTs);
  }

  setSelectedJourney(journey: Journey | null): void {
    this.selectedJourney = journey;
  }

  /**
   * Counts more than an answer that is on its way: whoever has just cancelled must not see it again.
   */
  setActiveJourney(journey: Journey | null): void {
    this.activeCalls.cancel();
    this.activeJourney = journey;
  }

  isActiveRequest({ scheduledMinStartTs, scheduledMaxEndTs }: Journey): boolean {
    const now = Time.getNowTs();
    return scheduledMaxEndTs >= now && scheduledMinStartTs <= now + ACTIVE_AHEAD;
  }

  /** Whether the ride belongs to the journey under way. */
  holdsRequest({ estimateId }: Pick<Request, 'estimateId'>): boolean {
    return !!this.activeJourney?.legs.some(
      (leg) => isOnDemandLeg(leg) && leg.estimateId === estimateId,
    );
  }

  /** Once the platform has answered, the journey is booked, whatever fails after that. */
  async createJourney(body: Journey & PaymentReference): Promise<Journey> {
    const isCurrent = AuthenticatorHelper.beginSession();
    const journey = await postJourney(body);
    if (isCurrent()) await this.noticeBooking(journey);
    return journey;
  }

  /** The journey booked at one of the estimates, unless it is over. Fails as long as nobody knows. */
  async findBooked(estimateIds: readonly string[]): Promise<Journey | null> {
    const isCurrent = AuthenticatorHelper.beginSession();
    const booked = await findBookedJourney(estimateIds);
    if (!isCurrent()) throw new Error('The rider has signed out');
    if (!booked) return null;
    await this.noticeBooking(booked);
    return booked;
  }

  async refreshActiveRequest(): Promise<void> {
    await this.runInLock(async () => {
      const isWanted = this.activeCalls.begin();
      const journey = await this.fetchCurrentlyActiveJourney();
      this.activeReadMs = Date.now();
      if (isWanted() && !isSameAnswer(this.activeJourney, journey)) this.setActiveJourney(journey);
    }, 'activeJourney');
  }

  /** Reads the active journey if its poll has rested: in a pocket, apps stand still. */
  async catchUp(): Promise<void> {
    if (this.activeReadMs === null || Date.now() - this.activeReadMs < RESTED_MS) return;
    await this.refreshActiveRequest().catch(handleSilently);
  }

  /** Of several active journeys the one that starts last. */
  async fetchCurrentlyActiveJourney(): Promise<Journey | null> {
    const [journey] = await getActiveJourney({
      orderBy: 'scheduledStartTs',
      orderDirection: OrderDirection.Descending,
    });
    return journey ?? null;
  }

  /** Waits for its turn under the key. */
  runInLock<Result>(operation: () => Promise<Result>, key: string): Promise<Result> {
    return this.lock.acquire(`JourneyStore-${key}`, operation);
  }

  /** Forgets the options of the last booking. */
  clear(): void {
    this.journeyInput = null;
    this.journeyEstimates = null;
    this.foundJourneys = [];
    this.search = 'whole';
  }

  endSession(): void {
    this.clear();
    this.selectedJourney = null;
    this.activeJourney = null;
    this.activeReadMs = null;
  }

  /** The journeys on offer, if an answer came, and whether the platform has told everything. */
  private async ask(
    input: EstimateInput,
    answers: RequestAnswers,
    isWanted: () => boolean,
  ): Promise<{ journeys?: Journey[]; isWhole: boolean }> {
    try {
      const { data } = await this.loadingStore.execute(
        getJourneyOptions(this.parseJourneyInput(input)),
      );
      const journeys: Journey[] = [];
      let isWhole = true;
      for (const option of data) {
        if (!isWanted()) break;
        try {
          const journey = await JourneyEstimateBuilder.build(option, input, answers);
          if (journey) journeys.push(journey);
        } catch {
          isWhole = false;
        }
      }
      return { journeys, isWhole };
    } catch (error) {
      handleSilently(error);
      return { isWhole: isRefusal(error) };
    }
  }

  /** Those that the platform told nothing about this time stay on offer, after the others. */
  private takeOver(journeys: Journey[], isWhole: boolean): void {
    const found = keepJourneyIds(journeys, this.foundJourneys);
    const ids = new Set(found.map(({ id }) => id));
    const others = this.foundJourneys.filter((each) => hasRide(each) && !ids.has(each.id));
    const open = isWhole ? [] : others;
    this.foundJourneys = [...found, ...open];
    this.setJourneyEstimates([...found, ...open.filter(({ id }) => this.getJourneyFromId(id))]);
  }

  private setJourneyEstimates(journeys: readonly Journey[] | null): void {
    this.journeyEstimates = journeys;
  }

  /** What the platform said of the journey serves until it tells which one is under way. */
  private async noticeBooking(journey: Journey): Promise<void> {
    const isCurrent = AuthenticatorHelper.beginSession();
    try {
      await this.refreshActiveRequest();
    } catch (error) {
      handleSilently(error);
      if (isCurrent() && this.isActiveRequest(journey)) this.setActiveJourney(journey);
    }
  }
}

/** What the planner is asked. */
interface JourneyInput {
  ts: number;
  /** Whether to arrive by then, not to leave. */
  arriveBy: boolean;
  startLatitude: number;
  startLongitude: number;
  endLatitude: number;
  endLongitude: number;
  createdInterface: CreatedInterface;
}

type Trip = ReturnType<typeof tripOf>;

/** By this a rider who looks or books again means the same trip. */
const tripOf = (input: EstimateInput) => ({
  pickup: input.requestedPickupLocation ?? null,
  dropoff: input.requestedDropoffLocation ?? null,
  riders: input.riders ?? null,
  accessibilityFeatures: input.accessibilityFeatures ?? null,
  pickupTs: input.requestedPickupTs ?? null,
  dropoffTs: input.requestedDropoffTs ?? null,
});

const hasRide = (journey: Journey): boolean => getFirstDemandLeg(journey) !== undefined;

export const JourneyStore = new JourneyStoreClass();

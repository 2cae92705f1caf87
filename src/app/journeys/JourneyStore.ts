import AsyncLock from 'async-lock';
import { makeAutoObservable, observableRef } from 'mobx';
import { isSameAnswer } from '@/app/answers/isSameAnswer';
import { LoadingStore } from '@/app/LoadingStore';
import { getActiveJourney } from '@/app/requests/journeys';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { OrderDirection } from '@/domain/enumerations/OrderDirection';
import type { Journey } from '@/domain/records/Journey';

/** Trips over several modes: those on offer and the one under way. */
export class JourneyStoreClass {
  readonly name = 'JourneyStore';

  /** The options of the booking in progress. Null: not known yet. */
  journeyEstimates: readonly Journey[] | null = null;
  selectedJourney: Journey | null = null;
  activeJourney: Journey | null = null;
  readonly loadingStore = new LoadingStore();

  private readonly lock = new AsyncLock();

  constructor() {
    makeAutoObservable(
      this,
      {
        journeyEstimates: observableRef,
        selectedJourney: observableRef,
        activeJourney: observableRef,
      },
      { autoBind: true },
    );
  }

  setSelectedJourney(journey: Journey | null): void {
    this.selectedJourney = journey;
  }

  setActiveJourney(journey: Journey | null): void {
    this.activeJourney = journey;
  }

  async refreshActiveRequest(): Promise<void> {
    await this.runInLock(async () => {
      const isCurrent = AuthenticatorHelper.beginSession();
      const journey = await this.fetchCurrentlyActiveJourney();
      if (isCurrent() && !isSameAnswer(this.activeJourney, journey)) this.setActiveJourney(journey);
    }, 'activeJourney');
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
    this.journeyEstimates = null;
  }

  endSession(): void {
    this.clear();
    this.selectedJourney = null;
    this.activeJourney = null;
  }
}

export const JourneyStore = new JourneyStoreClass();

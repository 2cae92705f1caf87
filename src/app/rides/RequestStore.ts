import AsyncLock from 'async-lock';
import { createAtom, makeAutoObservable, observable, observableRef, reaction } from 'mobx';
import { isSameAnswer } from '@/app/answers/isSameAnswer';
import type { PersistedStore } from '@/app/persistence/PersistedStore';
import { isId, isNumber, listOf, recordWith } from '@/app/persistence/storedFields';
import { Poller } from '@/app/Poller';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { OrderDirection } from '@/domain/enumerations/OrderDirection';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Request } from '@/domain/records/Request';
import type { RequestBody } from '@/domain/records/RequestBody';
import { Time } from '@/domain/time/Time';
import { DAY } from '@/domain/time/units';
import { hasRideFailed } from './hasRideFailed';
import {
  ACTIVE_REQUEST_BOUNDARY_FROM_NOW,
  isOngoing,
  ONGOING_REQUEST_STATUS,
} from './requestStatuses';
import { isDrawable, RideCalls } from './RideCalls';

const LOCK = 'RequestStore';
const POLL_MS = 5000;
/** The next rides are enough for home. */
const ONGOING_LIMIT = 5;

interface AwaitedRide {
  id: string;
  accountId: string;
  /** When it is to begin. */
  dueTs: number;
}

/** The rider's rides of the moment. One operation at a time reads or changes them. */
export class RequestStoreClass implements PersistedStore {
  readonly name = 'RequestStore';
  readonly storedFields = {
    awaitedRides: listOf(recordWith({ id: isId, accountId: isId, dueTs: isNumber })),
  };
  readonly ORDER_BY_EARLIEST = {
    orderBy: 'requestedPickupTs',
    orderDirection: OrderDirection.Ascending,
  } as const;
  readonly ORDER_BY_LATEST = {
    orderBy: 'requestedPickupTs',
    orderDirection: OrderDirection.Descending,
  } as const;

  /** By id. Of rides at the same time the first one here counts. */
  requestMap = observable.map<string, Request>();
  /** Whether the platform has told everything about the rider's rides once. */
  isLoaded = false;
  /**
   * The rides that riders count on. One that fails stays until its rider knows, also when the app is
   * closed meanwhile. The end of a session doesn't empty it: a sign-in may run out overnight.
   */
  awaitedRides: readonly AwaitedRide[] = [];

  private readonly lock = new AsyncLock();
  private readonly activeRequestPoller = new Poller(() => this.refreshActiveRequest());
  /** With every refresh the window of `activeRequest` has moved on, even if no ride changed. */
  private readonly passedTime = createAtom('passedTime');

  constructor() {
    makeAutoObservable<this, 'passedTime'>(
      this,
      { passedTime: false, awaitedRides: observableRef },
      { autoBind: true },
    );
    // While the next ride is far ahead, the poll asks nothing: it notices when the ride's time comes.
    reaction(
      () => this.hasScheduledRequests,
      (isExpected) =>
        isExpected ? this.activeRequestPoller.start(POLL_MS) : this.activeRequestPoller.stop(),
    );
    reaction(
      () =>
        [...this.requestMap.values()]
          .filter(isOngoing)
          .map(({ id, requestedPickupTs }) => ({ id, requestedPickupTs })),
      this.awaitRides,
    );
  }

  get activeRequest(): Request | null {
    this.passedTime.reportObserved();
    return findSmallest([...this.requestMap.values()].filter(this.isActiveRequest), getPickupTs);
  }

  get lastCompletedRequest(): Request | null {
    const completed = [...this.requestMap.values()].filter(
      ({ status }) => status === RequestStatus.Completed,
    );
    return findSmallest(completed, (request) => -getPickupTs(request));
  }

  get hasScheduledRequests(): boolean {
    return [...this.requestMap.values()].some(isOngoing);
  }

  /** Those that the signed-in rider counts on. */
  get awaitedIds(): string[] {
    return this.awaitedRides.filter(isOfAccount).map(({ id }) => id);
  }

  /** A ride that failed, and of which the rider doesn't know yet. */
  get untoldFailure(): Request | null {
    const awaited = this.awaitedRides
      .filter((ride) => isOfAccount(ride) && !isOldNews(ride))
      .map(({ id }) => this.requestMap.get(id));
    return awaited.find((request) => request && hasRideFailed(request)) ?? null;
  }

  isActiveRequest = (request: Request): boolean =>
    isOngoing(request) &&
    request.requestedPickupTs <= Time.getNowTs() + ACTIVE_REQUEST_BOUNDARY_FROM_NOW;

  getOngoingRequestQueryParams() {
    return { ...this.ORDER_BY_EARLIEST, status: ONGOING_REQUEST_STATUS.join('|') };
  }

  getCompletedRequestQueryParams() {
    return { ...this.ORDER_BY_LATEST, status: RequestStatus.Completed };
  }

  /** Reads everything anew. What gets no answer stays as it was. */
  async refreshData(): Promise<void> {
    const { calls, isCurrent } = beginCalls();
    await this.runInLock(async () => {
      const { activeRequest, lastCompletedRequest } = this;
      const [active, completed, ongoing] = await Promise.all([
        activeRequest && calls.find(activeRequest.id),
        calls.list({ ...this.getCompletedRequestQueryParams(), limit: 1 }),
        calls.list({ ...this.getOngoingRequestQueryParams(), limit: ONGOING_LIMIT }),
      ]);
      const unlisted = ongoing && isCurrent() ? await this.findUnlisted(calls, ongoing) : [];
      if (!isCurrent()) return;
      // One that the agency has moved behind the listed ones waits for its new time.
      this.awaitRides(unlisted.filter(isOngoing));

      const isActiveKnown = active !== undefined;
      const heldOngoing = [...this.requestMap.values()].filter(
        (request) => isOngoing(request) && !(isActiveKnown && request === activeRequest),
      );
      const requests = [
        isActiveKnown ? active : activeRequest,
        ...(completed ?? [lastCompletedRequest]),
        ...(ongoing ?? heldOngoing),
        // Cancelled, or moved behind the listed ones: screens that show such a ride hear of it only this once.
        ...unlisted.filter(({ status }) => status !== RequestStatus.Completed),
      ];
      this.replaceRequests(requests, isActiveKnown && !!completed && !!ongoing);
      this.passedTime.reportChanged();
    });
  }

  async refreshActiveRequest(): Promise<void> {
    this.passedTime.reportChanged();
    const { calls, isCurrent } = beginCalls();
    await this.runInLock(async () => {
      const requestId = this.activeRequest?.id;
      const request = requestId && (await calls.read(requestId));
      if (request && isCurrent()) this.mergeFields(request.id, request);
    });
  }

  /** A ride whose booking got no answer is looked up. `purchaseRequest` keeps it from being booked twice. */
  async createRequest(body: RequestBody): Promise<Request> {
    const { calls, isCurrent } = beginCalls();
    return this.runInLock(async () => {
      // Whoever signed out while this waited for its turn wants no ride any more.
      if (!isCurrent()) throw new Error('The rider has signed out');
      const request = await calls.book(body);
      if (isCurrent()) {
        this.awaitRides([request]);
        this.keep(request);
      }
      return request;
    });
  }

  /** The rides booked at these estimates, in whatever state. Fails when no answer comes. */
  async findBookedRequests(estimateIds: readonly string[]): Promise<Request[]> {
    const { calls, isCurrent } = beginCalls();
    return this.runInLock(async () => {
      const booked = await calls.findBooked(estimateIds);
      // Nobody would hear of them, and the look would count as done.
      if (!isCurrent()) throw new Error('The rider has signed out');
      booked.filter(isOngoing).filter(isDrawable).forEach(this.keep);
      return booked;
    });
  }

  /** Completes without a result for a ride that isn't held here. */
  async updateRequest(requestId: string, changes: Partial<Request>): Promise<Request | undefined> {
    return this.runInLock(async () => {
      if (!this.requestMap.has(requestId)) return undefined;

      const { calls, isCurrent } = beginCalls();
      const request = await calls.change(requestId, changes);
      if (isCurrent()) this.keep(request);
      return request;
    });
  }

  /** Takes over what the platform is known to have done. */
  async updateRequestOptimistically(requestId: string, changes: Partial<Request>): Promise<void> {
    await this.runInLock(async () => this.mergeFields(requestId, changes));
  }

  /** For rides just booked or read of: the rider counts on them, even if they are over when next read. */
  awaitRides(rides: readonly Pick<Request, 'id' | 'requestedPickupTs'>[]): void {
    const { accountId } = AuthenticatorHelper;
    const awaited = new Map(this.awaitedRides.map((ride) => [ride.id, ride]));
    // The agency may have moved a ride since: the newest time counts.
    for (const { id, requestedPickupTs: dueTs } of rides) awaited.set(id, { id, accountId, dueTs });
    if (!isSameAnswer(this.awaitedRides, [...awaited.values()])) {
      this.awaitedRides = [...awaited.values()];
    }
  }

  /** For rides of whose end the rider knows, or needn't be told. */
  stopAwaiting(requestIds: readonly string[]): void {
    const left = this.awaitedRides.filter(
      (ride) => !isOfAccount(ride) || !requestIds.includes(ride.id),
    );
    if (left.length < this.awaitedRides.length) this.awaitedRides = left;
  }

  clear(): void {
    this.requestMap.clear();
    this.isLoaded = false;
  }

  /** Waits for its turn. An operation must not ask for another one: it would wait for itself. */
  runInLock<T>(operation: () => Promise<T>): Promise<T> {
    return this.lock.acquire(LOCK, operation);
  }

  /**
   * The awaited rides that the platform doesn't list as ongoing. A ride that gets no answer is asked for
   * again by the next refresh. One that the list has no room for has its turn later.
   */
  private async findUnlisted(calls: RideCalls, ongoing: Request[]): Promise<Request[]> {
    this.stopAwaiting(this.awaitedRides.filter(isOldNews).map(({ id }) => id));

    const lastOfFullList = ongoing[ONGOING_LIMIT - 1];
    const lastTs = lastOfFullList?.requestedPickupTs ?? Infinity;
    const askedIds = this.awaitedRides
      .filter((ride) => isOfAccount(ride) && ride.dueTs <= lastTs)
      .map(({ id }) => id)
      .filter((id) => !ongoing.some((each) => each.id === id));
    const answers = await Promise.all(askedIds.map((id) => calls.find(id).catch(() => undefined)));
    this.stopAwaiting(
      askedIds.filter((_, at) => {
        const request = answers[at];
        return request === null || (request && !isOngoing(request) && !hasRideFailed(request));
      }),
    );
    return answers.filter((request) => !!request);
  }

  private keep(request: Request): void {
    this.requestMap.set(request.id, this.takeOver(request));
  }

  /** The first place and the last record of an id count. */
  private replaceRequests(requests: (Request | null)[], isComplete: boolean): void {
    const byId = new Map(requests.filter((each) => each !== null).map((each) => [each.id, each]));
    this.requestMap.replace([...byId].map(([id, request]) => [id, this.takeOver(request)]));
    if (isComplete) this.isLoaded = true;
  }

  /** The record held under the id, brought to the answer's state. What is the same stays untouched. */
  private takeOver(answer: Request): Request {
    const request = this.requestMap.get(answer.id);
    if (!request || request === answer) return answer;

    for (const key of Object.keys(request)) {
      if (!Object.hasOwn(answer, key)) Reflect.deleteProperty(request, key);
    }
    this.mergeFields(answer.id, answer);
    return request;
  }

  private mergeFields(requestId: string, fields: Partial<Request>): void {
    const request = this.requestMap.get(requestId);
    if (!request) return;
    const changes = Object.entries(fields).filter(
      ([key, value]) => !isSameAnswer(request[key as keyof Request], value),
    );
    Object.assign(request, Object.fromEntries(changes));
  }
}

/** Fails while nobody is signed in. */
const beginCalls = () => ({
  calls: new RideCalls(AuthenticatorHelper.getUserOrgToken()),
  isCurrent: AuthenticatorHelper.beginSession(),
});

const isOfAccount = ({ accountId }: { accountId: string }): boolean =>
  accountId === AuthenticatorHelper.accountId;

/** Nobody waits for such a ride any more. */
const isOldNews = ({ dueTs }: AwaitedRide): boolean => dueTs < Time.getNowTs() - DAY;

const getPickupTs = ({ estimatedPickupTime }: Request): number => estimatedPickupTime.ts;

/** The record with the smallest value, of equal ones the first. */
const findSmallest = (requests: Request[], valueOf: (request: Request) => number) =>
  requests.reduce<Request | null>(
    (best, each) => (best && valueOf(best) <= valueOf(each) ? best : each),
    null,
  );

// Last: it reads its rides as soon as it is made.
export const RequestStore = new RequestStoreClass();

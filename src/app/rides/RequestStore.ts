import AsyncLock from 'async-lock';
import { createAtom, makeAutoObservable, observable, reaction } from 'mobx';
import { isSameAnswer } from '@/app/answers/isSameAnswer';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import { Poller } from '@/app/Poller';
import { isOutcomeUnknown } from '@/app/requests/isOutcomeUnknown';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { OrderDirection } from '@/domain/enumerations/OrderDirection';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Request } from '@/domain/records/Request';
import type { RequestBody } from '@/domain/records/RequestBody';
import { Time } from '@/domain/time/Time';
import { ACTIVE_REQUEST_BOUNDARY_FROM_NOW, ONGOING_REQUEST_STATUS } from './requestStatuses';
import { RideCalls } from './RideCalls';

const LOCK = 'RequestStore';
const POLL_MS = 5000;

/** The rider's rides of the moment. One operation at a time reads or changes them. */
export class RequestStoreClass {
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

  private readonly lock = new AsyncLock();
  private readonly activeRequestPoller = new Poller(() => this.refreshActiveRequest());
  /** With every refresh the window of `activeRequest` has moved on, even if no ride changed. */
  private readonly passedTime = createAtom('passedTime');
  /** A booking of which nobody knows yet whether the platform took it. */
  private lostBooking: { estimateId: string; trip: Trip } | null = null;

  constructor() {
    makeAutoObservable<this, 'passedTime' | 'lostBooking'>(
      this,
      { passedTime: false, lostBooking: false },
      { autoBind: true },
    );
    reaction(
      () => this.activeRequest !== null,
      (isActive) =>
        isActive ? this.activeRequestPoller.start(POLL_MS) : this.activeRequestPoller.stop(),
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
        calls.list({ ...this.getOngoingRequestQueryParams(), limit: 5 }),
      ]);
      if (!isCurrent()) return;

      const isActiveKnown = active !== undefined;
      const heldOngoing = [...this.requestMap.values()].filter(
        (request) => isOngoing(request) && !(isActiveKnown && request === activeRequest),
      );
      const requests = [
        isActiveKnown ? active : activeRequest,
        ...(completed ?? [lastCompletedRequest]),
        ...(ongoing ?? heldOngoing),
      ];
      this.replaceRequests(requests, isActiveKnown && !!completed && !!ongoing);
      this.passedTime.reportChanged();
    });
  }

  async refreshActiveRequest(): Promise<void> {
    const { calls, isCurrent } = beginCalls();
    await this.runInLock(async () => {
      const requestId = this.activeRequest?.id;
      const request = requestId && (await calls.read(requestId));
      if (request && isCurrent()) this.mergeFields(request.id, request);
    });
  }

  /**
   * A ride whose booking got no answer is looked up, so nobody books it twice. The body doesn't say
   * for when the rider wants the ride: `time` does.
   */
  async createRequest(body: RequestBody, time: WantedTime): Promise<Request> {
    const session = beginCalls();
    const trip = tripOf(body, time);
    return this.runInLock(async () => {
      const request =
        (await this.findLostBooking(session, trip)) ?? (await this.book(session, body, trip));
      if (session.isCurrent()) this.keep(request);
      return request;
    });
  }

  /**
   * The ride that an earlier try booked although no answer came. Ask before the rider pays for
   * another try: by the time of `createRequest` the money may be taken. Fails as long as nobody knows.
   */
  async findLostRequest(body: TripBody, time: WantedTime): Promise<Request | null> {
    const session = beginCalls();
    return this.runInLock(() => this.findLostBooking(session, tripOf(body, time)));
  }

  /** The ride booked at one of the estimates, unless it is over. Fails as long as nobody knows. */
  async findBookedRequest(estimateIds: readonly string[]): Promise<Request | null> {
    const session = beginCalls();
    return this.runInLock(() => this.findBooked(session, estimateIds));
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

  clear(): void {
    this.requestMap.clear();
    this.isLoaded = false;
    this.lostBooking = null;
  }

  /** Waits for its turn. An operation must not ask for another one: it would wait for itself. */
  runInLock<T>(operation: () => Promise<T>): Promise<T> {
    return this.lock.acquire(LOCK, operation);
  }

  private async book(
    { calls, isCurrent }: Session,
    body: RequestBody,
    trip: Trip,
  ): Promise<Request> {
    // Whoever signed out while this waited for its turn wants no ride any more.
    if (!isCurrent()) throw new Error('The rider has signed out');
    try {
      const request = await calls.book(body);
      if (isCurrent()) this.lostBooking = null;
      return request;
    } catch (error) {
      // The platform may still be at work on it: until the rider has a ride, each try looks once more.
      if (isOutcomeUnknown(error) && isCurrent()) {
        this.lostBooking = { estimateId: body.estimateId, trip };
      }
      throw error;
    }
  }

  private async findLostBooking(session: Session, trip: Trip): Promise<Request | null> {
    const lost = this.lostBooking;
    const booked = lost && (await this.findBooked(session, [lost.estimateId]));
    if (!booked) return null;

    this.lostBooking = null;
    return isSameAnswer(lost.trip, trip) ? booked : null;
  }

  private async findBooked(
    { calls, isCurrent }: Session,
    estimateIds: readonly string[],
  ): Promise<Request | null> {
    const booked = await calls.findBooked(estimateIds);
    if (!booked || !isCurrent()) return null;
    this.keep(booked);
    return booked;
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

type Session = ReturnType<typeof beginCalls>;

/** Fails while nobody is signed in. */
const beginCalls = () => ({
  calls: new RideCalls(AuthenticatorHelper.getUserOrgToken()),
  isCurrent: AuthenticatorHelper.beginSession(),
});

const isOngoing = ({ status }: Request): boolean => ONGOING_REQUEST_STATUS.includes(status);

const getPickupTs = ({ estimatedPickupTime }: Request): number => estimatedPickupTime.ts;

/** The record with the smallest value, of equal ones the first. */
const findSmallest = (requests: Request[], valueOf: (request: Request) => number) =>
  requests.reduce<Request | null>(
    (best, each) => (best && valueOf(best) <= valueOf(each) ? best : each),
    null,
  );

type WantedTime = Pick<EstimateInput, 'requestedPickupTs' | 'requestedDropoffTs'>;
type TripBody = Pick<
  RequestBody,
  'requestedPickupLocation' | 'requestedDropoffLocation' | 'riders' | 'accessibilityFeatures'
>;
type Trip = ReturnType<typeof tripOf>;

/** By this a rider who presses "Book" again means the same ride, by now at a newer estimate. */
const tripOf = (body: TripBody, { requestedPickupTs, requestedDropoffTs }: WantedTime) => ({
  pickup: body.requestedPickupLocation,
  dropoff: body.requestedDropoffLocation,
  riders: body.riders,
  accessibilityFeatures: body.accessibilityFeatures,
  pickupTs: requestedPickupTs ?? null,
  dropoffTs: requestedDropoffTs ?? null,
});

// Last: it reads its rides as soon as it is made.
export const RequestStore = new RequestStoreClass();

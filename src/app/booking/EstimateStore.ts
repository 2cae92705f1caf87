import { makeAutoObservable, observableRef, observableShallow } from 'mobx';
import { isSameAnswer } from '@/app/answers/isSameAnswer';
import { handleError } from '@/app/errors/handleError';
import { handleSilently } from '@/app/errors/handleSilently';
import { isRefusal } from '@/app/errors/isRefusal';
import { isUnanswered } from '@/app/errors/isUnanswered';
import { readFailure, readServerError } from '@/app/errors/readFailure';
import { LoadingStore } from '@/app/LoadingStore';
import { estimateServices, fetchLyftEstimates, getBookingOptions } from '@/app/requests/estimates';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { LatestRiderCall } from '@/app/signin/LatestRiderCall';
import { markFailure } from '@/app/signin/SessionMark';
import { st } from '@/app/texts/st';
import type { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import { BookingOptionResultType } from '@/domain/enumerations/BookingOptionResultType';
import { RequestIntentType } from '@/domain/enumerations/RequestIntentType';
import { RiderType } from '@/domain/enumerations/RiderType';
import type { EstimateService } from '@/domain/records/EstimateService';
import type { PartnerCost } from '@/domain/records/PartnerCost';
import { areAllEstimatesNull } from './areAllEstimatesNull';
import type { EstimateInput } from './EstimateInput';
import { EstimateServicesLoading } from './EstimateServicesLoading';
import { getEstimateQuery } from './getEstimateQuery';
import { getScheduledEstimates } from './getScheduledEstimates';
import { isLyftPassLinkEnabled } from './lyftPass';
import { noteOffer } from './offerAge';
import type { ServiceEstimate } from './ServiceEstimate';

/**
 * The services that can take the trip, with what each offers. Every owner makes its own. Of calls
 * that overlap the newest counts: what the older ones still answer is dropped.
 */
export class EstimateStore {
  readonly name = 'EstimateStore';

  /** In the order of their times. Null: not known yet. */
  estimateServices: readonly EstimateService[] | null = null;
  /** By service id. Null: the service offers nothing; no entry: it wasn't asked yet. */
  estimateResponseMap = new Map<string, ServiceEstimate | null>();
  /** What went wrong last, if nothing is on offer. One closed service doesn't speak for the others. */
  estimateError: Error | null = null;
  estimateErrorMap = new Map<string, Error>();
  readonly loadingStore = new LoadingStore();
  estimatesAreReady = false;
  /** What the ride-hailing partner would charge. */
  lyftEstimates: readonly PartnerCost[] = [];
  /** Whether the partner left that open. */
  areLyftEstimatesUnknown = false;

  private readonly calls = new LatestRiderCall();
  private round: { input: EstimateInput; isDone: Promise<void> } | null = null;

  constructor() {
    makeAutoObservable<this, 'round'>(
      this,
      {
        round: false,
        estimateServices: observableRef,
        estimateResponseMap: observableShallow,
        estimateErrorMap: observableShallow,
        estimateError: observableRef,
        lyftEstimates: observableRef,
      },
      { autoBind: true },
    );
  }

  get servicesAllowScheduling(): boolean {
    return (
      this.estimateServices?.some(
        (service) =>
          service.serviceAllowScheduledLeaveAtBooking ||
          service.serviceAllowScheduledArriveByBooking,
      ) ?? true
    );
  }

  get servicesRiderTypes(): RiderType[] {
    return this.estimateServices?.flatMap((each) => each.serviceRiderTypes) ?? [RiderType.Adult];
  }

  get servicesAccessibilityFeatures(): AccessibilityFeature[] {
    const services = this.estimateServices ?? [];
    return services
      .flatMap((each) => each.serviceAccessibilityFeatures ?? [])
      .map(({ type }) => type);
  }

  /** Infinity: no limit. */
  get servicesMaxRiders(): number {
    const limits = this.estimateServices?.map((each) => each.serviceMaxRiders || Infinity) ?? [];
    return limits.length > 0 ? Math.max(...limits) : Infinity;
  }

  get estimatesAreAvailable(): boolean {
    return (
      this.estimateServices !== null &&
      !areAllEstimatesNull(this.estimateServices, this.estimateResponseMap)
    );
  }

  /**
   * Begins anew. It resolves for an input that was overtaken meanwhile, too: only the newest caller
   * may go on to `fetchEstimates`.
   */
  async fetchEstimateServices(input: EstimateInput): Promise<void> {
    this.clear();
    try {
      await this.loadingStore.execute(
        this.getEstimateServices(input),
        EstimateServicesLoading.EstimateServices,
      );
    } catch (error) {
      handleError({ error });
    }
  }

  async getEstimateServices(input: EstimateInput): Promise<void> {
    const isWanted = this.beginCalls();
    const query = getEstimateQuery(input);
    if (isLyftPassLinkEnabled()) await this.getLyftEstimates(input, isWanted);
    if (!isWanted()) return;

    try {
      const { services } = await estimateServices(query);
      if (isWanted()) this.setEstimateServices(services);
    } catch (error) {
      if (isWanted()) this.setEstimateServices(isRefusal(error) ? [] : null);
      handleSilently(error);
    }
  }

  async getLyftEstimates(input: EstimateInput, isWanted = () => true): Promise<void> {
    let costs: PartnerCost[] = [];
    let areUnknown = false;
    try {
      const query = getEstimateQuery(input);
      const { body } = await fetchLyftEstimates({
        start_lat: query.requestedPickupLatitude,
        start_lng: query.requestedPickupLongitude,
        end_lat: query.requestedDropoffLatitude,
        end_lng: query.requestedDropoffLongitude,
      });
      costs = body.cost_estimates ?? [];
    } catch (error) {
      // The partner knows nothing of the rider's sign-in: its refusal must not end it.
      markFailure(error, () => false);
      handleSilently(error);
      areUnknown = !isRefusal(error);
    }
    if (isWanted()) this.setLyftEstimates(costs, areUnknown);
  }

  /**
   * Asks every service. What is known stays until the new answer replaces it. While the same trip is
   * being asked about already, this waits for those answers: on a slow network no round would ever
   * come to its end otherwise.
   */
  async fetchEstimates(input: EstimateInput): Promise<void> {
    // Whoever fetches the services asks for their estimates next.
    if (this.loadingStore.isLoading(EstimateServicesLoading.EstimateServices)) return;
    if (this.round && isSameAnswer(this.round.input, input)) return this.round.isDone;

    const estimates = this.isScheduledEstimate(input)
      ? this.getScheduledEstimates(input)
      : this.getNextAvailableEstimates(input);
    const isDone = this.loadingStore.execute(estimates, EstimateServicesLoading.Estimates);
    const round = { input, isDone };
    this.round = round;
    try {
      await isDone;
    } finally {
      if (this.round === round) this.round = null;
    }
  }

  async getNextAvailableEstimates(input: EstimateInput): Promise<void> {
    if (!this.estimateServices?.length) return this.handleFailedEstimate(null);

    await this.askServices(input, async (query) => {
      const { bookingOptions, conditionalEligibility } = await getBookingOptions(query);
      const [first] = bookingOptions;
      return first?.resultType === BookingOptionResultType.SuccessfulEstimate
        ? { ...first.payload, conditionalEligibility }
        : null;
    });
  }

  async getScheduledEstimates(input: EstimateInput): Promise<void> {
    if (!this.estimateServices?.length) {
      this.handleFailedEstimate(null);
      this.setReady();
      return;
    }

    const { requestedPickupTs, requestedDropoffTs } = input;
    const isLeaveAt = typeof requestedPickupTs === 'number';
    const time = isLeaveAt ? { requestedPickupTs } : { requestedDropoffTs };
    await this.askServices(
      input,
      (query) => getScheduledEstimates({ ...query, ...time }, isLeaveAt),
      (service) =>
        isLeaveAt
          ? this.isValidPickupScheduling(service, requestedPickupTs)
          : this.isValidDropoffScheduling(service, requestedDropoffTs),
    );
  }

  /** The earliest first; those that offer nothing last. */
  sortByEta(): void {
    if (!this.estimateServices || !this.estimatesAreAvailable) return;

    const getTs = ({ serviceId }: EstimateService) =>
      getEstimateTs(this.estimateResponseMap.get(serviceId)) ?? Number.MAX_VALUE;
    const sorted = [...this.estimateServices].sort((one, other) => getTs(one) - getTs(other));
    const isChanged = sorted.some((service, at) => service !== this.estimateServices?.[at]);
    if (isChanged) this.estimateServices = sorted;
  }

  handleFailedEstimate(error: Error | null): void {
    this.estimateError = error;
  }

  getSelectedEstimate(serviceId: string | null | undefined): ServiceEstimate | null {
    return (serviceId && this.estimateResponseMap.get(serviceId)) || null;
  }

  /** Whether a service may offer a ride although none is known: the platform gave no answer about it. */
  isLeftOpen(serviceId: string): boolean {
    const failure = this.estimateErrorMap.get(serviceId);
    return !this.estimateServices || (failure !== undefined && !isRefusal(failure));
  }

  getSelectedEstimateThrows(serviceId: string | null | undefined): ServiceEstimate {
    if (!serviceId) throw new Error('Estimate ServiceId not available');
    const estimate = this.getSelectedEstimate(serviceId);
    if (!estimate) throw new Error('Estimate not found in map');
    return estimate;
  }

  getEstimateServiceById(serviceId: string | null | undefined): EstimateService | null {
    return this.estimateServices?.find((service) => service.serviceId === serviceId) ?? null;
  }

  isValidPickupScheduling(service: EstimateService, ts: number | null | undefined): boolean {
    return typeof ts === 'number' && service.serviceAllowScheduledLeaveAtBooking;
  }

  isValidDropoffScheduling(service: EstimateService, ts: number | null | undefined): boolean {
    return typeof ts === 'number' && service.serviceAllowScheduledArriveByBooking;
  }

  isScheduledEstimate({ requestedPickupTs, requestedDropoffTs }: EstimateInput): boolean {
    return !!requestedPickupTs || !!requestedDropoffTs;
  }

  clearEstimates(): void {
    this.estimateResponseMap.clear();
    this.estimateErrorMap.clear();
    this.estimateError = null;
    this.estimatesAreReady = false;
  }

  clear(): void {
    this.beginCalls();
    this.estimateServices = null;
    this.setLyftEstimates([], false);
    this.clearEstimates();
  }

  private beginCalls(): () => boolean {
    this.round = null;
    return this.calls.begin();
  }

  /** One after another: the platform searches its whole fleet for each. */
  private async askServices(
    input: EstimateInput,
    ask: (query: object) => Promise<ServiceEstimate | null>,
    canTakeTrip: (service: EstimateService) => boolean = () => true,
  ): Promise<void> {
    const isWanted = this.calls.begin();
    const query = {
      ...getEstimateQuery(input),
      riderId: AuthenticatorHelper.getUser().id,
      deepSearch: true,
    };
    let failure: Error | null = null;
    for (const service of this.estimateServices ?? []) {
      const { serviceId } = service;
      const askedMs = Date.now();
      try {
        const estimate = canTakeTrip(service)
          ? await this.loadingStore.execute(ask({ ...query, serviceId }), serviceId)
          : null;
        if (!isWanted()) return;
        if (estimate) noteOffer(estimate, askedMs);
        this.setEstimate(serviceId, estimate);
      } catch (error) {
        handleSilently(error);
        if (!isWanted()) return;
        const isKnown = !isRefusal(error) && this.getSelectedEstimate(serviceId) !== null;
        if (!isKnown) failure = this.keepFailure(serviceId, error);
      }
    }
    this.handleFailedEstimate(this.estimatesAreAvailable ? null : failure);
    this.sortByEta();
    this.setReady();
  }

  private setEstimateServices(services: EstimateService[] | null): void {
    this.estimateServices = services;
    if (!services?.length) this.estimatesAreReady = true;
  }

  private setLyftEstimates(costs: PartnerCost[], areUnknown: boolean): void {
    this.lyftEstimates = costs;
    this.areLyftEstimatesUnknown = areUnknown;
  }

  private setEstimate(serviceId: string, estimate: ServiceEstimate | null): void {
    this.estimateErrorMap.delete(serviceId);
    const known = this.estimateResponseMap.get(serviceId);
    if (!isSameAnswer(known, estimate)) this.estimateResponseMap.set(serviceId, estimate);
  }

  private keepFailure(serviceId: string, error: unknown): Error {
    this.estimateResponseMap.set(serviceId, null);
    const told = putForRider(error);
    const known = this.estimateErrorMap.get(serviceId);
    if (known?.name === told.name && known.message === told.message) return known;
    this.estimateErrorMap.set(serviceId, told);
    return told;
  }

  private setReady(): void {
    this.estimatesAreReady = true;
  }
}

/** Riders read its message: the server's words are for them, those of the program aren't. */
function putForRider(error: unknown): Error {
  if (isUnanswered(error)) return new Error(st.errors.networkError());
  if (readServerError(error).message) return error as Error;
  const { name, status } = readFailure(error);
  return Object.assign(new Error(st.errors.errorOccurred()), { name, response: { status } });
}

/** When the rider is picked up or, if that is what they asked for, when they arrive. */
const getEstimateTs = (estimate: ServiceEstimate | null | undefined): number | undefined =>
  estimate?.intentType === RequestIntentType.ArriveBy
    ? estimate.estimatedDropoffTime?.ts
    : estimate?.estimatedPickupTime?.ts;

/*
 * Keeps the passes on sale and the rider's allocations in observable maps, and buys passes so that
 * a lost answer doesn't lead to a second payment. Refreshes run through `update`, which hands rows
 * to a setter only while they are still wanted. A purchase goes through `purchaseOnce`, which gets
 * two steps from here: `findDone` looks for the result of an earlier try, and `action` sends the
 * order. Both work with `purchases`, which a refresh of the held passes also informs, so that a
 * pass the rider has seen no longer answers for an open purchase.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { demandRecord } from '@/app/answers/demandRecord';
import { handleSilently } from '@/app/errors/handleSilently';
import { toUncertainCharge } from '@/app/errors/toUncertainCharge';
import { OpenChargeStore } from '@/app/payments/OpenChargeStore';
import type { PaymentReference, PurchaseResult } from '@/app/payments/PaymentFlowHelper';
import { purchaseOnce } from '@/app/payments/purchaseOnce';
import type { PersistedStore } from '@/app/persistence/PersistedStore';
import { isId, isNumber, isText, mapOf, recordWith } from '@/app/persistence/storedFields';
import { ChangeOnce } from '@/app/requests/ChangeOnce';
import {
  createFarePassAllocation,
  listFarePassAllocations,
  listFarePasses,
} from '@/app/requests/farePasses';
import { WebViewHelper } from '@/app/requests/WebViewHelper';
import { RunningCalls } from '@/app/RunningCalls';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { LatestRiderCall } from '@/app/signin/LatestRiderCall';
import { FarePassAllocationStatus } from '@/domain/enumerations/FarePassAllocationStatus';
import { FarePassType } from '@/domain/enumerations/FarePassType';
import type { FarePass } from '@/domain/records/FarePass';
import type { FarePassAllocation } from '@/domain/records/FarePassAllocation';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import { Time } from '@/domain/time/Time';
import { isUpcomingAllocation } from './isUpcomingAllocation';

type ById<Row> = ReadonlyMap<string, Row>;

const isFarePass = recordWith({
  id: isId,
  name: isText,
  type: isText,
  cost: isNumber,
  currency: isText,
});
/**
 * Serves the stored maps, `purchases` and `demandRecord` alike, so a field added here is asked of
 * purchased passes too, not just of stored rows.
 */
const isAllocation = recordWith({ id: isId, farePass: isFarePass, createdAt: isNumber });

/** The passes on sale, and those that the rider holds or held. Only the pass screens refresh it. */
export class FarePassStoreClass implements PersistedStore {
  readonly name = 'FarePassStore';
  /**
   * The keys are the names of the fields below, each with the check for its rows; rename them
   * together.
   */
  readonly storedFields = {
    farePasses: mapOf(isFarePass),
    activeFarePassAllocations: mapOf(isAllocation),
    upcomingFarePassAllocations: mapOf(isAllocation),
    inactiveFarePassAllocations: mapOf(isAllocation),
  };

  /** Cheapest first. */
  farePasses: ById<FarePass> = new Map();
  /**
   * Set together with the upcoming ones from a single answer; a purchase adds to it in between.
   */
  activeFarePassAllocations: ById<FarePassAllocation> = new Map();
  upcomingFarePassAllocations: ById<FarePassAllocation> = new Map();
  inactiveFarePassAllocations: ById<FarePassAllocation> = new Map();

  /**
   * One for each list, so that `add` can cancel a refresh of the held passes without touching the
   * other two.
   */
  private readonly latestPasses = new LatestRiderCall();
  private readonly latestActive = new LatestRiderCall();
  private readonly latestInactive = new LatestRiderCall();
  private purchases = new ChangeOnce<FarePassAllocation>(isAllocation);
  private runningPurchases = new RunningCalls<string, PurchaseResult<FarePassAllocation>>();

  constructor() {
    // The maps are observed by reference, so a change has to put a new map in place; a `set` on
    // the old one would go unnoticed. `autoBind` is needed because the setters are handed to
    // `update` as bare functions and use `this`.
    makeAutoObservable(
      this,
      {
        farePasses: observableRef,
        activeFarePassAllocations: observableRef,
        upcomingFarePassAllocations: observableRef,
        inactiveFarePassAllocations: observableRef,
      },
      { autoBind: true },
    );
  }

  /**
   * For callers that count on the pass: one that a refresh has dropped makes this throw.
   */
  getFarePass(farePassId: string): FarePass {
    const farePass = this.farePasses.get(farePassId);
    if (!farePass) throw new Error(`Could not find fare pass with ID ${farePassId}`);
    return farePass;
  }

  /**
   * The maps are refreshed at different times, so an id may be in more than one of them. The
   * inactive record wins, then the upcoming one.
   */
  findFarePassAllocation(allocationId: string): FarePassAllocation | undefined {
    return (
      this.inactiveFarePassAllocations.get(allocationId) ??
      this.upcomingFarePassAllocations.get(allocationId) ??
      this.activeFarePassAllocations.get(allocationId)
    );
  }

  getFarePassAllocation(allocationId: string): FarePassAllocation {
    const allocation = this.findFarePassAllocation(allocationId);
    if (!allocation) {
      throw new Error(`Could not find fare pass allocation with ID ${allocationId}`);
    }
    return allocation;
  }

  isFarePassPurchasable({ availableToInterfaces, type }: FarePass): boolean {
    // No list means no limit, whereas an empty list contains no interface and rules the pass out.
    const isSoldHere = availableToInterfaces?.includes(WebViewHelper.getCreatedInterface()) ?? true;
    if (!isSoldHere || type === FarePassType.CalendarBased) return false;
    if (type !== FarePassType.TimeBased) return true;

    // Another active time-based pass stands in the way, whichever pass it is; an upcoming one
    // doesn't. This goes by the maps as last set, without asking the platform.
    return ![...this.activeFarePassAllocations.values()].some(
      ({ farePass }) => farePass.type === FarePassType.TimeBased,
    );
  }

  /**
   * A pass that an earlier try bought, though no answer came, isn't paid for again. Joins the same
   * purchase while it runs: the rider may have closed its sheet and opened it again.
   */
  buyFarePass(
    farePassId: string,
    amount: number,
    currency: string,
    paymentMethod: PaymentMethod,
  ): Promise<PurchaseResult<FarePassAllocation>> {
    // Joining goes by the pass alone: a second call with another card or amount gets the result of
    // the one that is running.
    return this.runningPurchases.join(farePassId, async () => {
      // Begun before the first wait, so that `isCurrent` speaks of the session in which the
      // purchase started.
      const isCurrent = AuthenticatorHelper.beginSession();
      // `clear` may replace the field while this runs; the local name keeps the purchase with the
      // object it began with.
      const { purchases } = this;
      const list = async () => filterByPass(await listHeldAllocations(), farePassId);
      // Shared by the two steps: `findDone` leaves the passes it listed here, and `action` hands
      // them to `purchases.send`.
      let held: readonly FarePassAllocation[] = [];
      const findDone = async () => {
        held = await list();
        // A pass whose charge is still noted as open was paid for by a try that didn't get to its
        // end. This also works after a restart, when `purchases` is empty.
        const paid = held.find(({ chargeId }) => OpenChargeStore.has(chargeId));
        const value =
          purchases.takeLate(farePassId, held) ?? (paid && demandRecord(paid, isAllocation));
        // The charge has led to its pass. If it stayed open, the next purchase would find this
        // same pass again instead of buying one more.
        OpenChargeStore.forget(value?.chargeId);
        return value ? { success: true as const, value } : null;
      };
      const action = (reference: PaymentReference) => {
        const send = () => createFarePassAllocation(farePassId, reference);
        // Of a charge that was taken beforehand, `purchaseOnce` tells.
        const isPaidHere = amount > 0 && 'paymentMethodId' in reference;
        // Only where the order itself takes money does a missing answer leave a charge in doubt.
        // An amount of 0 gets no such explanation.
        const explainUnknown = isPaidHere ? toUncertainCharge : undefined;
        return purchases.send({ purpose: farePassId, list, send, explainUnknown }, held);
      };
      const price = { amount, currency };
      const result = await purchaseOnce({ kind: 'pass', paymentMethod, price, findDone, action });
      // If the session has ended in the meantime, the caller still gets the result, but the map
      // stays as it is.
      if (result.success && isCurrent()) this.add(result.value);
      return result;
    });
  }

  /** Like the others below, tells whether the answer came, and never fails. */
  updateFarePasses(): Promise<boolean> {
    return update(this.latestPasses, listFarePasses, this.setFarePasses);
  }

  /**
   * Fills the active and the upcoming map from one answer, and settles purchases that it shows to
   * be done.
   */
  updateActiveFarePassAllocations(): Promise<boolean> {
    return update(this.latestActive, listHeldAllocations, this.setHeldAllocations);
  }

  updateInactiveFarePassAllocations(): Promise<boolean> {
    // Asks without a status, so active allocations may come along; the setter leaves them out.
    return update(this.latestInactive, listFarePassAllocations, this.setInactiveAllocations);
  }

  /**
   * Replaces the purchase helpers along with the maps, so that a later purchase neither joins one
   * from before nor takes over its result. One that is still running keeps its own references and
   * goes on to its end.
   */
  clear(): void {
    this.purchases = new ChangeOnce(isAllocation);
    this.runningPurchases = new RunningCalls();
    this.farePasses = new Map();
    this.activeFarePassAllocations = new Map();
    this.upcomingFarePassAllocations = new Map();
    this.inactiveFarePassAllocations = new Map();
  }

  private add(allocation: FarePassAllocation): void {
    // An answer that is on its way doesn't know of it.
    this.latestActive.cancel();
    // If the id is already there, as when an earlier purchase is found again, its row is replaced
    // and not doubled.
    this.activeFarePassAllocations = new Map(this.activeFarePassAllocations).set(
      allocation.id,
      allocation,
    );
  }

  private setFarePasses(farePasses: readonly FarePass[]): void {
    // The map keeps the order of the answer; nothing is sorted here.
    this.farePasses = byId(farePasses);
  }

  private setHeldAllocations(allocations: readonly FarePassAllocation[]): void {
    // A pass that the rider sees is bought: from now on, another one is one more.
    this.purchases.noteShown((farePassId) => filterByPass(allocations, farePassId));
    // Their charges are settled too, so `findDone` won't take one of these passes for the result
    // of an unfinished try.
    OpenChargeStore.forget(...allocations.map(({ chargeId }) => chargeId));
    // Read once for both filters: with two readings, an allocation that starts in between could
    // miss both maps.
    const now = Time.getNowTs();
    // Both ends count: when `now` is 100, a start or an end of 100 is active, a start of 101 or an
    // end of 99 is not. A time that is missing or 0 leaves its side open.
    const isActive = ({ startTs, endTs }: FarePassAllocation) =>
      (!startTs || startTs <= now) && (!endTs || endTs >= now);
    this.activeFarePassAllocations = byId(allocations.filter(isActive));
    // An allocation that has ended is neither active nor upcoming and drops out of both maps.
    this.upcomingFarePassAllocations = byId(
      allocations.filter(
        (allocation) => !isActive(allocation) && isUpcomingAllocation(allocation, now),
      ),
    );
  }

  private setInactiveAllocations(allocations: readonly FarePassAllocation[]): void {
    this.inactiveFarePassAllocations = byId(
      allocations.filter(({ status }) => status !== FarePassAllocationStatus.Active),
    );
  }
}

/**
 * The helpers below are constants that aren't set yet when this line runs, so the constructor
 * mustn't use them. Methods that are called later may.
 */
export const FarePassStore = new FarePassStoreClass();

const listHeldAllocations = () => listFarePassAllocations(FarePassAllocationStatus.Active);

const filterByPass = (
  allocations: readonly FarePassAllocation[],
  farePassId: string | number,
): FarePassAllocation[] =>
  // One that doesn't say for which pass it is may be of this one.
  allocations.filter(({ farePass }) => !farePass || farePass.id === farePassId);

/**
 * Of two rows with the same id the later one stays, in the place of the first.
 */
const byId = <Row extends { id: string }>(rows: readonly Row[]): ById<Row> =>
  new Map(rows.map((row) => [row.id, row]));

async function update<Row>(
  calls: LatestRiderCall,
  list: () => Promise<Row[]>,
  keep: (rows: Row[]) => void,
): Promise<boolean> {
  // Begun before the request goes out, so that a `cancel` during the wait still counts.
  const isWanted = calls.begin();
  try {
    const rows = await list();
    // Unwanted rows are dropped, yet the result is true, as the answer did come.
    if (isWanted()) keep(rows);
    return true;
  } catch (error) {
    // When the list can't be fetched, the rows from before stay in place.
    handleSilently(error);
    return false;
  }
}

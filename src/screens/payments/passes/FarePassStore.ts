import { makeAutoObservable, observableRef } from 'mobx';
import { demandRecord } from '@/app/answers/demandRecord';
import { handleError } from '@/app/errors/handleError';
import type { PaymentReference, PurchaseResult } from '@/app/payments/PaymentFlowHelper';
import { purchaseOnce } from '@/app/payments/purchaseOnce';
import type { PersistedStore } from '@/app/persistence/PersistedStore';
import { isId, isNumber, isText, mapOf, recordWith } from '@/app/persistence/storedFields';
import {
  createFarePassAllocation,
  listFarePassAllocations,
  listFarePasses,
} from '@/app/requests/farePasses';
import { isOutcomeUnknown } from '@/app/requests/isOutcomeUnknown';
import { WebViewHelper } from '@/app/requests/WebViewHelper';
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
const isAllocation = recordWith({ id: isId, farePass: isFarePass, createdAt: isNumber });

/** The passes on sale, and those that the rider holds or held. Only the pass screens refresh it. */
export class FarePassStoreClass implements PersistedStore {
  readonly name = 'FarePassStore';
  readonly storedFields = {
    farePasses: mapOf(isFarePass),
    activeFarePassAllocations: mapOf(isAllocation),
    upcomingFarePassAllocations: mapOf(isAllocation),
    inactiveFarePassAllocations: mapOf(isAllocation),
  };

  /** Cheapest first. */
  farePasses: ById<FarePass> = new Map();
  activeFarePassAllocations: ById<FarePassAllocation> = new Map();
  upcomingFarePassAllocations: ById<FarePassAllocation> = new Map();
  inactiveFarePassAllocations: ById<FarePassAllocation> = new Map();

  private readonly latestPasses = new LatestRiderCall();
  private readonly latestActive = new LatestRiderCall();
  private readonly latestInactive = new LatestRiderCall();
  /** By pass: what the rider held before a purchase of which nobody knows whether it went through. */
  private readonly heldBeforeLostPurchase = new Map<string, ReadonlySet<string>>();

  constructor() {
    makeAutoObservable<this, 'heldBeforeLostPurchase'>(
      this,
      {
        farePasses: observableRef,
        activeFarePassAllocations: observableRef,
        upcomingFarePassAllocations: observableRef,
        inactiveFarePassAllocations: observableRef,
        heldBeforeLostPurchase: false,
      },
      { autoBind: true },
    );
  }

  getFarePass(farePassId: string): FarePass {
    const farePass = this.farePasses.get(farePassId);
    if (!farePass) throw new Error(`Could not find fare pass with ID ${farePassId}`);
    return farePass;
  }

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
    const isSoldHere = availableToInterfaces?.includes(WebViewHelper.getCreatedInterface()) ?? true;
    if (!isSoldHere || type === FarePassType.CalendarBased) return false;
    if (type !== FarePassType.TimeBased) return true;

    return ![...this.activeFarePassAllocations.values()].some(
      ({ farePass }) => farePass.type === FarePassType.TimeBased,
    );
  }

  /** A pass that an earlier try bought, though no answer came, isn't paid for again. */
  async buyFarePass(
    farePassId: string,
    amount: number,
    currency: string,
    paymentMethod: PaymentMethod,
  ): Promise<PurchaseResult<FarePassAllocation>> {
    const isCurrent = AuthenticatorHelper.beginSession();
    let held: readonly FarePassAllocation[] = [];
    const findLost = async () => {
      held = await listHeldAllocations();
      return this.findLostAllocation(farePassId, held) ?? null;
    };
    const result = await purchaseOnce(paymentMethod, { amount, currency }, findLost, (reference) =>
      this.allocate(farePassId, reference, held),
    );
    if (result.success && isCurrent()) {
      this.heldBeforeLostPurchase.delete(farePassId);
      this.add(result.value);
    }
    return result;
  }

  /** Like the others below, tells whether the answer came, and never fails. */
  updateFarePasses(): Promise<boolean> {
    return update(this.latestPasses, listFarePasses, this.setFarePasses);
  }

  updateActiveFarePassAllocations(): Promise<boolean> {
    return update(this.latestActive, listHeldAllocations, this.setHeldAllocations);
  }

  updateInactiveFarePassAllocations(): Promise<boolean> {
    return update(this.latestInactive, listFarePassAllocations, this.setInactiveAllocations);
  }

  clear(): void {
    this.farePasses = new Map();
    this.activeFarePassAllocations = new Map();
    this.upcomingFarePassAllocations = new Map();
    this.inactiveFarePassAllocations = new Map();
    this.heldBeforeLostPurchase.clear();
  }

  private async allocate(
    farePassId: string,
    reference: PaymentReference,
    held: readonly FarePassAllocation[],
  ): Promise<FarePassAllocation> {
    try {
      return demandRecord(await createFarePassAllocation(farePassId, reference));
    } catch (error) {
      if (!isOutcomeUnknown(error)) throw error;

      // The platform may still be at it, or not answer this look-up either: the next try begins with
      // another one.
      this.heldBeforeLostPurchase.set(farePassId, new Set(held.map(({ id }) => id)));
      const found = this.findLostAllocation(farePassId, await listHeldAllocations());
      if (!found) throw error;
      return found;
    }
  }

  private findLostAllocation(
    farePassId: string,
    held: readonly FarePassAllocation[],
  ): FarePassAllocation | undefined {
    const heldBefore = this.heldBeforeLostPurchase.get(farePassId);
    return (
      heldBefore &&
      held.find(({ id, farePass }) => farePass.id === farePassId && !heldBefore.has(id))
    );
  }

  private add(allocation: FarePassAllocation): void {
    // An answer that is on its way doesn't know of it.
    this.latestActive.cancel();
    this.activeFarePassAllocations = new Map(this.activeFarePassAllocations).set(
      allocation.id,
      allocation,
    );
  }

  private setFarePasses(farePasses: readonly FarePass[]): void {
    this.farePasses = byId(farePasses);
  }

  private setHeldAllocations(allocations: readonly FarePassAllocation[]): void {
    const now = Time.getNowTs();
    const isActive = ({ startTs, endTs }: FarePassAllocation) =>
      (!startTs || startTs <= now) && (!endTs || endTs >= now);
    this.activeFarePassAllocations = byId(allocations.filter(isActive));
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

export const FarePassStore = new FarePassStoreClass();

const listHeldAllocations = () => listFarePassAllocations(FarePassAllocationStatus.Active);

const byId = <Row extends { id: string }>(rows: readonly Row[]): ById<Row> =>
  new Map(rows.map((row) => [row.id, row]));

async function update<Row>(
  calls: LatestRiderCall,
  list: () => Promise<Row[]>,
  keep: (rows: Row[]) => void,
): Promise<boolean> {
  const isWanted = calls.begin();
  try {
    const rows = await list();
    if (isWanted()) keep(rows);
    return true;
  } catch (error) {
    handleError({ error, silent: true });
    return false;
  }
}

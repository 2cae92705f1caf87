import { makeAutoObservable, observableRef } from 'mobx';
import { handleError } from '@/app/errors/handleError';
import { LatestRiderCall } from '@/app/signin/LatestRiderCall';
import { LoadingStore } from '@/app/LoadingStore';
import { listFleetAgreements } from '@/app/requests/riderRecords';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { EstimateService } from '@/domain/records/EstimateService';
import type { Fleet } from '@/domain/records/Fleet';
import type { UserFleetAgreement } from '@/domain/records/UserFleetAgreement';
import { Time } from '@/domain/time/Time';
import { DAY } from '@/domain/time/units';

/** The fleets whose terms the rider has accepted or refused. Every owner makes its own. */
export class UserFleetAgreementStore {
  /** Seconds after a refusal. */
  static readonly ASK_AGAIN_INTERVAL = 30 * DAY;

  /** Oldest first. Each refresh brings a new list, also when nothing in it changed. */
  userFleetAgreements: readonly UserFleetAgreement[] = [];
  /** Whether the list is the platform's: an empty one may just not have been had yet. */
  hasFetched = false;
  readonly loadingStore = new LoadingStore();

  private readonly latest = new LatestRiderCall();

  constructor() {
    makeAutoObservable(this, { userFleetAgreements: observableRef }, { autoBind: true });
  }

  async refreshStoreData(): Promise<void> {
    await this.loadingStore.execute(this.fetchData());
  }

  async fetchData(): Promise<void> {
    if (!AuthenticatorHelper.userId) return;

    const isWanted = this.latest.begin();
    try {
      const agreements = await listFleetAgreements();
      if (isWanted()) this.setUserFleetAgreements(agreements);
    } catch (error) {
      handleError({ error });
    }
  }

  fleetRequiresAgreement(fleetId: string): boolean {
    const agreement = this.userFleetAgreements.find(({ fleetStub }) => fleetStub.id === fleetId);
    if (!agreement) return true;

    const age = Time.getNowTs() - agreement.lastAskedTs;
    return !agreement.agreed && age > UserFleetAgreementStore.ASK_AGAIN_INTERVAL;
  }

  /** The fleets of these services that the rider must be asked about, by id. */
  restrictedFleets(services?: readonly EstimateService[] | null): Map<string, Fleet> {
    const fleets = new Map<string, Fleet>();
    for (const fleet of services?.flatMap((service) => service.serviceLinkedFleets ?? []) ?? []) {
      const isOpen = fleet.agreementRequired && this.fleetRequiresAgreement(fleet.id);
      if (isOpen && !fleets.has(fleet.id)) fleets.set(fleet.id, fleet);
    }
    return fleets;
  }

  clear(): void {
    this.userFleetAgreements = [];
    this.hasFetched = false;
  }

  private setUserFleetAgreements(agreements: readonly UserFleetAgreement[]): void {
    this.userFleetAgreements = agreements;
    this.hasFetched = true;
  }
}

import { makeAutoObservable } from 'mobx';
import { handleSilently } from '@/app/errors/handleSilently';
import { readFailure } from '@/app/errors/readFailure';
import { getRequestInsights } from '@/app/requests/rides';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Insights } from '@/domain/records/Insights';

/** What rides emitted. Once known, it doesn't change. */
export class RequestInsightsStoreClass {
  readonly name = 'RequestInsights';

  /** By request id. */
  requestInsightsMap = new Map<string, Insights>();

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  async getRequestInsights(requestId: string): Promise<Insights | null> {
    const known = this.getInsightsFromMap(requestId);
    if (known) return known;
    if (!AuthenticatorHelper.userOrgToken) return null;

    const isCurrent = AuthenticatorHelper.beginSession();
    try {
      const insights = await getRequestInsights(requestId);
      if (!insights || !isCurrent()) return null;
      this.keepInsights(requestId, insights);
      return insights;
    } catch (error) {
      // A ride without insights is no failure.
      if (readFailure(error).status !== 404) handleSilently(error);
      return null;
    }
  }

  getInsightsFromMap(requestId: string): Insights | undefined {
    return this.requestInsightsMap.get(requestId);
  }

  clear(): void {
    this.requestInsightsMap.clear();
  }

  private keepInsights(requestId: string, insights: Insights): void {
    this.requestInsightsMap.set(requestId, insights);
  }
}

export const RequestInsightsStore = new RequestInsightsStoreClass();

import { makeAutoObservable } from 'mobx';
import { handleError } from '@/app/errors/handleError';
import { readFailure } from '@/app/errors/readFailure';
import { createTip, retrieveTip } from '@/app/requests/rides';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Tip } from '@/domain/records/Tip';

/** The tips that the rider gave. */
export class TipStoreClass {
  readonly name = 'TipStore';

  /** By request id. Null: the rider gave no tip. No entry: not known yet. */
  requestTipsMap = new Map<string, Tip | null>();

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Null also when no answer comes. */
  async getTipResponse(requestId: string): Promise<Tip | null> {
    const known = this.requestTipsMap.get(requestId);
    if (known) return known;

    const isCurrent = AuthenticatorHelper.beginSession();
    try {
      const tip = (await retrieveTip(requestId)) ?? null;
      if (tip && isCurrent()) this.updateRequestTipsMap(requestId, tip);
      return tip;
    } catch (error) {
      if (readFailure(error).status !== 404) handleError({ error, silent: true });
      else if (isCurrent()) this.noteMissingTip(requestId);
      return this.requestTipsMap.get(requestId) ?? null;
    }
  }

  /** Failures reach the caller. A tip of 0 is one, too: the rider declined. */
  async createTip(requestId: string, body: Tip): Promise<Tip> {
    const isCurrent = AuthenticatorHelper.beginSession();
    const tip = await createTip(requestId, body);
    if (isCurrent()) this.updateRequestTipsMap(requestId, tip);
    return tip;
  }

  updateRequestTipsMap(requestId: string, tip: Tip | null): void {
    this.requestTipsMap.set(requestId, tip);
  }

  getTipFromMap(requestId: string): Tip | null | undefined {
    return this.requestTipsMap.get(requestId);
  }

  clear(): void {
    this.requestTipsMap.clear();
  }

  /** The rider may have given a tip while it was being looked for. */
  private noteMissingTip(requestId: string): void {
    if (!this.requestTipsMap.get(requestId)) this.requestTipsMap.set(requestId, null);
  }
}

export const TipStore = new TipStoreClass();

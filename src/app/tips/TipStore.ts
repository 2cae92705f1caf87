import { makeAutoObservable } from 'mobx';
import { handleSilently } from '@/app/errors/handleSilently';
import { readFailure } from '@/app/errors/readFailure';
import { isOutcomeUnknown } from '@/app/requests/isOutcomeUnknown';
import { createTip, retrieveTip } from '@/app/requests/rides';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Tip } from '@/domain/records/Tip';

/** The tips that the rider gave. */
export class TipStoreClass {
  readonly name = 'TipStore';

  /** By request id. Null: the rider gave no tip. No entry: not known yet. */
  requestTipsMap = new Map<string, Tip | null>();

  /** Ids of requests whose tip may have been taken: nobody pays it twice. */
  private readonly lostTips = new Set<string>();

  constructor() {
    makeAutoObservable<this, 'lostTips'>(this, { lostTips: false }, { autoBind: true });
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
      if (readFailure(error).status !== 404) handleSilently(error);
      else if (isCurrent()) this.noteMissingTip(requestId);
      return this.requestTipsMap.get(requestId) ?? null;
    }
  }

  /**
   * Answers the tip that the ride has then, which an earlier try may have given with another amount.
   * Failures reach the caller. A tip of 0 is one, too: the rider declined.
   */
  async createTip(requestId: string, body: Tip): Promise<Tip> {
    const isCurrent = AuthenticatorHelper.beginSession();
    const tip = (await this.findLostTip(requestId)) ?? (await this.send(requestId, body));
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
    this.lostTips.clear();
  }

  private async send(requestId: string, body: Tip): Promise<Tip> {
    try {
      return await createTip(requestId, body);
    } catch (error) {
      if (isOutcomeUnknown(error)) this.lostTips.add(requestId);
      throw error;
    }
  }

  /** The tip that an earlier try gave although no answer came. Fails as long as nobody knows. */
  private async findLostTip(requestId: string): Promise<Tip | null> {
    if (!this.lostTips.has(requestId)) return null;
    try {
      return await retrieveTip(requestId);
    } catch (error) {
      if (readFailure(error).status !== 404) throw error;
      return null;
    }
  }

  /** The rider may have given a tip while it was being looked for. */
  private noteMissingTip(requestId: string): void {
    if (!this.requestTipsMap.get(requestId)) this.requestTipsMap.set(requestId, null);
  }
}

export const TipStore = new TipStoreClass();

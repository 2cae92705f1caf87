import { DAY, MINUTE, toMilliseconds } from '@/domain/time/units';

/** How long the platform takes bookings at an offer. */
export const OFFER_LIFETIME = 10 * MINUTE;

/** When each offer was read, by its id. It doesn't say itself how long it stands. */
const readMs = new Map<string, number>();

export function noteOffer({ id }: { id: string }): void {
  const now = Date.now();
  readMs.set(id, now);
  for (const [known, ms] of readMs) {
    if (now - ms > toMilliseconds(DAY)) readMs.delete(known);
  }
}

/** Whoever books at such an offer may be charged, and gets no ride. */
export const isOfferOld = (id: string): boolean =>
  Date.now() - (readMs.get(id) ?? Infinity) >= toMilliseconds(OFFER_LIFETIME);

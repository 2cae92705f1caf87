import { MINUTE, toMilliseconds } from '@/domain/time/units';

/** How long the platform takes bookings at an offer. */
export const OFFER_LIFETIME = 10 * MINUTE;

/** When each offer was asked for, by its id. It doesn't say itself how long it stands. */
const askedMs = new Map<string, number>();

/** `ms` is from before the call: its answer may have waited for a phone that slept. */
export function noteOffer({ id }: { id: string }, ms: number): void {
  askedMs.set(id, ms);
}

/** Whoever books at such an offer may be charged, and gets no ride. */
export const isOfferOld = (id: string): boolean =>
  Date.now() - (askedMs.get(id) ?? Infinity) >= toMilliseconds(OFFER_LIFETIME);

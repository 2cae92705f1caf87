import { makeAutoObservable, observableRef } from 'mobx';
import { OpenChargeStore } from '@/app/payments/OpenChargeStore';
import type { PersistedStore } from '@/app/persistence/PersistedStore';
import {
  isFlag,
  isId,
  isList,
  isText,
  listOf,
  optional,
  recordWith,
} from '@/app/persistence/storedFields';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Departure } from './isSameTrip';

/** A booking that was sent, and of which no answer has told yet what became of it. */
export interface OpenBooking {
  accountId: string;
  kind: 'ride' | 'journey';
  /** Of its rides. By them the platform's records are found. */
  estimateIds: readonly string[];
  departure: Departure;
  /** What was to pay for it, if the card was charged first. */
  chargeId?: string;
}

const isOpenBooking = recordWith({
  accountId: isId,
  kind: isText,
  estimateIds: isList,
  departure: recordWith({ leavesNow: isFlag, fixed: isText }),
  chargeId: optional(isId),
});

/**
 * The bookings that may have gone through unheard. They stay on the device, as the app may be closed
 * before anybody knows, and name no place.
 */
export class OpenBookingStoreClass implements PersistedStore {
  readonly name = 'OpenBookingStore';
  readonly storedFields = { bookings: listOf(isOpenBooking) };

  bookings: readonly OpenBooking[] = [];

  constructor() {
    makeAutoObservable(this, { bookings: observableRef }, { autoBind: true });
  }

  list(accountId: string): OpenBooking[] {
    return [...this.bookings, ...readOlderBookings()].filter(
      (each) => each.accountId === accountId,
    );
  }

  keep(booking: OpenBooking): void {
    if (!this.bookings.includes(booking)) this.bookings = [...this.bookings, booking];
  }

  forget(...bookings: OpenBooking[]): void {
    this.bookings = this.bookings.filter((each) => !bookings.includes(each));
  }
}

/** What an earlier version noted with the signed-in rider's charges, until those are forgotten. */
function readOlderBookings(): OpenBooking[] {
  const { accountId, userId } = AuthenticatorHelper;
  const departure = { leavesNow: true, fixed: '' };
  return OpenChargeStore.charges.flatMap(({ id, riderId, kind, estimateIds = [] }) =>
    riderId === userId && estimateIds.length > 0 && (kind === 'ride' || kind === 'journey')
      ? [{ accountId, kind, estimateIds, departure, chargeId: id }]
      : [],
  );
}

export const OpenBookingStore = new OpenBookingStoreClass();

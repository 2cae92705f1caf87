import { makeAutoObservable, observableRef } from 'mobx';
import type { PersistedStore } from '@/app/persistence/PersistedStore';
import {
  isFlag,
  isId,
  isList,
  isNumber,
  isText,
  listOf,
  optional,
  recordWith,
} from '@/app/persistence/storedFields';
import type { Departure } from './isSameTrip';

/** A booking that was sent, and of which no answer has told yet what became of it. */
export interface OpenBooking {
  accountId: string;
  kind: 'ride' | 'journey';
  /** Of its rides. By them the platform's records are found. */
  estimateIds: readonly string[];
  departure: Departure;
  sentTs: number;
  /** What was to pay for it, if the card was charged first. */
  chargeId?: string;
}

const isOpenBooking = recordWith({
  accountId: isId,
  kind: isText,
  estimateIds: isList,
  departure: recordWith({ leavesNow: isFlag, plannedTs: optional(isNumber), buses: isList }),
  sentTs: isNumber,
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
    return this.bookings.filter((each) => each.accountId === accountId);
  }

  keep(booking: OpenBooking): void {
    if (!this.bookings.includes(booking)) this.bookings = [...this.bookings, booking];
  }

  forget(...bookings: OpenBooking[]): void {
    this.bookings = this.bookings.filter((each) => !bookings.includes(each));
  }
}

export const OpenBookingStore = new OpenBookingStoreClass();

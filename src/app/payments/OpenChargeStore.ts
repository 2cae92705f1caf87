import { makeAutoObservable, observableRef } from 'mobx';
import type { PersistedStore } from '@/app/persistence/PersistedStore';
import { isId, isNumber, isText, listOf, recordWith } from '@/app/persistence/storedFields';

/** A charge that has bought nothing yet pays only for the same kind of thing, at the same price. */
export interface ChargePurpose {
  riderId: string | null;
  kind: 'ride' | 'rideChange' | 'journey' | 'pass';
  /** In minor units. */
  amount: number;
  currency: string;
  paymentMethodId: string | undefined;
}

export interface OpenCharge extends ChargePurpose {
  id: string;
  takenTs: number;
}

const isOpenCharge = recordWith({
  id: isId,
  riderId: isId,
  kind: isText,
  amount: isNumber,
  currency: isText,
  paymentMethodId: isId,
  takenTs: isNumber,
});

/**
 * The charges that were taken for something which the rider then didn't get, as far as anybody knows.
 * They stay on the device when the rider signs out, as it is their money, and serve nobody else.
 */
export class OpenChargeStoreClass implements PersistedStore {
  readonly name = 'OpenChargeStore';
  readonly storedFields = { charges: listOf(isOpenCharge) };

  charges: readonly OpenCharge[] = [];

  constructor() {
    makeAutoObservable(this, { charges: observableRef }, { autoBind: true });
  }

  find(purpose: ChargePurpose): OpenCharge | undefined {
    const keys = Object.keys(purpose) as (keyof ChargePurpose)[];
    return this.charges.find((charge) => keys.every((key) => charge[key] === purpose[key]));
  }

  has(chargeId: string | null | undefined): boolean {
    return this.charges.some(({ id }) => id === chargeId);
  }

  keep(charge: OpenCharge): void {
    this.charges = [...this.charges, charge];
  }

  /** For charges that have bought something, or never will. */
  forget(...chargeIds: (string | null | undefined)[]): void {
    this.charges = this.charges.filter(({ id }) => !chargeIds.includes(id));
  }
}

export const OpenChargeStore = new OpenChargeStoreClass();

import type { Fleet } from './Fleet';

/** Whether the rider has accepted the terms of a fleet. */
export type UserFleetAgreement = {
  id: string;
  agreed: boolean;
  lastAskedTs: number;
  fleetStub: Pick<Fleet, 'id' | 'name' | 'logoUrl' | 'termsUrl'>;
};

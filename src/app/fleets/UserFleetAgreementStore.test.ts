/*
 * Checks which fleets a rider is asked about, with the clock held still so that the age of a
 * refusal can be set to the exact second.
 */
import type { EstimateService } from '@/domain/records/EstimateService';
import type { Fleet } from '@/domain/records/Fleet';
import type { UserFleetAgreement } from '@/domain/records/UserFleetAgreement';
import { Time } from '@/domain/time/Time';
import { UserFleetAgreementStore } from './UserFleetAgreementStore';

const DAYS_30 = 2_592_000;
const NOW = 1_800_000_000;
beforeEach(() => jest.spyOn(Time, 'getNowTs').mockReturnValue(NOW));

const fleet = (id: string, name = id, agreementRequired = true) =>
  ({ id, name, agreementRequired }) as Fleet;
const agreement = (id: string, agreed: boolean, lastAskedTs = NOW) =>
  ({ agreed, lastAskedTs, fleetStub: { id } }) as UserFleetAgreement;

test('asks once about each fleet that needs it, and again a month after a refusal', () => {
  const store = new UserFleetAgreementStore();
  // The first record of a fleet decides, so the refusal of 'changed' that follows its acceptance
  // has no effect. The two older refusals sit on either side of the limit: an age of exactly
  // 2,592,000 seconds is not yet past it, one second more is.
  store.userFleetAgreements = [
    agreement('accepted', true, 0),
    agreement('refused', false, NOW - DAYS_30),
    agreement('refused long ago', false, NOW - DAYS_30 - 1),
    agreement('changed', true),
    agreement('changed', false, 0),
  ];
  const services = [
    { serviceLinkedFleets: [fleet('new', 'first'), fleet('accepted'), fleet('free', '', false)] },
    { serviceLinkedFleets: [fleet('refused'), fleet('new', 'second'), fleet('refused long ago')] },
    { serviceLinkedFleets: [fleet('changed')] },
    {},
  ] as EstimateService[];

  // The map keeps the order in which fleets are met, and the first record for each id, hence
  // 'first' and not 'second'.
  const fleets = [...store.restrictedFleets(services).values()];
  expect(fleets.map(({ name }) => name)).toEqual(['first', 'refused long ago']);
  expect(store.restrictedFleets(null).size).toBe(0);
});

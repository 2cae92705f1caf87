import { runInAction } from 'mobx';
import { EstimateStore } from '@/app/booking/EstimateStore';
import type { ServiceEstimate } from '@/app/booking/ServiceEstimate';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { EstimateService } from '@/domain/records/EstimateService';
import type { Journey } from '@/domain/records/Journey';
import type { Organization } from '@/domain/records/Organization';
import type { PartnerCost } from '@/domain/records/PartnerCost';
import { setDefaultRideOption } from './setDefaultRideOption';

const RIDE = {} as ServiceEstimate;
const AT_ANOTHER_TIME = { isDesiredWindow: false } as ServiceEstimate;
const BANNED = Object.assign(new Error(), { name: 'UserBannedError' });

const failWith = (status: number) => Object.assign(new Error(), { response: { status } });

interface Offer {
  /** Null: the platform gave no answer. */
  services?: Record<string, ServiceEstimate | null> | null;
  /** Null: the partner gave no answer. */
  hasPass?: boolean | null;
  error?: Error;
  /** What the platform said of those without a ride. */
  failure?: Error;
}

/** There always is a bus. */
function offer({ services = {}, hasPass = false, error, failure }: Offer): EstimateStore {
  const store = new EstimateStore();
  runInAction(() => {
    AuthenticatorHelper.organization = {
      featureFlags: ['multimodal', 'lyftPassLink'],
    } as unknown as Organization;
    JourneyStore.journeyEstimates = [{ id: 'bus', legs: [{ mode: 'bus' }] }] as Journey[];
    store.estimateServices =
      services && Object.keys(services).map((serviceId) => ({ serviceId }) as EstimateService);
    store.estimateResponseMap = new Map(Object.entries(services ?? {}));
    store.lyftEstimates = hasPass ? [{ ride_type: 'lyft' } as PartnerCost] : [];
    store.areLyftEstimatesUnknown = hasPass === null;
    store.estimateError = error ?? null;
    for (const [id, ride] of store.estimateResponseMap) {
      if (!ride && failure) store.estimateErrorMap.set(id, failure);
    }
  });
  return store;
}

const choose = (offered: Offer, selectedId: string, hasRiderChosen: boolean): string => {
  let selected = selectedId;
  const setRideOption = (id = '') => void (selected = id);
  setDefaultRideOption(offer(offered), setRideOption, selectedId, hasRiderChosen);
  return selected;
};

test.each<{ when: string; offered: Offer; chosen: string }>([
  { when: 'rides come', offered: { services: { a: null, b: RIDE } }, chosen: 'b' },
  { when: 'none does', offered: { services: { a: null } }, chosen: 'bus' },
  { when: 'all come at other times', offered: { services: { a: AT_ANOTHER_TIME } }, chosen: '' },
  { when: 'the partner drives', offered: { services: { a: RIDE }, hasPass: true }, chosen: 'Lyft' },
  {
    when: 'the rider is banned',
    offered: { services: { a: null }, error: BANNED, hasPass: true },
    chosen: '',
  },
])('for a rider without a choice, when $when: “$chosen”', ({ offered, chosen }) => {
  expect(choose(offered, '', false)).toBe(chosen);
});

test.each<{ what: string; id: string; offered: Offer; left?: string }>([
  { what: 'a ride', id: 'b', offered: { services: { a: RIDE, b: RIDE }, hasPass: true } },
  {
    what: 'a ride at another time',
    id: 'b',
    offered: { services: { a: RIDE, b: AT_ANOTHER_TIME } },
  },
  { what: 'a bus', id: 'bus', offered: { services: { a: RIDE }, hasPass: true } },
  { what: 'the pass', id: 'Lyft', offered: { services: { a: RIDE }, hasPass: true } },
  { what: 'a ride of which nobody knows', id: 'b', offered: { services: null } },
  {
    what: 'a ride about which the platform failed to answer',
    id: 'b',
    offered: { services: { a: RIDE, b: null }, failure: failWith(502) },
  },
  {
    what: 'a ride that the platform refuses',
    id: 'b',
    offered: { services: { a: RIDE, b: null }, failure: failWith(400) },
    left: '',
  },
  {
    what: 'the pass while the partner can’t be reached',
    id: 'Lyft',
    offered: { services: { a: RIDE }, hasPass: null },
  },
  { what: 'a ride that has gone', id: 'b', offered: { services: { a: RIDE, b: null } }, left: '' },
  { what: 'a bus that has left', id: 'other', offered: { services: { a: null } }, left: '' },
  { what: 'the pass without a price', id: 'Lyft', offered: { services: { a: RIDE } }, left: '' },
])('of a rider’s own choice of $what stays “$left”', ({ id, offered, left = id }) => {
  expect(choose(offered, id, true)).toBe(left);
});

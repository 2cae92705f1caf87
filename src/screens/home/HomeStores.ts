import { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { EstimateStore } from '@/app/booking/EstimateStore';
import { UserFleetAgreementStore } from '@/app/fleets/UserFleetAgreementStore';

/** The booking in progress. It outlives the home hub, which is built anew at each sign-in. */
export const HomeStores = {
  estimateStore: new EstimateStore(),
  estimateInputStore: new EstimateInputStore(),
  userFleetAgreementStore: new UserFleetAgreementStore(),

  clear(): void {
    HomeStores.estimateStore.clear();
    HomeStores.estimateInputStore.clear();
    HomeStores.userFleetAgreementStore.clear();
  },
};

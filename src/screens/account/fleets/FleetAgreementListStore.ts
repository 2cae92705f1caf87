import { UserFleetAgreementStore } from '@/app/fleets/UserFleetAgreementStore';

/** What the list of the rider's agreements shows, however often it opens. */
export const FleetAgreementListStore = new UserFleetAgreementStore();

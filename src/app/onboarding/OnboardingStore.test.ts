/*
 * Puts a table of riders through the rule for showing the first pages. The answer is true only
 * when nothing speaks against it: the rides are loaded, none is completed, the pages are still due
 * and no flag disables them.
 */
import { runInAction } from 'mobx';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { RequestStore } from '@/app/rides/RequestStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Organization } from '@/domain/records/Organization';
import type { Request } from '@/domain/records/Request';
import { OnboardingStoreClass } from './OnboardingStore';

const ride = {
  id: 'a',
  status: RequestStatus.Completed,
  estimatedPickupTime: { ts: 1 },
} as Request;

test.each([
  { what: 'a rider without a ride', isShown: true },
  { what: 'a rider with a completed ride', rides: [ride], isShown: false },
  { what: 'a rider whose rides are not known yet', isLoaded: false, isShown: false },
  { what: 'a device that has shown them', isCompleted: true, isShown: false },
  {
    what: 'an organisation that wants none',
    flags: [FeatureFlag.DisableRiderOnboarding],
    isShown: false,
  },
])('$what sees the first pages: $isShown', (row) => {
  // A row names only what differs from a rider who sees the pages.
  const { rides = [], isLoaded = true, isCompleted = false, flags = [], isShown } = row;
  // The request store and the organisation are shared by the rows, so each run overwrites all
  // three values, even with empty ones.
  runInAction(() => {
    AuthenticatorHelper.organization = { featureFlags: flags } as unknown as Organization;
    RequestStore.requestMap.replace(rides.map((each) => [each.id, each]));
    RequestStore.isLoaded = isLoaded;
  });

  const store = new OnboardingStoreClass();
  if (isCompleted) store.setOnboardingAsCompleted();
  expect(store.shouldShowOnboardingBeforeTrip()).toBe(isShown);
});

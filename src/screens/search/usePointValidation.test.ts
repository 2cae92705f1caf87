import { ServiceStore, type ZoneEntry } from '@/app/services/ServiceStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Organization } from '@/domain/records/Organization';
import { isPointValidationActive } from './usePointValidation';

const CHECKED = 'validatePickupAndDropoffLocationsRider';
const zones = new Map([['zone', {} as ZoneEntry]]);

test.each([
  { when: 'the organisation asks for it', featureFlags: [CHECKED], zones, isActive: true },
  { when: 'the zones have not come yet', featureFlags: [CHECKED], isActive: false },
  { when: 'buses go further', featureFlags: [CHECKED, 'multimodal'], zones, isActive: false },
  { when: 'nobody asks for it', featureFlags: [], zones, isActive: false },
])('when $when, places are checked: $isActive', ({ featureFlags, zones: known, isActive }) => {
  AuthenticatorHelper.organization = { featureFlags: [...featureFlags] } as unknown as Organization;
  ServiceStore.clear();
  if (known) ServiceStore.zonesMap = known;
  expect(isPointValidationActive()).toBe(isActive);
});

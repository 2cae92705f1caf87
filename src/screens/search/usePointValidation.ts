import { useMemo } from 'react';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { ServiceStore, type ZoneEntry } from '@/app/services/ServiceStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { PointValidator } from './PointValidator';

/** Nobody may be told that a place isn't served before the zones are known. */
export const isPointValidationActive = (): boolean =>
  ServiceStore.areZonesKnown &&
  AuthenticatorHelper.hasFeatureFlag(FeatureFlag.ValidatePickupAndDropoffLocationsRider) &&
  !AuthenticatorHelper.hasFeatureFlag(FeatureFlag.Multimodal);

/** Checks the ends of a trip against the service zones. Call it while an `observer` draws. */
export const usePointValidation = (zonesMap: ReadonlyMap<string, ZoneEntry>): PointValidator => {
  const isActive = isPointValidationActive();
  return useMemo(() => new PointValidator(zonesMap, isActive), [zonesMap, isActive]);
};

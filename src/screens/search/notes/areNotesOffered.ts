import { FeatureFlag } from '@/app/features/FeatureFlag';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';

/** Whether riders can tell the driver something about a place. */
export const areNotesOffered = (): boolean =>
  AuthenticatorHelper.hasFeatureFlag(FeatureFlag.LocationNotes) &&
  !AuthenticatorHelper.hasFeatureFlag(FeatureFlag.DisableLocationNotesInDodudEru);

import { demandRecord } from '@/app/answers/demandRecord';
import { ApiClientBuilder } from '@/app/clients/ApiClientBuilder';
import { handleAuthError } from '@/app/errors/handleAuthError';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { isOutcomeUnknown } from '@/app/requests/isOutcomeUnknown';
import { saveRider } from '@/app/requests/saveRider';
import { READ_TIMEOUT, UPLOAD_TIMEOUT, WRITE_TIMEOUT } from '@/app/requests/timeouts';
import { st } from '@/app/texts/st';
import type { UploadFile } from '@/device/UploadFile';
import { VerificationMethod } from '@/domain/enumerations/VerificationMethod';
import type { Rider } from '@/domain/records/Rider';
import { AuthenticatorHelper } from './AuthenticatorHelper';
import { handleRefusedCode } from './handleRefusedCode';
import { UserMeErrorTypes } from './UserMeErrorTypes';

/** What signed-in riders change of their own record. */
export class UserMeHelper {
  /** The number for which the last code was asked: the code alone doesn't tell it. */
  private static requestedNumber: string | null = null;

  /** Asks for a code to take over a phone number. False when it failed, which the rider was told. */
  static async userMePhoneRequest(
    phoneNumber: string,
    verificationMethod: VerificationMethod = VerificationMethod.Sms,
    reCaptchaToken?: string,
  ): Promise<boolean> {
    UserMeHelper.requestedNumber = phoneNumber;
    try {
      const body = { phoneNumber, verificationMethod };
      await buildPatientClient().users.postUserMePhoneRequest(body, reCaptchaToken);
      return true;
    } catch (error) {
      handleAuthError(error);
      return false;
    }
  }

  /**
   * False when the code didn't pass, or nobody knows, which the rider was told. A code serves once: the
   * platform refuses it after a try whose answer got lost, so each failure asks for the new number.
   */
  static async userMeVerifyPhone(code: string): Promise<boolean> {
    try {
      const { users } = buildPatientClient();
      await users.postUserMePhoneVerify({ code }).catch(async (error: unknown) => {
        const { phoneNumber } = await users.getMeRider();
        if (!phoneNumber || phoneNumber !== UserMeHelper.requestedNumber) throw error;
      });
      return true;
    } catch (error) {
      if (isOutcomeUnknown(error)) handleAuthError(error);
      else handleRefusedCode('User me phone verification failed', error);
      return false;
    }
  }

  /**
   * Throws what the platform refuses and, before anything is sent, what the organisation forbids,
   * with one of `UserMeErrorTypes` as the cause. A new photo's address is written into the profile.
   */
  static async updateUserProfile(profile: Partial<Rider>, photo?: UploadFile): Promise<void> {
    refuseForbiddenChanges(profile, !!photo);
    await saveRider(profile, photo && (() => sendWithPhoto(profile, photo)));
  }
}

/** Both clients keep this rider's token, however long the photo takes. */
async function sendWithPhoto(profile: Partial<Rider>, photo: UploadFile): Promise<Rider> {
  const { upload } = ApiClientBuilder.build({ timeoutSeconds: UPLOAD_TIMEOUT });
  const { users } = ApiClientBuilder.build({ timeoutSeconds: WRITE_TIMEOUT });
  profile.photoUrl = demandRecord(await upload.photo(photo), 'url').url;
  return users.patchMeRider(profile);
}

/** Gives up soon: the rider waits in front of the screen. */
const buildPatientClient = () => ApiClientBuilder.build({ timeoutSeconds: READ_TIMEOUT });

function refuseForbiddenChanges(profile: Partial<Rider>, hasPhoto: boolean): void {
  const texts = st.featureFlags;
  if (hasPhoto && AuthenticatorHelper.hasFeatureFlag(FeatureFlag.DisableDodudEruPhotoEditing)) {
    throw new Error(texts.disableDodudEruPhotoEditing(), {
      cause: UserMeErrorTypes.DisablePhotoEditingFeatureFlagEnabled,
    });
  }

  const rider = AuthenticatorHelper.getRider();
  // A name that was never set may be set once.
  const changes = (name: 'firstName' | 'lastName') =>
    !!rider[name] && profile[name] != null && profile[name] !== rider[name];
  if (
    (changes('firstName') || changes('lastName')) &&
    AuthenticatorHelper.hasFeatureFlag(FeatureFlag.DisableUpdatingDefaultProfileFields)
  ) {
    throw new Error(texts.disableUpdatingDefaultProfileFields(), {
      cause: UserMeErrorTypes.DisableUpdatingDefaultProfileFields,
    });
  }
}

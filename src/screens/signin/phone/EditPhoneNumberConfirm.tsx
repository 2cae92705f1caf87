/*
 * Confirms the number that the previous screen passed on, writes it into the rider's local record
 * and leaves for the app. The same number serves for resending the code.
 */
import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { UserMeHelper } from '@/app/signin/UserMeHelper';
import { openHome, openSignedInApp } from '../openSignedInApp';
import { SetPhoneNumberConfirmView } from './SetPhoneNumberConfirmView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.EditPhoneNumberConfirm]: { phoneNumber: string };
    }
  }
}

export const EditPhoneNumberConfirm = observer(() => {
  const { phoneNumber } = useRoute<RouteOf<typeof ScreenName.EditPhoneNumberConfirm>>().params;
  const { globalApp, organization } = AuthenticatorHelper;
  // Whether codes may be sent by voice call is read from the app's list of linked organisations;
  // without a match the setting is undefined.
  const linked = globalApp?.linkedOrganizations.find(({ id }) => id === organization?.id);

  const handleSubmit = async (code: string) => {
    // A code that isn't accepted leaves the rider here, free to try again.
    if (!(await UserMeHelper.userMeVerifyPhone(code))) return;

    // Read after the wait, so that the copy is made from the current record.
    const { rider } = AuthenticatorHelper;
    // Start-up takes a stored rider without a number for signed out.
    if (rider) AuthenticatorHelper.optimisticallyUpdateRider({ ...rider, phoneNumber });
    // `openSignedInApp` may ask for a name first; without an organisation that step is passed
    // over.
    if (AuthenticatorHelper.organization) openSignedInApp();
    else openHome();
  };

  return (
    <SetPhoneNumberConfirmView
      phoneNumber={phoneNumber}
      enableCallForVerificationCode={linked?.enableCallForVerificationCode}
      handleSubmit={handleSubmit}
      handleResend={(method) => UserMeHelper.userMePhoneRequest(phoneNumber, method)}
    />
  );
});

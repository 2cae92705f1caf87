/*
 * Runs the location request behind the one button, then moves on to the home hub. A refusal or a
 * failed request brings a message but doesn't hold the rider back.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { Constants } from '@/app/configuration/Constants';
import { handleSilently } from '@/app/errors/handleSilently';
import { showFailure } from '@/app/errors/showFailure';
import { LocationStore } from '@/app/location/LocationStore';
import type { NoParams } from '@/app/navigation/NoParams';
import { ScreenName } from '@/app/navigation/ScreenName';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { useAction } from '@/ui/state/useAction';
import { PermissionsView } from './PermissionsView';

const texts = st.screens.permissions;

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.Permissions]: NoParams;
    }
  }
}

/** Asks for the rider's position before the home hub shows. Its button is the only way on. */
export const Permissions = observer(() => {
  const navigation = useNavigation();

  const { isRunning, run } = useAction(async () => {
    // Taken before the wait, so that a late answer can't navigate on behalf of a sign-in that has
    // ended meanwhile.
    const isCurrent = AuthenticatorHelper.beginSession();
    // A rejection ends here and counts as not granted below; uncaught, it would end the action
    // before the navigation.
    await LocationStore.requestLocationPermission().catch(handleSilently);
    if (!isCurrent()) return;

    if (!LocationStore.isGranted()) {
      showFailure(texts.alertTitle(), texts.deniedAlertMessage({ appName: Constants.APP_NAME }));
    }
    // Not awaited, so the home hub doesn't wait for the watch to start.
    void LocationStore.startLocationAndPermissionWatch();
    navigation.navigate(ScreenName.RootHome, {});
  });

  return (
    <PermissionsView
      appName={Constants.APP_NAME}
      isGranted={LocationStore.isGranted()}
      isBusy={isRunning}
      onNext={run}
    />
  );
});

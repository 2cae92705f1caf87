import { useNavigation } from '@react-navigation/native';
import { handleActionError } from '@/app/errors/handleActionError';
import { handleAuthError } from '@/app/errors/handleAuthError';
import { isSignInRefused } from '@/app/errors/isSignInRefused';
import { readFailure } from '@/app/errors/readFailure';
import type { NoParams } from '@/app/navigation/NoParams';
import { RootNavigation } from '@/app/navigation/RootNavigation';
import { ScreenName } from '@/app/navigation/ScreenName';
import { deleteRider } from '@/app/requests/riderRecords';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { SessionEnd } from '@/app/signin/SessionEnd';
import { useAction } from '@/ui/state/useAction';
import { AccountListItem } from './AccountListItem';
import { AccountView } from './AccountView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.Account]: NoParams;
    }
  }
}

/** The account menu. */
export const Account = () => {
  const navigation = useNavigation();
  // One way out at a time: a second one would end the sign-in that follows.
  const { isRunning: isLeaving, run: leave } = useAction(endSignIn, { onFailure: tellFailure });

  const deleteAccount = () =>
    leave(async () => {
      await deleteRider();
      AuthenticatorHelper.removeCurrentOrgLoginData();
    });

  const open: Record<Exclude<AccountListItem, 'Delete'>, () => void> = {
    // The organisation that riders only change stays in the list of logins.
    [AccountListItem.Organization]: () => leave(() => {}),
    [AccountListItem.ScheduledTrips]: () =>
      navigation.navigate(ScreenName.GroupScheduledTripsList, {
        screen: ScreenName.ScheduledTripsList,
      }),
    [AccountListItem.PastTrips]: () => navigation.navigate(ScreenName.PastTripsList),
    [AccountListItem.Tickets]: () => navigation.navigate(ScreenName.ViewTickets),
    [AccountListItem.FarePasses]: () => navigation.navigate(ScreenName.FarePassList),
    [AccountListItem.Promos]: () => navigation.navigate(ScreenName.ListPromo),
    [AccountListItem.Payments]: () => navigation.navigate(ScreenName.RiderPaymentMethods),
    [AccountListItem.Favorites]: () => navigation.navigate(ScreenName.FavoritesListScreen),
    [AccountListItem.DefaultTripPreferences]: () =>
      navigation.navigate(ScreenName.DefaultTripPreferences),
    [AccountListItem.GroupMemberships]: () => navigation.navigate(ScreenName.GroupMemberships),
    [AccountListItem.Cases]: () => navigation.navigate(ScreenName.Cases),
    [AccountListItem.FleetAgreements]: () => navigation.navigate(ScreenName.FleetAgreementList),
    [AccountListItem.Help]: () => navigation.navigate(ScreenName.Help),
    [AccountListItem.Legal]: () => navigation.navigate(ScreenName.Legal),
    [AccountListItem.SignOut]: () => leave(AuthenticatorHelper.removeCurrentOrgLoginData),
  };

  return (
    <AccountView
      isLeaving={isLeaving}
      handleAccountSettingsItem={(id) => open[id]()}
      deleteAccount={() => void deleteAccount()}
      handleNavigateSetProfile={() =>
        navigation.navigate(ScreenName.SetProfile, { isOnboarding: false })
      }
      handleNavigateDeveloperMenu={() =>
        navigation.navigate(ScreenName.GroupDeveloperMenu, { screen: ScreenName.DeveloperMenu })
      }
    />
  );
};

/** Riders whose account isn't deleted stay signed in, or they would think that it is gone. */
function tellFailure(error: unknown): void {
  if (isSignInRefused(readFailure(error))) handleAuthError(error);
  else handleActionError(error);
}

async function endSignIn(prepare: () => unknown): Promise<void> {
  SessionEnd.isUnderWay = true;
  try {
    await prepare();
    await AuthenticatorHelper.logout();
  } finally {
    SessionEnd.isUnderWay = false;
  }
  RootNavigation.reset();
}

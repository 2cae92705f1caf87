import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { handleActionError } from '@/app/errors/handleActionError';
import { LoadingStore } from '@/app/LoadingStore';
import type { NoParams } from '@/app/navigation/NoParams';
import { RootNavigation } from '@/app/navigation/RootNavigation';
import { ScreenName } from '@/app/navigation/ScreenName';
import { deleteRider } from '@/app/requests/riderRecords';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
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
export const Account = observer(() => {
  const navigation = useNavigation();
  const [leaving] = useState(() => new LoadingStore());

  /** One way out at a time: a second one would end the sign-in that follows. */
  const leave = async (prepare: () => unknown) => {
    if (leaving.isLoading()) return;
    await leaving.execute(endSignIn(prepare)).catch(handleActionError);
  };

  const deleteAccount = () =>
    leave(async () => {
      await deleteRider();
      AuthenticatorHelper.removeCurrentOrgLoginData();
    });

  const handleAccountSettingsItem = (id: string) => {
    if (leadsToScreen(id)) navigation.navigate(SCREENS[id]);
    else if (id === AccountListItem.ScheduledTrips) {
      navigation.navigate(ScreenName.GroupScheduledTripsList, {
        screen: ScreenName.ScheduledTripsList,
      });
    }
    // The organisation that riders only change stays in the list of logins.
    else if (id === AccountListItem.Organization) void leave(() => {});
    else if (id === AccountListItem.SignOut) {
      void leave(AuthenticatorHelper.removeCurrentOrgLoginData);
    }
  };

  return (
    <AccountView
      isLeaving={!!leaving.isLoading()}
      handleAccountSettingsItem={handleAccountSettingsItem}
      deleteAccount={() => void deleteAccount()}
      handleNavigateSetProfile={() =>
        navigation.navigate(ScreenName.SetProfile, { isOnboarding: false })
      }
      handleNavigateDeveloperMenu={() =>
        navigation.navigate(ScreenName.GroupDeveloperMenu, { screen: ScreenName.DeveloperMenu })
      }
    />
  );
});

async function endSignIn(prepare: () => unknown): Promise<void> {
  await prepare();
  await AuthenticatorHelper.logout();
  RootNavigation.reset();
}

/** The rows that lead to a screen of the account. */
const SCREENS = {
  [AccountListItem.PastTrips]: ScreenName.PastTripsList,
  [AccountListItem.Tickets]: ScreenName.ViewTickets,
  [AccountListItem.FarePasses]: ScreenName.FarePassList,
  [AccountListItem.Promos]: ScreenName.ListPromo,
  [AccountListItem.Payments]: ScreenName.RiderPaymentMethods,
  [AccountListItem.Favorites]: ScreenName.FavoritesListScreen,
  [AccountListItem.DefaultTripPreferences]: ScreenName.DefaultTripPreferences,
  [AccountListItem.GroupMemberships]: ScreenName.GroupMemberships,
  [AccountListItem.Cases]: ScreenName.Cases,
  [AccountListItem.FleetAgreements]: ScreenName.FleetAgreementList,
  [AccountListItem.Help]: ScreenName.Help,
  [AccountListItem.Legal]: ScreenName.Legal,
};

const leadsToScreen = (id: string): id is keyof typeof SCREENS => id in SCREENS;

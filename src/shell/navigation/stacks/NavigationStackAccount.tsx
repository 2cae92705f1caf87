import { ScreenName } from '@/app/navigation/ScreenName';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { st } from '@/app/texts/st';
import type { ScreenRoute } from '@/ui/navigation/NavigationSubscreenHeader';
import { getOptions, getScreenOptionsWithNoOverlay } from '@/ui/theme/screenOptions';
import { framed } from '../framed';
import { readParameter, titleFrom } from '../readParameter';
import { ScreenStack, type StackParams, type StackScreen } from '../ScreenStack';

/** The account menu and everything that riders reach from it. */
export const NavigationStackAccount = () => <ScreenStack screens={screens} />;

const texts = st.screens;

/** A new rider can't leave the profile before it is complete. */
const isLeavable = (route: ScreenRoute) => !readParameter(route, 'isOnboarding');

const screens = [
  framed(ScreenName.Account, {
    load: () =>
      (require('@/screens/account/Account') as typeof import('@/screens/account/Account')).Account,
    title: texts.account.title(),
  }),
  framed(ScreenName.SetProfile, {
    load: () =>
      (require('@/screens/profile/SetProfile') as typeof import('@/screens/profile/SetProfile'))
        .SetProfile,
    title: texts.setProfile.title(),
    isDismissable: isLeavable,
    options: ({ route }) => ({ ...getOptions(), gestureEnabled: isLeavable(route) }),
  }),
  framed(ScreenName.FavoritesListScreen, {
    load: () =>
      (
        require('@/screens/account/favorites/Favorites') as typeof import('@/screens/account/favorites/Favorites')
      ).Favorites,
    title: texts.favorites.title(),
  }),
  framed(ScreenName.EditFavoriteScreen, {
    load: () =>
      (
        require('@/screens/account/favorites/EditFavoriteScreen') as typeof import('@/screens/account/favorites/EditFavoriteScreen')
      ).EditFavoriteScreen,
    title: texts.favorites.title(),
    options: getScreenOptionsWithNoOverlay,
  }),
  framed(ScreenName.FarePassList, {
    load: () =>
      (
        require('@/screens/payments/passes/FarePassList') as typeof import('@/screens/payments/passes/FarePassList')
      ).FarePassList,
    title: texts.farePasses.title(),
  }),
  framed(ScreenName.FarePassHistoryList, {
    load: () =>
      (
        require('@/screens/payments/passes/FarePassHistoryList') as typeof import('@/screens/payments/passes/FarePassHistoryList')
      ).FarePassHistoryList,
    title: texts.farePassHistoryList.title(),
  }),
  framed(ScreenName.ViewFarePass, {
    load: () =>
      (
        require('@/screens/payments/passes/FarePass') as typeof import('@/screens/payments/passes/FarePass')
      ).FarePass,
    title: titleFrom('farePassName'),
  }),
  framed(ScreenName.RiderPaymentMethods, {
    load: () =>
      (
        require('@/screens/payments/methods/RiderPaymentMethods') as typeof import('@/screens/payments/methods/RiderPaymentMethods')
      ).RiderPaymentMethods,
    title: texts.paymentMethods.title(),
  }),
  framed(ScreenName.Help, {
    load: () =>
      (require('@/screens/account/help/Help') as typeof import('@/screens/account/help/Help')).Help,
    title: texts.account.help(),
  }),
  framed(ScreenName.ViewDefaultPaymentMethod, {
    load: () =>
      (
        require('@/screens/payments/methods/ViewDefaultPaymentMethod') as typeof import('@/screens/payments/methods/ViewDefaultPaymentMethod')
      ).ViewDefaultPaymentMethod,
    title: () => PaymentMethodTypeStore.defaultPaymentMethodType?.name ?? texts.viewDefault.title(),
  }),
  framed(ScreenName.ViewKavelo, {
    load: () =>
      (
        require('@/screens/payments/methods/ViewKavelo') as typeof import('@/screens/payments/methods/ViewKavelo')
      ).ViewKavelo,
    title: texts.viewKavelo.title(),
  }),
  framed(ScreenName.ViewSepa, {
    load: () =>
      (
        require('@/screens/payments/methods/ViewSepa') as typeof import('@/screens/payments/methods/ViewSepa')
      ).ViewSepa,
    title: texts.viewSepa.title(),
  }),
  framed(ScreenName.ViewCreditCard, {
    load: () =>
      (
        require('@/screens/payments/methods/ViewCreditCard') as typeof import('@/screens/payments/methods/ViewCreditCard')
      ).ViewCreditCard,
    title: texts.viewCreditCard.title(),
  }),
  framed(ScreenName.ViewWallet, {
    load: () =>
      (
        require('@/screens/payments/wallet/ViewWallet') as typeof import('@/screens/payments/wallet/ViewWallet')
      ).ViewWallet,
    title: () => PaymentMethodTypeStore.walletPaymentMethodType?.name ?? texts.viewWallet.title(),
  }),
  framed(ScreenName.ViewAddBalance, {
    load: () =>
      (
        require('@/screens/payments/wallet/ViewAddBalance') as typeof import('@/screens/payments/wallet/ViewAddBalance')
      ).ViewAddBalance,
    title: texts.addBalance.title(),
  }),
  framed(ScreenName.ViewSetupAutoLoad, {
    load: () =>
      (
        require('@/screens/payments/wallet/ViewSetupAutoLoad') as typeof import('@/screens/payments/wallet/ViewSetupAutoLoad')
      ).ViewSetupAutoLoad,
    title: texts.setupAutoLoad.title(),
  }),
  framed(ScreenName.ViewTickets, {
    load: () =>
      (
        require('@/screens/payments/tickets/TicketList') as typeof import('@/screens/payments/tickets/TicketList')
      ).TicketList,
    title: texts.viewTickets.title(),
  }),
  framed(ScreenName.BuyTickets, {
    load: () =>
      (
        require('@/screens/payments/tickets/buying/TicketPurchaseView') as typeof import('@/screens/payments/tickets/buying/TicketPurchaseView')
      ).TicketPurchaseView,
    title: texts.buyTickets.title(),
  }),
  {
    name: ScreenName.ViewActivatedTicket,
    // Fills the whole screen, without the frame of the others.
    getComponent: () =>
      (
        require('@/screens/payments/tickets/TicketActivatedView') as typeof import('@/screens/payments/tickets/TicketActivatedView')
      ).TicketActivatedView,
    options: getOptions,
  },
  framed(ScreenName.Legal, {
    load: () =>
      (require('@/screens/account/help/Legal') as typeof import('@/screens/account/help/Legal'))
        .Legal,
    title: texts.account.legal(),
  }),
  framed(ScreenName.GroupMemberships, {
    load: () =>
      (
        require('@/screens/account/groups/GroupMembershipListScreen') as typeof import('@/screens/account/groups/GroupMembershipListScreen')
      ).GroupMembershipListScreen,
    title: texts.group.groupMembershipsTitle(),
  }),
  framed(ScreenName.JoinGroup, {
    load: () =>
      (
        require('@/screens/account/groups/JoinGroup') as typeof import('@/screens/account/groups/JoinGroup')
      ).JoinGroup,
    title: texts.group.joinGroup(),
  }),
  framed(ScreenName.GroupDetails, {
    load: () =>
      (
        require('@/screens/account/groups/GroupDetailsScreen') as typeof import('@/screens/account/groups/GroupDetailsScreen')
      ).GroupDetailsScreen,
    title: titleFrom('group.name'),
  }),
  framed(ScreenName.FleetAgreementList, {
    load: () =>
      (
        require('@/screens/account/fleets/FleetAgreementList') as typeof import('@/screens/account/fleets/FleetAgreementList')
      ).FleetAgreementList,
    title: texts.fleetAgreementList.title(),
  }),
  framed(ScreenName.FleetAgreementsDetails, {
    load: () =>
      (
        require('@/screens/account/fleets/FleetAgreementDetails') as typeof import('@/screens/account/fleets/FleetAgreementDetails')
      ).FleetAgreementDetails,
    title: titleFrom('fleet.data.name'),
  }),
  framed(ScreenName.PastTripsList, {
    load: () =>
      (
        require('@/screens/history/lists/PastTrips') as typeof import('@/screens/history/lists/PastTrips')
      ).PastTrips,
    title: texts.pastTrips.title(),
  }),
  framed(ScreenName.PastTrip, {
    load: () =>
      (
        require('@/screens/history/past/PastTrip') as typeof import('@/screens/history/past/PastTrip')
      ).PastTrip,
    title: texts.pastTrip.title(),
  }),
  framed(ScreenName.ListPromo, {
    load: () =>
      (
        require('@/screens/payments/promos/ListPromoScreen') as typeof import('@/screens/payments/promos/ListPromoScreen')
      ).ListPromoScreen,
    title: texts.listPromoScreen.title(),
  }),
  framed(ScreenName.AddPromo, {
    load: () =>
      (
        require('@/screens/payments/promos/AddPromo') as typeof import('@/screens/payments/promos/AddPromo')
      ).AddPromo,
    title: texts.addPromo.title(),
  }),
  framed(ScreenName.EditDefaultAccessibilityOptions, {
    load: () =>
      (
        require('@/screens/account/preferences/EditDefaultAccessibilityOptions') as typeof import('@/screens/account/preferences/EditDefaultAccessibilityOptions')
      ).EditDefaultAccessibilityOptions,
    title: texts.editDefaultAccessibilityOptions.title(),
  }),
  framed(ScreenName.Onboarding, {
    load: () =>
      (
        require('@/screens/signin/guide/Onboarding') as typeof import('@/screens/signin/guide/Onboarding')
      ).Onboarding,
    title: texts.onBoarding.title(),
  }),
  framed(ScreenName.EditDefaultRiderOptions, {
    load: () =>
      (
        require('@/screens/account/preferences/EditDefaultRiderOptions') as typeof import('@/screens/account/preferences/EditDefaultRiderOptions')
      ).EditDefaultRiderOptions,
    title: texts.editDefaultRiderOptions.title(),
  }),
  framed(ScreenName.DefaultTripPreferences, {
    load: () =>
      (
        require('@/screens/account/preferences/DefaultTripPreferences') as typeof import('@/screens/account/preferences/DefaultTripPreferences')
      ).DefaultTripPreferences,
    title: texts.defaultTripPreferences.title(),
  }),
  framed(ScreenName.Cases, {
    load: () =>
      (require('@/screens/account/cases/Cases') as typeof import('@/screens/account/cases/Cases'))
        .Cases,
    title: texts.cases.title(),
  }),
  framed(ScreenName.PastJourney, {
    load: () =>
      (
        require('@/screens/history/journey/TripDetails') as typeof import('@/screens/history/journey/TripDetails')
      ).TripDetails,
    title: texts.pastTrip.title(),
    options: () => ({ ...getOptions(), presentation: 'card' }),
  }),
] as const satisfies readonly StackScreen[];

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.GroupAccount]: StackParams<typeof screens>;
    }
  }
}

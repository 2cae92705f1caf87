import { ScreenName } from '@/app/navigation/ScreenName';
import { st } from '@/app/texts/st';
import type { Fleet } from '@/domain/records/Fleet';
import type { ScreenRoute } from '@/ui/navigation/NavigationSubscreenHeader';
import { colors } from '@/ui/theme/colors';
import {
  FILLING,
  getNonDismissibleScreenOptions,
  getOptions,
  getScreenCardStyle,
  getScreenOptionsWithNoOverlay,
} from '@/ui/theme/screenOptions';
import { UIStateStore } from '@/ui/theme/UIStateStore';
import { framed } from './framed';
import { readParameter, titleFrom } from './readParameter';
import type { StackScreen } from './ScreenStack';

const { screens, components } = st;

/** The rider answers before going on. */
const fixed = { isDismissable: false, options: getNonDismissibleScreenOptions };

const titleOfFleet = (route: ScreenRoute) => {
  const fleets = readParameter(route, 'fleets') as ReadonlyMap<string, Fleet>;
  const fleet = [...fleets.values()][Number(readParameter(route, 'progress.index'))];
  return screens.fleetAgreementModal.title({ fleetName: fleet?.name ?? '' });
};

/** The screens that open over everything else. */
export const modalScreens: readonly StackScreen[] = [
  framed(ScreenName.WebViewModal, {
    load: () => (require('./WebViewModal') as typeof import('./WebViewModal')).WebViewModal,
    title: '',
  }),
  framed(ScreenName.ConfirmPurchase, {
    load: () =>
      (
        require('@/screens/payments/purchase/ConfirmPurchase') as typeof import('@/screens/payments/purchase/ConfirmPurchase')
      ).ConfirmPurchase,
    options: {
      presentation: 'transparentModal',
      headerShown: false,
      cardStyle: { ...FILLING, backgroundColor: colors.navigationStackModalBackground },
    },
  }),
  framed(ScreenName.SelectRequestPaymentMethod, {
    load: () =>
      (
        require('@/screens/payments/selecting/SelectRequestPaymentMethod') as typeof import('@/screens/payments/selecting/SelectRequestPaymentMethod')
      ).SelectRequestPaymentMethod,
    title: screens.selectPaymentMethod.title(),
  }),
  framed(ScreenName.SelectRiderPaymentMethod, {
    load: () =>
      (
        require('@/screens/payments/selecting/SelectRiderPaymentMethod') as typeof import('@/screens/payments/selecting/SelectRiderPaymentMethod')
      ).SelectRiderPaymentMethod,
    title: screens.selectPaymentMethod.title(),
  }),
  framed(ScreenName.Permissions, {
    load: () =>
      (require('@/screens/home/Permissions') as typeof import('@/screens/home/Permissions'))
        .Permissions,
    title: screens.permissions.title(),
    ...fixed,
  }),
  framed(ScreenName.FleetAgreementModal, {
    load: () =>
      (
        require('@/screens/booking/fleets/FleetAgreementModal') as typeof import('@/screens/booking/fleets/FleetAgreementModal')
      ).FleetAgreementModal,
    title: titleOfFleet,
    ...fixed,
  }),
  framed(ScreenName.Address, {
    load: () =>
      (require('@/ui/pickers/AddressModal') as typeof import('@/ui/pickers/AddressModal'))
        .AddressModal,
    title: titleFrom('title'),
  }),
  framed(ScreenName.SingleChoiceModal, {
    load: () =>
      (require('@/ui/pickers/SingleChoiceModal') as typeof import('@/ui/pickers/SingleChoiceModal'))
        .SingleChoiceModal,
    title: titleFrom('title'),
  }),
  framed(ScreenName.DatetimeModal, {
    load: () =>
      (require('@/ui/pickers/DatetimeModal') as typeof import('@/ui/pickers/DatetimeModal'))
        .DatetimeModal,
    title: titleFrom('title'),
  }),
  framed(ScreenName.MultipleChoiceModal, {
    load: () =>
      (
        require('@/ui/pickers/MultipleChoiceModal') as typeof import('@/ui/pickers/MultipleChoiceModal')
      ).MultipleChoiceModal,
    title: titleFrom('title'),
  }),
  framed(ScreenName.SetFavoriteLocation, {
    load: () =>
      (
        require('@/screens/search/set-location/SetFavoriteLocation') as typeof import('@/screens/search/set-location/SetFavoriteLocation')
      ).SetFavoriteLocation,
    title: screens.favorites.setFavoriteLocationTitle(),
    options: () => ({
      ...getOptions(),
      cardStyle: getScreenCardStyle(UIStateStore.shouldShowLandscapeWeb),
    }),
  }),
  framed(ScreenName.DiscountDetails, {
    load: () =>
      (
        require('@/screens/payments/discounts/DiscountDetails') as typeof import('@/screens/payments/discounts/DiscountDetails')
      ).DiscountDetails,
    title: screens.discountDetails.title(),
    options: getScreenOptionsWithNoOverlay,
  }),
  framed(ScreenName.EmissionsDetails, {
    load: () =>
      (
        require('@/screens/history/insights/EmissionsDetails') as typeof import('@/screens/history/insights/EmissionsDetails')
      ).EmissionsDetails,
    title: screens.emissionsDetails.emissionsDetailsTitle(),
    options: getScreenOptionsWithNoOverlay,
  }),
  framed(ScreenName.AcknowledgeableAnnouncementModal, {
    load: () =>
      (
        require('@/screens/home/announcements/AcknowledgeableAnnouncementModal') as typeof import('@/screens/home/announcements/AcknowledgeableAnnouncementModal')
      ).AcknowledgeableAnnouncementModal,
    title: screens.listAnnouncements.title(),
    ...fixed,
  }),
  framed(ScreenName.ScheduleEstimate, {
    load: () =>
      (
        require('@/screens/booking/time/ScheduleEstimateStackScreen') as typeof import('@/screens/booking/time/ScheduleEstimateStackScreen')
      ).ScheduleEstimateStackScreen,
    title: components.scheduleEstimate.title(),
  }),
  framed(ScreenName.SelectTripTime, {
    load: () =>
      (
        require('@/screens/booking/time/SelectTripTimeStackScreen') as typeof import('@/screens/booking/time/SelectTripTimeStackScreen')
      ).SelectTripTimeStackScreen,
    title: '',
    hideBorder: true,
  }),
  framed(ScreenName.EstimateAccessibilityOptions, {
    load: () =>
      (
        require('@/screens/booking/editors/EstimateAccessibilityOptions') as typeof import('@/screens/booking/editors/EstimateAccessibilityOptions')
      ).EstimateAccessibilityOptions,
    title: components.editAccessibility.title(),
  }),
  framed(ScreenName.EstimateRiderOptions, {
    load: () =>
      (
        require('@/screens/booking/editors/EstimateRiderOptions') as typeof import('@/screens/booking/editors/EstimateRiderOptions')
      ).EstimateRiderOptions,
    title: components.editRiders.title(),
  }),
  framed(ScreenName.RequestAccessibilityOptions, {
    load: () =>
      (
        require('@/screens/trips/edits/RequestAccessibilityOptions') as typeof import('@/screens/trips/edits/RequestAccessibilityOptions')
      ).RequestAccessibilityOptions,
    title: components.editAccessibility.title(),
  }),
  framed(ScreenName.RequestRiderOptions, {
    load: () =>
      (
        require('@/screens/trips/edits/RequestRiderOptions') as typeof import('@/screens/trips/edits/RequestRiderOptions')
      ).RequestRiderOptions,
    title: components.editRiders.title(),
  }),
  framed(ScreenName.RequestCancellation, {
    load: () =>
      (
        require('@/screens/trips/cancellation/RequestCancellation') as typeof import('@/screens/trips/cancellation/RequestCancellation')
      ).RequestCancellation,
    title: screens.requestCancellation.title(),
  }),
  framed(ScreenName.JourneyCancellation, {
    load: () =>
      (
        require('@/screens/trips/journeys/JourneyCancellationScreen') as typeof import('@/screens/trips/journeys/JourneyCancellationScreen')
      ).JourneyCancellationScreen,
    title: screens.requestCancellation.title(),
  }),
  framed(ScreenName.ListAnnouncements, {
    load: () =>
      (
        require('@/screens/home/announcements/ListAnnouncements') as typeof import('@/screens/home/announcements/ListAnnouncements')
      ).ListAnnouncements,
    title: screens.listAnnouncements.title(),
  }),
  framed(ScreenName.LocationNotes, {
    load: () =>
      (
        require('@/screens/search/notes/LocationNotesScreen') as typeof import('@/screens/search/notes/LocationNotesScreen')
      ).LocationNotesScreen,
    title: titleFrom('screenTitle'),
  }),
  framed(ScreenName.Onboarding, {
    load: () =>
      (
        require('@/screens/signin/guide/Onboarding') as typeof import('@/screens/signin/guide/Onboarding')
      ).Onboarding,
    title: screens.onBoarding.title(),
  }),
  framed(ScreenName.ConfirmStripePayment, {
    load: () =>
      (
        require('@/screens/payments/purchase/ConfirmStripePayment') as typeof import('@/screens/payments/purchase/ConfirmStripePayment')
      ).ConfirmStripePayment,
    title: screens.confirmPayment.title(),
  }),
  framed(ScreenName.DstFallBackChoice, {
    load: () =>
      (
        require('@/screens/booking/time/DstFallBackChoice') as typeof import('@/screens/booking/time/DstFallBackChoice')
      ).DstFallBackChoice,
    title: components.scheduleEstimate.dst.fallBack.title(),
    ...fixed,
  }),
];

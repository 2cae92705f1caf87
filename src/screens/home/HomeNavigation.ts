import { ScreenName } from '@/app/navigation/ScreenName';
import { WebViewHelper } from '@/app/requests/WebViewHelper';

type Navigate = (name: ScreenName, params?: object) => void;
type Screens = ReactNavigation.RootParamList;
export type HomeNavigation = ReturnType<typeof buildHomeNavigation>;

/** How the contents of the home hub open the screens that lie over it. */
export const buildHomeNavigation = (navigate: Navigate) => {
  const opener =
    <Name extends keyof Screens>(name: Name) =>
    (params: Screens[Name]) =>
      navigate(name, params);
  const nestedOpener =
    <Name extends keyof Screens>(group: ScreenName, screen: Name) =>
    (params: Screens[Name]) =>
      navigate(group, { screen, params });

  return {
    handleNavigateAccount: () => navigate(ScreenName.GroupAccount, ACCOUNT),
    handleNavigateTickets: () => navigate(ScreenName.GroupAccount, TICKETS),
    handleNavigateWebView: (link: { uri: string }) => void WebViewHelper.handleLink(link),
    handleNavigateEmissionsDetails: opener(ScreenName.EmissionsDetails),
    handleNavigateReview: nestedOpener(ScreenName.GroupReview, ScreenName.Review),
    handleNavigateDiscountDetails: opener(ScreenName.DiscountDetails),
    handleNavigateRequestCancellation: opener(ScreenName.RequestCancellation),
    handleNavigateRequestRiderOptions: opener(ScreenName.RequestRiderOptions),
    handleNavigateRequestAccessibilityOptions: opener(ScreenName.RequestAccessibilityOptions),
    handleNavigateScheduleTrip: nestedOpener(
      ScreenName.GroupScheduledTripsList,
      ScreenName.ScheduledTrip,
    ),
    handleNavigateSetFavoriteLocation: opener(ScreenName.SetFavoriteLocation),
    handleNavigateTip: nestedOpener(ScreenName.GroupReview, ScreenName.AddTip),
    handleNavigateScheduledTrips: nestedOpener(
      ScreenName.GroupScheduledTripsList,
      ScreenName.ScheduledTripsList,
    ),
    handleNavigateReturnTrip: nestedOpener(
      ScreenName.GroupScheduledTripsList,
      ScreenName.ReturnTrip,
    ),
    handleNavigateAcknowledgeableAnnouncement: opener(ScreenName.AcknowledgeableAnnouncementModal),
    handleNavigateListAnnouncements: () => navigate(ScreenName.ListAnnouncements, {}),
    handleNavigateOnboarding: opener(ScreenName.Onboarding),
    handleNavigateSetProfile: nestedOpener(ScreenName.GroupAccount, ScreenName.SetProfile),
    handleNavigatePermissions: () => navigate(ScreenName.Permissions, {}),
    handleNavigateConfirmFleetAgreements: opener(ScreenName.FleetAgreementModal),
  };
};

const TICKETS = { screen: ScreenName.ViewTickets, params: {} };
const ACCOUNT = { screen: ScreenName.Account, params: {} };

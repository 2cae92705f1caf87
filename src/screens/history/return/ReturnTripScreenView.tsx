import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { Pathname } from '@/app/navigation/Pathname';
import { ServiceStore } from '@/app/services/ServiceStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { formatDayAccordingToOrg } from '@/app/time/organizationTime';
import { calculatePickupTime, getPickupTimeString } from '@/screens/booking/time/estimateTimes';
import { SearchFieldType } from '@/screens/search/SearchFieldType';
import { SearchScreenStore } from '@/screens/search/SearchScreenStore';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { ErrorBoundary } from '@/ui/guards/ErrorBoundary';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Divider } from '@/ui/lists/Divider';
import { TextButton } from '@/ui/buttons/TextButton';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';
import { getReturnInput } from './getReturnInput';
import { ReturnTripMap } from './ReturnTripMap';
import type { BookedTrip } from './ReturnTripScreen';

interface Props {
  trip: BookedTrip;
  handleGoBack: () => void;
  handleNavigateScheduledTrips: () => void;
  handleNavigateSetProfile: () => void;
}

const texts = st.screens.returnTrip;

/** Confirms a booking for later, and offers the next one. */
export const ReturnTripScreenView = observer(
  ({ trip, handleGoBack, handleNavigateScheduledTrips, handleNavigateSetProfile }: Props) => {
    const navigateToScreen = useNavigateToScreen();

    const onBookReturnTrip = () => {
      AnalyticsHelper.track(EventName.BookAReturnTRip);
      SearchScreenStore.swapOriginAndDestinationTerms(false);
      const { originSearchField, destinationSearchField } = SearchScreenStore;
      const [origin, destination] = [originSearchField, destinationSearchField].map(
        ({ selectedSuggestion }) => selectedSuggestion,
      );
      handleGoBack();
      if (!origin || !destination) return;

      SearchScreenStore.savePreviousOriginDestination();
      navigateToScreen(Pathname.RideOptionConfirmOrigin, {
        state: { estimateInput: getReturnInput(trip, origin, destination) },
      });
    };

    const onBookAnotherTrip = () => {
      AnalyticsHelper.track(EventName.BookAnotherTrip);
      SearchScreenStore.swapOriginAndDestinationTerms(false);
      SearchScreenStore.clearField(SearchFieldType.Destination);
      handleGoBack();
      if (SearchScreenStore.originSearchField.selectedSuggestion) navigateToScreen(Pathname.Search);
    };

    const onViewAllTrips = () => {
      AnalyticsHelper.track(EventName.ViewAllScheduledTrips);
      handleNavigateScheduledTrips();
    };

    return (
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.heading}>
          <FontAwesomeIconWrapper
            icon="calendar-alt"
            size={40}
            color={lightColors.interactivePrimary}
            style={styles.glyph}
          />
          <Text variant="header" textCenter mb24>
            {texts.title()}
          </Text>
          <Text textCenter>{describeDate(trip)}</Text>
          <Text textCenter>{describePickup(trip)}</Text>
        </View>
        <ErrorBoundary>
          <ReturnTripMap trip={trip} />
        </ErrorBoundary>
        {isAskedForPreferences() && (
          <NotificationPrompt onSetNotificationPref={handleNavigateSetProfile} />
        )}
        <Divider />
        <View style={styles.buttons}>
          <PrimaryButton title={texts.bookReturn()} onPress={onBookReturnTrip} />
          <SecondaryButton title={texts.bookAnother()} onPress={onBookAnotherTrip} />
          <TextButton
            text={texts.viewScheduled()}
            textVariant="lgInteractive"
            textStyle={styles.centred}
            onPress={onViewAllTrips}
          />
        </View>
      </ScrollView>
    );
  },
);

const describeDate = ({ request, journey }: BookedTrip): string =>
  formatDayAccordingToOrg(
    // Around midnight the vehicle may come on another day than was asked for.
    request ? request.estimatedPickupTime.ts : journey.scheduledStartTs,
    'ddd DD, MMM YYYY',
  );

function describePickup({ request, journey }: BookedTrip): string {
  const { pickupTimeLow, pickupTimeHigh, pickupTime } = calculatePickupTime({
    estimatedPickupTime: request
      ? request.estimatedPickupTime
      : {
          ts: journey.scheduledStartTs,
          minTs: journey.scheduledMinStartTs,
          maxTs: journey.scheduledMaxStartTs,
        },
  });
  const showsWindow =
    !request ||
    (ServiceStore.servicesMap.get(request.serviceId)?.showPickupDropoffWindows ?? false);
  return getPickupTimeString(pickupTimeLow, pickupTimeHigh, pickupTime, showsWindow);
}

const isAskedForPreferences = (): boolean =>
  AuthenticatorHelper.hasFeatureFlag(FeatureFlag.LanguageAndChannelPreferences) &&
  AuthenticatorHelper.rider?.channelPreference === null;

const NotificationPrompt = ({ onSetNotificationPref }: { onSetNotificationPref: () => void }) => (
  <View style={styles.prompt}>
    <View style={styles.promptText}>
      <FontAwesomeIconWrapper icon="clock" color={lightColors.textPrimary} />
      <Text variant="secondary" flex1>
        {texts.notificationPrompt()}
      </Text>
    </View>
    <TextButton
      text={texts.notificationButton()}
      textVariant="interactive"
      containerStyle={styles.promptButton}
      onPress={onSetNotificationPref}
    />
  </View>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 24, paddingBottom: 24, backgroundColor: lightColors.backgroundPrimary },
  heading: { alignItems: 'center', paddingHorizontal: 16 },
  glyph: { marginVertical: 16 },
  prompt: { gap: 16, paddingHorizontal: 16 },
  promptText: { flexDirection: 'row', gap: 12 },
  promptButton: { marginLeft: 16 + 12 },
  buttons: { alignItems: 'center', gap: 20, paddingHorizontal: 16 },
  centred: { textAlign: 'center' },
});

import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import type { Journey } from '@/domain/records/Journey';
import { HOUR } from '@/domain/time/units';
import { JourneyCardContent } from '@/screens/trips/journeys/legs/JourneyCardContent';
import { CancelButton } from '@/ui/buttons/CancelButton';
import { Divider } from '@/ui/lists/Divider';
import { ScreenSpinner } from '@/ui/state/ScreenSpinner';
import { colors } from '@/ui/theme/colors';
import { describeJourney } from '../lists/describeTrip';
import { TripArrivalText } from '../lists/TripArrivalText';
import { NextTripButtons } from '../tripComponents/NextTripButtons';
import { useRefreshedJourney } from './useRefreshedJourney';

interface Props {
  /** As a list had it. Shown is what the platform knows now. */
  journey: Journey;
  isCancellable: boolean;
  handleNavigateJourneyCancellation: (journeyId: string) => void;
}

export const TripDetailsView = observer(
  ({ journey: { id }, isCancellable, handleNavigateJourneyCancellation }: Props) => {
    const journey = useRefreshedJourney(id);
    if (!journey) return <ScreenSpinner />;

    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.body}>
        <View style={styles.arrival}>
          <TripArrivalText {...describeJourney(journey)} showPickupDropoffWindows />
        </View>
        <Divider />
        <JourneyCardContent journey={journey} />
        {isCancellable && (
          <View style={styles.buttons}>
            <NextTripButtons wayBack={getWayBack(journey)}>
              {!journey.cancelledTs && (
                <CancelButton
                  title={st.screens.journey.cancelButtonText()}
                  onPress={() => handleNavigateJourneyCancellation(journey.id)}
                />
              )}
            </NextTripButtons>
          </View>
        )}
      </ScrollView>
    );
  },
);

const getWayBack = (journey: Journey) => ({
  requestedPickupAddress: journey.requestedEndAddress,
  requestedPickupLocation: journey.requestedEndLocation,
  requestedDropoffAddress: journey.requestedStartAddress,
  requestedDropoffLocation: journey.requestedStartLocation,
  riders: journey.riders,
  accessibilityFeatures: journey.accessibilityFeatures,
  estimatedPickupTime: journey.initialScheduledEndTs + HOUR,
});

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  body: { paddingBottom: 16 },
  arrival: { padding: 16 },
  buttons: { paddingHorizontal: 16 },
});

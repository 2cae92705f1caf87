import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getFirstDemandLeg, getLegsAfterRides } from '@/app/journeys/JourneyLegHelpers';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { HomePath } from '@/app/navigation/HomePath';
import { Pathname } from '@/app/navigation/Pathname';
import { ScreenName } from '@/app/navigation/ScreenName';
import { st } from '@/app/texts/st';
import { CancelButton } from '@/ui/buttons/CancelButton';
import { getButtonPadding } from '@/ui/map-controls/getButtonPadding';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { AccessibleBottomSheetPosition } from '@/ui/sheet/AccessibleBottomSheetPosition';
import { useAnnouncement } from '@/ui/state/useAnnouncement';
import { isPaidWithTicket } from '../tickets/isPaidWithTicket';
import { TicketsButton } from '../tickets/TicketsButton';
import { ActiveJourneyHeader } from './ActiveJourneyHeader';
import { JourneyCard } from './card/JourneyCard';
import { describeNextStep } from './describeNextStep';
import { LeadHome } from './LeadHome';

/** Follows the journey under way, leg by leg. */
export const JourneyActiveScreen = observer(
  ({ handleNavigateTickets }: { handleNavigateTickets: () => void }) => {
    const navigateToScreen = useNavigateToScreen();
    const navigation = useNavigation();
    const { bottom } = useSafeAreaInsets();
    const [isShowingOnDemandDetails, setShowingOnDemandDetails] = useState(true);
    const journey = JourneyStore.activeJourney;
    const legsLeft = journey ? getLegsAfterRides(journey) : [];
    useAnnouncement(describeNextStep(legsLeft));
    if (!journey) return <LeadHome />;

    const goHome = () => navigateToScreen(Pathname.Home);
    const ride = getFirstDemandLeg(journey);
    return (
      <View pointerEvents="box-none" style={styles.screen} testID="activeJourney">
        {ride && isPaidWithTicket(ride) && <TicketsButton onPress={handleNavigateTickets} />}
        <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
          <JourneyCard
            journey={journey}
            header={
              <ActiveJourneyHeader
                journey={journey}
                isShowingOnDemandDetails={isShowingOnDemandDetails}
              />
            }
            onChangePosition={(position) =>
              setShowingOnDemandDetails(position !== AccessibleBottomSheetPosition.Top)
            }
            nextLeg={legsLeft[0]}
            handleBackPress={goHome}
          >
            <View style={[styles.cancel, { marginBottom: getButtonPadding({ bottom }) }]}>
              <CancelButton
                title={st.screens.journey.cancelButtonText()}
                testID="journeyCancelAction"
                onPress={() =>
                  navigation.navigate(ScreenName.JourneyCancellation, {
                    journeyId: journey.id,
                    onSuccessCallback: () => {
                      // The rider may have gone on before the answer came.
                      if (HomePath.current === Pathname.JourneyInProgress) goHome();
                    },
                  })
                }
              />
            </View>
          </JourneyCard>
        </View>
      </View>
    );
  },
);

const styles = StyleSheet.create({ screen: { flex: 1 }, cancel: { paddingHorizontal: 16 } });

import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocation } from 'react-router';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import { showFailure } from '@/app/errors/showFailure';
import { getFirstDemandLeg, isOnDemandLeg } from '@/app/journeys/JourneyLegHelpers';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { Pathname } from '@/app/navigation/Pathname';
import { ServiceStore } from '@/app/services/ServiceStore';
import { st } from '@/app/texts/st';
import { onReturn } from '@/device/appState';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import type { Journey } from '@/domain/records/Journey';
import { JourneyEstimate } from '@/screens/booking/journeys/JourneyEstimate';
import { JourneyEstimateVariant } from '@/screens/booking/journeys/JourneyEstimateVariant';
import { triggerPaymentMethodValidation } from '@/screens/booking/RideOptionsHelpers';
import { findOutAboutQuestions } from '@/screens/booking/questions/requestCustomFields';
import { DecisiveButton } from '@/ui/buttons/DecisiveButton';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { useReadingStart } from '@/ui/navigation/useReadingStart';
import { useEffectEvent } from '@/ui/state/useEffectEvent';
import { usePendingPress } from '@/ui/state/usePendingPress';
import { JourneyCard } from './card/JourneyCard';
import { getJourneyPrice } from './getJourneyPrice';
import { LeadHome } from './LeadHome';
import {
  type BookedJourney,
  isJourneyBeingBooked,
  isJourneyOfferOld,
  useCreateJourney,
} from './useCreateJourney';

/** What the ride options open "/journey" with. */
interface JourneyRouteState {
  /** With the fares of its rides. */
  journey: Journey;
  estimateInput: EstimateInput;
}

interface Props {
  handleNavigateReturnTrip: (booked: BookedJourney) => void;
}

/** A chosen journey, leg by leg. If it has rides, it is booked here. */
export const JourneyEstimateScreen = ({ handleNavigateReturnTrip }: Props) => {
  const navigateToScreen = useNavigateToScreen();
  const state = useLocation().state as JourneyRouteState | null;
  const header = useReadingStart();
  if (!state?.journey) return <LeadHome />;

  const { journey } = state;
  return (
    <JourneyCard
      journey={journey}
      header={
        <View ref={header} accessible style={styles.header}>
          <JourneyEstimate journey={journey} variant={JourneyEstimateVariant.HEADER} />
        </View>
      }
      footer={
        getFirstDemandLeg(journey) && (
          <BookTripButton {...state} handleNavigateReturnTrip={handleNavigateReturnTrip} />
        )
      }
      handlerText={st.components.bottomSheet.handlerText()}
      handleBackPress={() => navigateToScreen(-1)}
    />
  );
};

const BookTripButton = observer(
  ({ journey, estimateInput, handleNavigateReturnTrip }: JourneyRouteState & Props) => {
    const navigateToScreen = useNavigateToScreen();
    const create = useCreateJourney(handleNavigateReturnTrip);
    const questions = usePendingPress();
    const booking = usePendingPress();
    const price = getJourneyPrice(journey);

    // An offer may run out in the pocket.
    const leaveOldOffer = useEffectEvent(() => {
      if (isJourneyOfferOld(journey) && !isJourneyBeingBooked()) navigateToScreen(-1);
    });
    useEffect(() => onReturn(() => leaveOldOffer()), []);

    const handlePress = () => {
      if (!canPayForRides(journey, estimateInput)) return;

      JourneyStore.setSelectedJourney(journey);
      void questions.leadOnWith('questions', findOutAboutQuestions, (areAsked) => {
        if (areAsked === null) return;
        if (areAsked) navigateToScreen(Pathname.JourneyCustomFields);
        else void book();
      });
    };

    const book = () =>
      booking.leadOnWith(
        'booking',
        () => create(journey, estimateInput),
        (mustChooseAnew) => {
          // The ride options look for what is on offer now.
          if (mustChooseAnew) navigateToScreen(-1);
        },
      );

    return (
      <DecisiveButton
        title={st.screens.journey.bookTripButtonTitle()}
        subtitle={
          price.amount > 0 ? CurrencyHelper.format(price.amount, price.currency) : undefined
        }
        loading={questions.pendingKey !== null || isJourneyBeingBooked()}
        testID="bookTripButton"
        onPress={handlePress}
      />
    );
  },
);

/** Whether each ride's service takes the chosen way to pay. If one doesn't, the rider is told. */
function canPayForRides(journey: Journey, input: EstimateInput): boolean {
  let isAccepted = true;
  for (const leg of journey.legs.filter(isOnDemandLeg)) {
    const service = ServiceStore.servicesMap.get(leg.serviceId);
    if (!service) {
      showFailure(
        st.helpers.errorHelpers.generalAlertTitle(),
        st.screens.journey.errors.journeyServiceNotFound(),
      );
      return false;
    }
    const rules = { serviceEnabledPaymentMethodTypes: service.enabledPaymentMethodTypes };
    isAccepted &&= triggerPaymentMethodValidation(rules, leg, input);
  }
  return isAccepted;
}

const styles = StyleSheet.create({ header: { paddingHorizontal: 16, paddingVertical: 12 } });

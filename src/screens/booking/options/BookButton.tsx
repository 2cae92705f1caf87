import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { EventName } from '@/app/analytics/EventName';
import { JourneyTypeMixpanel } from '@/app/analytics/JourneyTypeMixpanel';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import type { EstimateStore } from '@/app/booking/EstimateStore';
import { ExternalRideOptions } from '@/app/booking/ExternalRideOptions';
import { isLyftPassOffered } from '@/app/booking/lyftPass';
import { useShownEstimate } from '@/app/booking/useShownEstimate';
import {
  getFirstDemandLeg,
  hasBusLeft,
  isWalkingOnlyJourney,
} from '@/app/journeys/JourneyLegHelpers';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { Pathname } from '@/app/navigation/Pathname';
import { st } from '@/app/texts/st';
import { LegMode } from '@/domain/enumerations/LegMode';
import type { EstimateService } from '@/domain/records/EstimateService';
import type { Journey } from '@/domain/records/Journey';
import { findOutAboutQuestions } from '../questions/requestCustomFields';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { useEffectEvent } from '@/ui/state/useEffectEvent';
import { usePendingPress } from '@/ui/state/usePendingPress';
import { estimateJourney } from '../journeys/estimateJourney';
import { isMultimodalEnabled, triggerPaymentMethodValidation } from '../RideOptionsHelpers';
import type { RideOptionsHub } from './RideOptionsLoader';
import { trackRideOption } from './trackRideOption';

const texts = st.components.rideOptionsCard;
const PARTNER = { serviceName: 'Lyft Pass' };

interface Props {
  hub: Pick<RideOptionsHub, 'selectedRideOptionId' | 'chooseRideOption'>;
  estimateStore: EstimateStore;
  estimateInput: EstimateInput;
  confirmServicePathname: string;
  /** Brings the ride options up to date. */
  handleRefresh: () => Promise<void>;
}

/** Leads on with the chosen ride option. */
export const BookButton = observer(
  ({ hub, estimateStore, estimateInput, confirmServicePathname, handleRefresh }: Props) => {
    const { selectedRideOptionId, chooseRideOption } = hub;
    const navigateToScreen = useNavigateToScreen();
    const navigation = useNavigation();
    const { pendingKey, leadOnWith } = usePendingPress();
    const estimate = useShownEstimate(estimateStore, selectedRideOptionId);
    const journey = isMultimodalEnabled()
      ? JourneyStore.getJourneyFromId(selectedRideOptionId)
      : null;
    const isPassSelected =
      selectedRideOptionId === ExternalRideOptions.Lyft && isLyftPassOffered(estimateStore);

    // An answer may come late: after a tap on another row, or while the rider changes the trip.
    const isStillWanted = useEffectEvent(
      (id: string, input: EstimateInput) =>
        hub.selectedRideOptionId === id && estimateInput === input && navigation.isFocused(),
    );

    const trackConfirm = trackRideOption.bind(null, EventName.SelectServiceConfirm, estimateInput);

    const bookService = (service: EstimateService) => {
      const { serviceName, serviceId } = service;
      const chosen = estimateStore.getSelectedEstimate(serviceId);
      const { id = null, isDesiredWindow } = chosen ?? {};
      trackConfirm(serviceName, serviceId, JourneyTypeMixpanel.Demand, id, isDesiredWindow);
      if (!triggerPaymentMethodValidation(service, chosen, estimateInput)) return;

      void leadOnWith(serviceId, findOutAboutQuestions, (areThereSome) => {
        if (areThereSome === null || !isStillWanted(serviceId, estimateInput)) return;
        if (!areThereSome) navigateToScreen(confirmServicePathname);
        else navigateToScreen(Pathname.RequestCustomFields, { state: { confirmServicePathname } });
      });
    };

    const chooseJourney = (chosen: Journey) => {
      trackConfirm(null, null, getJourneyType(chosen), null);
      const isWanted = () => isStillWanted(chosen.id, estimateInput);
      const addFares = () => estimateJourney(chosen, estimateInput, isWanted);
      void leadOnWith(chosen.id, addFares, (withFares) => {
        if (!withFares || !isWanted()) return;
        JourneyStore.setSelectedJourney(withFares);
        navigateToScreen(Pathname.Journey, { state: { journey: withFares, estimateInput } });
      });
    };

    const handleOnPressRequest = () => {
      // Whoever goes on with what was chosen for them has chosen it, and finds it so when they come
      // back.
      chooseRideOption(selectedRideOptionId);
      const service = estimateStore.getEstimateServiceById(selectedRideOptionId);
      if (service) return bookService(service);
      // Others take its place in the list. Which one the rider takes is for them to say.
      if (journey && hasBusLeft(journey)) {
        return void leadOnWith(journey.id, handleRefresh, () => {});
      }
      if (journey) return chooseJourney(journey);
      if (isPassSelected) {
        trackConfirm(ExternalRideOptions.Lyft, null, JourneyTypeMixpanel.Lyft, null);
        navigateToScreen(Pathname.LyftPassLink);
      }
    };

    const getButtonText = () => {
      if (estimate) return texts.selectServiceButton({ serviceName: estimate.serviceName });
      if (journey) return getJourneyButtonText(journey);
      return isPassSelected ? texts.selectServiceButton(PARTNER) : texts.next();
    };

    return (
      <PrimaryButton
        title={getButtonText()}
        disabled={!estimate && !journey && !isPassSelected}
        loading={pendingKey !== null}
        testID="rideOptionsButton"
        onPress={handleOnPressRequest}
      />
    );
  },
);

function getJourneyButtonText(journey: Journey): string {
  if (isWalkingOnlyJourney(journey)) return texts.selectWalk();
  return getFirstDemandLeg(journey) ? texts.selectMixedButton() : texts.selectTransitButton();
}

function getJourneyType(journey: Journey): JourneyTypeMixpanel {
  if (getFirstDemandLeg(journey)) return JourneyTypeMixpanel.Mixed;
  return journey.legs.every(({ mode }) => mode === LegMode.Walk)
    ? JourneyTypeMixpanel.WalkingOnly
    : JourneyTypeMixpanel.Fixed;
}

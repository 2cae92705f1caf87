import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { EventName } from '@/app/analytics/EventName';
import { JourneyTypeMixpanel } from '@/app/analytics/JourneyTypeMixpanel';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import type { EstimateStore } from '@/app/booking/EstimateStore';
import { ExternalRideOptions } from '@/app/booking/ExternalRideOptions';
import { isLyftPassLinkEnabled } from '@/app/booking/lyftPass';
import { Pathname } from '@/app/navigation/Pathname';
import { st } from '@/app/texts/st';
import type { EstimateService } from '@/domain/records/EstimateService';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { AccessibleBottomSheetPosition } from '@/ui/sheet/AccessibleBottomSheetPosition';
import { LyftPassCard } from '../partner/LyftPassCard';
import { RideOptionsCardServiceInfo } from '../services/RideOptionsCardServiceInfo';
import type { RideOptionsHub } from './RideOptionsLoader';
import { SectionTitle } from './SectionTitle';
import { trackRideOption } from './trackRideOption';

interface Props {
  hub: Pick<RideOptionsHub, 'selectedRideOptionId' | 'chooseRideOption'>;
  estimateStore: EstimateStore;
  estimateInput: EstimateInput;
  showSectionTitles: boolean;
  /** Where the sheet around the list stands. */
  position: AccessibleBottomSheetPosition;
  accessibilityLabel: string;
}

/** The rides that come when called: the partner's and those of the organisation's services. */
export const RideOptionsServicesList = observer(
  ({
    hub,
    estimateStore,
    estimateInput,
    showSectionTitles,
    position,
    accessibilityLabel,
  }: Props) => {
    const navigateToScreen = useNavigateToScreen();
    const { selectedRideOptionId, chooseRideOption } = hub;

    const handleSelectedService = ({ serviceId, serviceName }: EstimateService) => {
      chooseRideOption(serviceId);
      trackRideOption(
        EventName.SelectService,
        estimateInput,
        serviceName,
        serviceId,
        JourneyTypeMixpanel.Demand,
        estimateStore.getSelectedEstimate(serviceId)?.id ?? null,
      );
    };

    const handleLyftPress = () => {
      chooseRideOption(ExternalRideOptions.Lyft);
      if (position === AccessibleBottomSheetPosition.Top) navigateToScreen(Pathname.LyftPassLink);
    };

    return (
      <View role="radiogroup" aria-label={accessibilityLabel}>
        {showSectionTitles && (
          <SectionTitle title={st.components.rideOptionsCard.onDemandOptions()} />
        )}
        {isLyftPassLinkEnabled() && (
          <LyftPassCard
            estimates={estimateStore.lyftEstimates}
            selectedRideOptionId={selectedRideOptionId}
            handleLyftPress={handleLyftPress}
            accessibilityRole="radio"
          />
        )}
        {estimateStore.estimateServices?.map((service) => (
          <RideOptionsCardServiceInfo
            key={service.serviceId}
            service={service}
            estimateStore={estimateStore}
            selected={service.serviceId === selectedRideOptionId}
            handleSelectedService={handleSelectedService}
            accessibilityRole="radio"
          />
        ))}
      </View>
    );
  },
);

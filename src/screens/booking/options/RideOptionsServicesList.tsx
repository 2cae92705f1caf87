import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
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
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { LyftPassCard } from '../partner/LyftPassCard';
import { RideOptionsCardServiceInfo } from '../services/RideOptionsCardServiceInfo';
import { getSelectEstimateMixpanelProperties } from './getSelectEstimateMixpanelProperties';
import type { RideOptionsHub } from './RideOptionsLoader';

interface Props {
  hub: Pick<RideOptionsHub, 'selectedRideOptionId' | 'setRideOption'>;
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
    const { selectedRideOptionId, setRideOption } = hub;

    const handleSelectedService = ({ serviceId, serviceName }: EstimateService) => {
      setRideOption(serviceId);
      const { requestedPickupTs, requestedDropoffTs } = estimateInput;
      AnalyticsHelper.track(
        EventName.SelectService,
        getSelectEstimateMixpanelProperties(
          requestedPickupTs,
          requestedDropoffTs,
          serviceName,
          serviceId,
          JourneyTypeMixpanel.Demand,
          estimateStore.getSelectedEstimate(serviceId)?.id ?? null,
        ),
      );
    };

    const handleLyftPress = () => {
      setRideOption(ExternalRideOptions.Lyft);
      if (position === AccessibleBottomSheetPosition.Top) navigateToScreen(Pathname.LyftPassLink);
    };

    return (
      <View role="radiogroup" aria-label={accessibilityLabel}>
        {showSectionTitles && (
          <Text variant="smSecondary" fontBold style={styles.title}>
            {st.components.rideOptionsCard.onDemandOptions()}
          </Text>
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

const styles = StyleSheet.create({
  title: {
    paddingTop: 16,
    paddingBottom: 8,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGray,
    textTransform: 'uppercase',
  },
});

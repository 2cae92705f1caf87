import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import { getNumRidersFromRiders } from '@/app/booking/getNumRidersFromRiders';
import { whoRides } from '@/app/booking/whoRides';
import { ScreenName } from '@/app/navigation/ScreenName';
import { LanguageHelper } from '@/app/texts/LanguageHelper';
import { st } from '@/app/texts/st';
import type { RiderType } from '@/domain/enumerations/RiderType';
import { CardIconAction } from './CardIconAction';
import type { ControlProps } from './RideOptionsControls';

const texts = st.components.rideOptionsCardBody;

export const RidersControl = observer(
  ({
    estimateStore,
    estimateInputStore,
    estimatesUserInput,
    isDisabled,
    serviceRiderTypes,
  }: ControlProps & { serviceRiderTypes: RiderType[] }) => {
    const navigation = useNavigation();
    const riders = whoRides(estimatesUserInput.riders);
    const count = getNumRidersFromRiders(riders);
    const noun = count > 1 ? texts.rider_plural() : texts.rider();
    const title = LanguageHelper.getFormattedCount(noun, count);

    return (
      <CardIconAction
        testID="ridersIconAction"
        icon="user-plus"
        title={title}
        accessibilityLabel={texts.accessibilityLabelRiders()}
        accessibilityHint={texts.accessibilityHintRiders()}
        accessibilityValue={title}
        isDisabled={isDisabled}
        onPress={() => {
          AnalyticsHelper.track(EventName.RideOptionsEventRiders);
          navigation.navigate(ScreenName.EstimateRiderOptions, {
            estimateInputStore,
            serviceRiderTypes,
            riders,
            maxRiders: estimateStore.servicesMaxRiders,
          });
        }}
      />
    );
  },
);

import { useNavigation, useRoute } from '@react-navigation/native';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import { isSameAnswer } from '@/app/answers/isSameAnswer';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { st } from '@/app/texts/st';
import type { RiderType } from '@/domain/enumerations/RiderType';
import type { Count } from '@/domain/records/Count';
import { EmptyNote } from '@/ui/state/EmptyNote';
import { EstimateRiderOptionsForm } from './EstimateRiderOptionsForm';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.EstimateRiderOptions]: {
        estimateInputStore: EstimateInputStore;
        serviceRiderTypes: RiderType[];
        riders: Count<RiderType>[];
        maxRiders?: number;
      };
    }
  }
}

/** The rider says who travels. */
export const EstimateRiderOptions = () => {
  const { goBack } = useNavigation();
  const { params } = useRoute<RouteOf<typeof ScreenName.EstimateRiderOptions>>();
  const { estimateInputStore, ...formProps } = params;

  const handleSubmit = (riders: Count<RiderType>[]) => {
    const input = estimateInputStore.estimateInput;
    // Somebody has to travel: without anyone the riders stay as they were.
    if (input && riders.length > 0 && !isSameAnswer(riders, input.riders)) {
      estimateInputStore.setEstimateInput({ ...input, riders });
    }
    const counts = Object.fromEntries(riders.map(({ type, count }) => [type, count]));
    AnalyticsHelper.track(EventName.RideOptionsEventRidersConfirm, counts);
    goBack();
  };

  if (formProps.serviceRiderTypes.length === 0) {
    return <EmptyNote icon="user-plus" text={st.components.editRiders.noRiders()} />;
  }
  return <EstimateRiderOptionsForm {...formProps} onSubmit={handleSubmit} />;
};

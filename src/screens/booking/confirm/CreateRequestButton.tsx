import { observer } from 'mobx-react-lite';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import { LoadingStore } from '@/app/LoadingStore';
import { st } from '@/app/texts/st';
import type { Estimate } from '@/domain/records/Estimate';
import type { EstimateService } from '@/domain/records/EstimateService';
import { DecisiveButton } from '@/ui/buttons/DecisiveButton';

interface Props {
  isEstimateUpdating: boolean;
  service: EstimateService | null;
  /** Until it has settled, no other press books. */
  handleOnPressRequest: () => Promise<void>;
  selectedEstimate: Estimate | null;
  estimateInput: EstimateInput;
}

const texts = st.components.rideOptionsCard;

/** Outlives the card: a rider who leaves it while a booking runs must not start another one. */
const loadingStore = new LoadingStore();

export const CreateRequestButton = observer(
  ({
    isEstimateUpdating,
    service,
    handleOnPressRequest,
    selectedEstimate,
    estimateInput,
  }: Props) => {
    const handlePress = () => {
      if (loadingStore.isLoading()) return;

      AnalyticsHelper.track(EventName.RequestRide, {
        hasPickupNote: !!estimateInput.pickupNotes,
        hasDropoffNote: !!estimateInput.dropoffNotes,
        estimateId: selectedEstimate?.id,
      });
      void loadingStore.execute(handleOnPressRequest());
    };

    const title = estimateInput.requestedPickupTs
      ? texts.scheduleButtonTitle()
      : texts.requestButtonTitle();

    return (
      <DecisiveButton
        title={isEstimateUpdating ? st.common.updating() : title}
        disabled={isEstimateUpdating || !service || !selectedEstimate}
        loading={loadingStore.isLoading()}
        onPress={handlePress}
        testID="createRequestButton"
      />
    );
  },
);

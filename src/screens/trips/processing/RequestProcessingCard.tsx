import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { CancelRideStatus } from '@/app/analytics/CancelRideStatus';
import { st } from '@/app/texts/st';
import type { Request } from '@/domain/records/Request';
import { ServicePhoto } from '@/screens/booking/services/ServicePhoto';
import { EstimateCardButtonWrapper } from '@/ui/map-controls/EstimateCardButtonWrapper';
import { FloatingCard } from '@/ui/map-controls/FloatingCard';
import { LoadingShimmer } from '@/ui/state/LoadingShimmer';
import { Text } from '@/ui/text/Text';
import { RequestCancelButton } from '../ride/RequestCancelButton';
import { type OpenRequestCancellation, useCancelRide } from '../ride/useCancelRide';
import { RequestWaitText } from './RequestWaitText';

interface Props {
  request: Request;
  handleNavigateRequestCancellation: OpenRequestCancellation;
}

/** Shown while the platform looks for a vehicle. */
export const RequestProcessingCard = observer(
  ({ request, handleNavigateRequestCancellation }: Props) => {
    const cancelRide = useCancelRide(
      request,
      CancelRideStatus.Processing,
      handleNavigateRequestCancellation,
    );

    return (
      <FloatingCard informationBanner={<LoadingShimmer />}>
        <View style={styles.content} testID="requestProcessingCard">
          <View style={styles.texts}>
            <RequestWaitText request={request} />
            <Text variant="secondary">{st.request.processingText()}</Text>
          </View>
          <ServicePhoto uri={request.serviceBrand.photoUrl} diameter={64} />
        </View>
        <EstimateCardButtonWrapper>
          <RequestCancelButton handleNavigateRequestCancellation={cancelRide} />
        </EstimateCardButtonWrapper>
      </FloatingCard>
    );
  },
);

const styles = StyleSheet.create({
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingBottom: 20,
  },
  texts: { flex: 1, gap: 6 },
});

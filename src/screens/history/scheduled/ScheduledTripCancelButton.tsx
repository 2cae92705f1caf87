import { StyleSheet, View } from 'react-native';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { CancelRideStatus } from '@/app/analytics/CancelRideStatus';
import { EventName } from '@/app/analytics/EventName';
import { CANCELLABLE_STATUSES } from '@/app/rides/requestStatuses';
import type { Request } from '@/domain/records/Request';
import { RequestCancelButton } from '@/screens/trips/ride/RequestCancelButton';
import type { OpenRequestCancellation } from '@/screens/trips/ride/useCancelRide';
import { Divider } from '@/ui/lists/Divider';

interface Props {
  request: Request;
  /** Closes the trip's screen, once the trip is cancelled. */
  handleDismiss: () => void;
  handleNavigateRequestCancellation: OpenRequestCancellation;
}

export const ScheduledTripCancelButton = ({
  request: { id, status, serviceBrand },
  handleDismiss,
  handleNavigateRequestCancellation,
}: Props) => {
  if (!CANCELLABLE_STATUSES.includes(status)) return null;

  const openCancellation = () => {
    AnalyticsHelper.track(EventName.CancelRide, { status: CancelRideStatus.Scheduled });
    handleNavigateRequestCancellation({
      requestId: id,
      serviceBrandPhotoUrl: serviceBrand.photoUrl,
      onSuccessCallback: handleDismiss,
    });
  };

  return (
    <View style={styles.section}>
      <Divider />
      <RequestCancelButton handleNavigateRequestCancellation={openCancellation} />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { flexGrow: 1, justifyContent: 'flex-end', gap: 16, marginTop: 16, marginBottom: 16 },
});

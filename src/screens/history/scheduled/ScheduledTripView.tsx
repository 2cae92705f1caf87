import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { RequestStore } from '@/app/rides/RequestStore';
import { st } from '@/app/texts/st';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Request } from '@/domain/records/Request';
import { HOUR } from '@/domain/time/units';
import { RequestTimeline } from '@/screens/booking/timeline/RequestTimeline';
import { TripTimeline } from '@/screens/trips/ride/TripTimeline';
import type { OpenRequestCancellation } from '@/screens/trips/ride/useCancelRide';
import { Divider } from '@/ui/lists/Divider';
import { LoadingShimmer } from '@/ui/state/LoadingShimmer';
import { colors } from '@/ui/theme/colors';
import { describeRequest } from '../lists/describeTrip';
import { TripArrivalText } from '../lists/TripArrivalText';
import { GenericStatusBar } from '../tripComponents/GenericStatusBar';
import { NextTripButtons } from '../tripComponents/NextTripButtons';
import { RequestBrand } from '../tripComponents/RequestBrand';
import { RequestStatusBar } from '../tripComponents/RequestStatusBar';
import { ScheduledTripCancelButton } from './ScheduledTripCancelButton';
import { useMatchedRequest } from './useMatchedRequest';

interface Props {
  request: Request;
  handleDismiss: () => void;
  handleNavigateRequestCancellation: OpenRequestCancellation;
}

export const ScheduledTripView = observer(({ request: opened, ...handlers }: Props) => {
  const { request, isMatchedSoon } = useMatchedRequest(opened);
  const isActive = RequestStore.activeRequest?.id === request.id;

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.body}>
      {isActive && <ActiveTripBar status={request.status} />}
      {isMatchedSoon && <LoadingShimmer />}
      <RequestStatusBar request={request} />
      <View style={styles.arrival}>
        <TripArrivalText {...describeRequest(request)} />
      </View>
      <Divider />
      <View style={styles.details}>
        <RequestBrand request={request} />
        {request.estimatedPickupTime && request.estimatedDropoffTime ? (
          <TripTimeline request={request} style={styles.timeline} />
        ) : (
          <RequestTimeline request={request} containerStyle={styles.timeline} />
        )}
        <NextTripButtons wayBack={getWayBack(request)} />
        <ScheduledTripCancelButton request={request} {...handlers} />
      </View>
    </ScrollView>
  );
});

const ActiveTripBar = ({ status }: { status: RequestStatus }) => (
  <GenericStatusBar
    icon={['fas', 'bus']}
    color={colors.green70}
    backgroundColor={colors.green10}
    text={status === RequestStatus.Arriving ? texts.arriving() : texts.inprogress()}
  />
);

const texts = st.screens.scheduledTrip;

const getWayBack = (request: Request) => ({
  requestedPickupAddress: request.requestedDropoffAddress,
  requestedPickupLocation: request.requestedDropoffLocation,
  requestedDropoffAddress: request.requestedPickupAddress,
  requestedDropoffLocation: request.requestedPickupLocation,
  riders: request.riders,
  accessibilityFeatures: request.accessibilityFeatures,
  paymentMethodId: request.paymentMethodId,
  paymentMethodTypeId: request.paymentMethodTypeId,
  numRiders: request.numRiders,
  notes: request.notes,
  estimatedPickupTime: getArrivalTs(request) + HOUR,
});

/** Only a ride that was booked by its arrival has a requested one. One that failed may have none at all. */
const getArrivalTs = (request: Request): number =>
  request.requestedDropoffTs ?? request.estimatedDropoffTime?.ts ?? request.requestedPickupTs;

const styles = StyleSheet.create({
  page: { backgroundColor: colors.gray4 },
  body: { flexGrow: 1, backgroundColor: colors.white },
  arrival: { padding: 16 },
  details: { flexGrow: 1, padding: 16 },
  timeline: { marginHorizontal: 8, marginVertical: 12, paddingTop: 8 },
});

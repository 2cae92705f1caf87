import { observer } from 'mobx-react-lite';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { RequestHelper } from '@/app/rides/RequestHelper';
import { st } from '@/app/texts/st';
import type { Request } from '@/domain/records/Request';
import { Timeline } from '@/screens/booking/timeline/Timeline';
import { describeWalk } from '@/screens/booking/timeline/describeWalk';
import { getRequestPlaces } from '@/screens/booking/timeline/getRequestPlaces';
import { Text } from '@/ui/text/Text';

interface Props {
  request: Request;
  style?: StyleProp<ViewStyle>;
}

/** The places of a ride that is to come or under way, with their times. */
export const TripTimeline = observer(({ request, style }: Props) => {
  const { requestedPickupAddress: address } = request;

  return (
    <View style={style}>
      <Text variant="smSecondary" fontBold upper mb8 accessibilityRole="header">
        {st.components.timeline.yourTrip()}
      </Text>
      <Timeline
        {...describeTimes(request)}
        {...getRequestPlaces(request)}
        requestedPickupAddressText={texts.fromAddress({ address })}
        scheduledPickupAddressText={describePlace(request.scheduledPickupAddress)}
        scheduledDropoffAddressText={describePlace(request.scheduledDropoffAddress)}
        requestedDropoffAddressText={describePlace(request.requestedDropoffAddress)}
        requestStatus={request.status}
      />
    </View>
  );
});

const texts = st.request;

const describePlace = (address: string | null): string | undefined =>
  address ? texts.atAddress({ address }) : undefined;

function describeTimes(request: Request) {
  const latestArrival = RequestHelper.getDestinationEta(request);
  return {
    startEta: [
      texts.leaveBy({ time: RequestHelper.getOriginEta(request) }),
      describeWalk(request.pickupWalkingDuration),
    ].join('\n'),
    pickupEta: texts.pickupTime({ time: RequestHelper.getPickupEta(request) }),
    dropoffEta: texts.dropoffTime({ time: RequestHelper.getDropoffEta(request) }),
    latestDropoffEta: RequestHelper.getLatestDropoff(request) ?? undefined,
    endEta: [
      describeWalk(request.dropoffWalkingDuration),
      ...(latestArrival ? [texts.arriveLatest({ time: latestArrival })] : []),
    ].join('\n'),
  };
}

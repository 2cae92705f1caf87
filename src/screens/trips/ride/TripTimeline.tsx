import { observer } from 'mobx-react-lite';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { RequestHelper } from '@/app/rides/RequestHelper';
import { st } from '@/app/texts/st';
import { roundSecondsToMinutesMinOne } from '@/app/time/timeTexts';
import type { Request } from '@/domain/records/Request';
import { Timeline } from '@/screens/booking/timeline/Timeline';
import { Text } from '@/ui/text/Text';

interface Props {
  request: Request;
  style?: StyleProp<ViewStyle>;
}

/** The places of a ride that is to come or under way, with their times. */
export const TripTimeline = observer(({ request, style }: Props) => {
  const { requestedPickupAddress, scheduledPickupAddress } = request;
  const { requestedDropoffAddress, scheduledDropoffAddress } = request;

  return (
    <View style={style}>
      <Text variant="smSecondary" fontBold upper mb8 accessibilityRole="header">
        {st.components.timeline.yourTrip()}
      </Text>
      <Timeline
        {...describeTimes(request)}
        requestedPickupAddress={requestedPickupAddress}
        requestedPickupAddressText={texts.fromAddress({ address: requestedPickupAddress })}
        scheduledPickupAddress={scheduledPickupAddress ?? undefined}
        scheduledPickupAddressText={describePlace(scheduledPickupAddress)}
        isPickupDifferentFromStart={scheduledPickupAddress !== requestedPickupAddress}
        scheduledDropoffAddress={scheduledDropoffAddress ?? undefined}
        scheduledDropoffAddressText={describePlace(scheduledDropoffAddress)}
        requestedDropoffAddress={requestedDropoffAddress}
        requestedDropoffAddressText={describePlace(requestedDropoffAddress)}
        isDropoffDifferentFromEnd={scheduledDropoffAddress !== requestedDropoffAddress}
        pickupNotes={request.pickupNotes}
        dropoffNotes={request.dropoffNotes}
        requestStatus={request.status}
        pickupStopId={request.scheduledPickupStopId ?? undefined}
        dropoffStopId={request.scheduledDropoffStopId ?? undefined}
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

const describeWalk = (seconds: number | null): string =>
  st.components.journey.walkDurationAccessibilityLabel({
    minutes: roundSecondsToMinutesMinOne(seconds ?? 0),
  });

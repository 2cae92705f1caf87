import { observer } from 'mobx-react-lite';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Request } from '@/domain/records/Request';
import { Timeline } from './Timeline';

interface Props {
  request: Request;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The places of a ride that is over, without times. */
export const RequestTimeline = observer(({ request, containerStyle }: Props) => {
  const { requestedPickupAddress, requestedDropoffAddress } = request;
  const scheduledPickupAddress = request.scheduledPickupAddress ?? undefined;
  const scheduledDropoffAddress = request.scheduledDropoffAddress ?? undefined;

  return (
    <View style={[{ paddingTop: 8 }, containerStyle]}>
      <Timeline
        requestedPickupAddress={requestedPickupAddress}
        requestedPickupAddressText={requestedPickupAddress}
        scheduledPickupAddress={scheduledPickupAddress}
        scheduledPickupAddressText={scheduledPickupAddress}
        isPickupDifferentFromStart={scheduledPickupAddress !== requestedPickupAddress}
        scheduledDropoffAddress={scheduledDropoffAddress}
        scheduledDropoffAddressText={scheduledDropoffAddress}
        requestedDropoffAddress={requestedDropoffAddress}
        requestedDropoffAddressText={requestedDropoffAddress}
        isDropoffDifferentFromEnd={scheduledDropoffAddress !== requestedDropoffAddress}
        pickupNotes={request.pickupNotes}
        dropoffNotes={request.dropoffNotes}
        pickupStopId={request.scheduledPickupStopId ?? undefined}
        dropoffStopId={request.scheduledDropoffStopId ?? undefined}
      />
    </View>
  );
});

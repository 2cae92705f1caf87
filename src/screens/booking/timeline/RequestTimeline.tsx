import { observer } from 'mobx-react-lite';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Request } from '@/domain/records/Request';
import { getRequestPlaces } from './getRequestPlaces';
import { Timeline } from './Timeline';

interface Props {
  request: Request;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The places of a ride that is over, without times. */
export const RequestTimeline = observer(({ request, containerStyle }: Props) => {
  const places = getRequestPlaces(request);

  return (
    <View style={[{ paddingTop: 8 }, containerStyle]}>
      <Timeline
        {...places}
        requestedPickupAddressText={places.requestedPickupAddress}
        scheduledPickupAddressText={places.scheduledPickupAddress}
        scheduledDropoffAddressText={places.scheduledDropoffAddress}
        requestedDropoffAddressText={places.requestedDropoffAddress}
      />
    </View>
  );
});

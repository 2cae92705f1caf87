import { StyleSheet, View } from 'react-native';
import type { Journey } from '@/domain/records/Journey';
import { JourneyCardLegs, type LegLayoutHandler } from './JourneyCardLegs';
import { LocationInfoItem } from './LocationInfoItem';

interface Props {
  journey: Journey;
  onLegLayout?: LegLayoutHandler;
}

/** A journey from its start to its end. */
export const JourneyCardContent = ({ journey, onLegLayout }: Props) => (
  <View style={styles.content}>
    <LocationInfoItem
      isOrigin
      {...nameEnd(journey.requestedStartLocationName, journey.requestedStartAddress)}
      time={journey.scheduledStartTs}
      timeLatest={journey.scheduledMaxStartTs}
    />
    <JourneyCardLegs journeyId={journey.id} legs={journey.legs} onLegLayout={onLegLayout} />
    <LocationInfoItem
      isOrigin={false}
      {...nameEnd(journey.requestedEndLocationName, journey.requestedEndAddress)}
      time={journey.scheduledEndTs}
      timeLatest={journey.scheduledMaxEndTs}
    />
  </View>
);

/** An end without a name of its own has its address in place of it. */
const nameEnd = (name: string, address: string) => ({
  locationName: name || address,
  address: name && name !== address ? address : '',
});

const styles = StyleSheet.create({
  content: { paddingTop: 20, paddingHorizontal: 16, paddingBottom: 16 },
});

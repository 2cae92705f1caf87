import { StyleSheet, View } from 'react-native';
import { getJourneyFailure } from '@/app/journeys/JourneyLegHelpers';
import { st } from '@/app/texts/st';
import { formatTimeAccordingToOrg } from '@/app/time/organizationTime';
import type { Journey } from '@/domain/records/Journey';
import { useReadingStart } from '@/ui/navigation/useReadingStart';
import { Text } from '@/ui/text/Text';
import { ActiveOnDemandLeg } from './ActiveOnDemandLeg';

interface Props {
  journey: Journey;
  /** False while the open sheet tells them in the header's place. */
  isShowingOnDemandDetails: boolean;
}

const texts = st.screens.journey;

/** Where the journey goes, when it is there, and the ride of the moment. */
export const ActiveJourneyHeader = ({ journey, isShowingOnDemandDetails }: Props) => (
  <View style={styles.header}>
    <Text ref={useReadingStart()} fontBold textCenter>
      {texts.endAddress({ address: journey.requestedEndAddress })}
    </Text>
    <Arrival journey={journey} />
    {isShowingOnDemandDetails && <ActiveOnDemandLeg />}
  </View>
);

/** Without its ride nobody knows when the rider arrives. */
const Arrival = ({ journey }: { journey: Journey }) => {
  const failure = getJourneyFailure(journey);
  return (
    <Text variant={failure ? 'negative' : 'secondary'} textCenter>
      {failure || getArrivalText(journey)}
    </Text>
  );
};

function getArrivalText({ scheduledEndTs, scheduledMaxEndTs }: Journey): string {
  const endTs = formatTimeAccordingToOrg({ value: scheduledEndTs });
  return scheduledEndTs === scheduledMaxEndTs
    ? texts.arrivalText({ endTs })
    : texts.arrivalIntervalText({
        endTs,
        maxEndTs: formatTimeAccordingToOrg({ value: scheduledMaxEndTs }),
      });
}

const styles = StyleSheet.create({
  header: { gap: 2, paddingTop: 4, paddingHorizontal: 16, paddingBottom: 12 },
});

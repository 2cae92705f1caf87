import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { withPassingTime } from '@/app/time/passingTime';
import type { Journey } from '@/domain/records/Journey';
import { Text } from '@/ui/text/Text';
import { JourneyEstimateVariant } from './JourneyEstimateVariant';
import { JourneySummary } from './JourneySummary';
import { getArrivalText, getDepartureText, getTripLengthText } from './journeyTexts';

interface Props {
  journey: Journey;
  variant: JourneyEstimateVariant;
}

/** How long a journey takes, when it begins and ends, and what the rider travels with. */
export const JourneyEstimate = observer(({ journey, variant }: Props) => (
  <View style={styles.block}>
    <Text fontBold>{getTripLengthText(journey, variant)}</Text>
    {variant === JourneyEstimateVariant.OPTION && (
      <Text variant="smSecondary">{withPassingTime(() => getDepartureText(journey))}</Text>
    )}
    <Text variant="smSecondary">{getArrivalText(journey)}</Text>
    <View style={styles.summary}>
      <JourneySummary journey={journey} />
    </View>
  </View>
));
JourneyEstimate.displayName = 'JourneyEstimate';

const styles = StyleSheet.create({ block: { gap: 4 }, summary: { marginTop: 4 } });

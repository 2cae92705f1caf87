import { StyleSheet, View } from 'react-native';
import { shouldShowLatest } from '@/app/journeys/JourneyLegHelpers';
import { st } from '@/app/texts/st';
import { formatTimeAccordingToOrg } from '@/app/time/organizationTime';
import { Text } from '@/ui/text/Text';

/** When something is expected, and below it the latest time if that is much later. */
export const LegTime = ({ ts, latestTs }: { ts: number; latestTs?: number | null }) => (
  <View style={styles.times}>
    <Text variant="smSecondary" textRight>
      {formatTimeAccordingToOrg({ value: ts })}
    </Text>
    {!!latestTs && shouldShowLatest(ts, latestTs) && (
      <Text variant="smSecondary" textRight>
        {st.components.journey.latestTime({ time: formatTimeAccordingToOrg({ value: latestTs }) })}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  times: { flexShrink: 1, marginLeft: 'auto', alignItems: 'flex-end' },
});

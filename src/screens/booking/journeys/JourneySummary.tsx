import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import type { Journey } from '@/domain/records/Journey';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { colors } from '@/ui/theme/colors';
import { JourneyLegTag } from './JourneyLegTag';

/** A journey at a glance: its legs in a row, as they were when it was first drawn. */
export const JourneySummary = ({ journey }: { journey: Journey }) => {
  const [legs] = useState(journey.legs);
  return (
    <View style={styles.row}>
      {legs.map((leg, at) => (
        <Fragment key={at}>
          {at > 0 && (
            <View aria-label={st.components.journey.separatorAccessibilityLabel()}>
              <FontAwesomeIconWrapper
                icon={['fas', 'chevron-right']}
                size={10}
                color={colors.gray50}
                scaleWithFont
              />
            </View>
          )}
          <JourneyLegTag leg={leg} />
        </Fragment>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 3 },
});

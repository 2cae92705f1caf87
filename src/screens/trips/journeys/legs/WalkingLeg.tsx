import { StyleSheet, View } from 'react-native';
import { getModeIcon } from '@/app/journeys/JourneyLegHelpers';
import { st } from '@/app/texts/st';
import { LegMode } from '@/domain/enumerations/LegMode';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { TimelineDash } from '@/ui/timeline/TimelineDash';
import { baseLegStyles } from './legLayout';

interface Props {
  walkMinutes: number;
  /** For what drives on from there. */
  waitMinutes?: number;
}

export const WalkingLeg = ({ walkMinutes, waitMinutes = 0 }: Props) => {
  const { walkAndWaitDuration, walkDuration } = st.components.journey;
  return (
    <View style={baseLegStyles.leg}>
      <View style={[baseLegStyles.row, styles.row]}>
        <View style={[baseLegStyles.circle, styles.circle]}>
          <FontAwesomeIconWrapper icon={getModeIcon(LegMode.Walk)} color={colors.gray90} />
        </View>
        <Text variant="smSecondary" style={baseLegStyles.texts}>
          {waitMinutes > 0
            ? walkAndWaitDuration({ walkMinutes, waitMinutes })
            : walkDuration({ walkMinutes })}
        </Text>
      </View>
      <View style={baseLegStyles.rail}>
        <TimelineDash dottedLineHeight={20} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center' },
  circle: { backgroundColor: colors.gray30 },
});

import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getModeIcon } from '@/app/journeys/JourneyLegHelpers';
import { st } from '@/app/texts/st';
import { LegMode } from '@/domain/enumerations/LegMode';
import type { WalkLeg } from '@/domain/records/Journey';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { cardShadow } from '@/ui/map-controls/cardShadow';
import { useReadingStart } from '@/ui/navigation/useReadingStart';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

export const WALKING_CARD_HEIGHT = 120;

/** All there is to say of a walk: the map shows the rest. */
export const JourneyWalkingRoute = ({ walkingLeg }: { walkingLeg: WalkLeg }) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      ref={useReadingStart()}
      accessible
      testID="walkingRoute"
      style={[styles.card, { paddingBottom: bottom }]}
    >
      <View style={styles.badge}>
        <FontAwesomeIconWrapper icon={getModeIcon(LegMode.Walk)} size={24} color={colors.gray90} />
      </View>
      <Text fontBold flexShrink1>
        {st.components.journey.walkingRouteInstruction({ minutes: walkingLeg.duration })}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: WALKING_CARD_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: colors.white,
    ...cardShadow('above'),
  },
  badge: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.gray30,
  },
});

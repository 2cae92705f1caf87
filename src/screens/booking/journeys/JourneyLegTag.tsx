import { StyleSheet, View } from 'react-native';
import {
  getModeIcon,
  getRouteName,
  isOnDemandLeg,
  isTransitLeg,
  MODE_FONT_SIZE_PT,
  MODE_ICON_SIZE_PX,
} from '@/app/journeys/JourneyLegHelpers';
import type { JourneyLeg } from '@/domain/records/Journey';
import { getRouteColour, getRouteTextColour } from '@/map/journeyRoute';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { ServicePhoto } from '../services/ServicePhoto';
import { describeLeg } from './describeJourney';

const PHOTO_DIAMETER = 20;

/** One leg of a journey: what drives there, and the name that riders look for. */
export const JourneyLegTag = ({ leg }: { leg: JourneyLeg }) => {
  const photoUrl = isOnDemandLeg(leg) && leg.serviceBrand?.photoUrl;
  const { background, text } = getColours(leg);

  return (
    <View
      accessible
      role="img"
      aria-label={describeLeg(leg)}
      style={[
        styles.tag,
        { backgroundColor: background },
        isTransitLeg(leg) && styles.route,
        isOnDemandLeg(leg) && styles.ride,
      ]}
    >
      {photoUrl ? (
        <ServicePhoto uri={photoUrl} diameter={PHOTO_DIAMETER} />
      ) : (
        <FontAwesomeIconWrapper
          icon={getModeIcon(leg.mode)}
          size={MODE_ICON_SIZE_PX}
          color={text}
          scaleWithFont
        />
      )}
      <Text numberOfLines={1} style={[styles.name, { color: text }]}>
        {getRouteName(leg)}
      </Text>
    </View>
  );
};

const getColours = (leg: JourneyLeg) =>
  isTransitLeg(leg)
    ? { background: getRouteColour(leg.routeColor), text: getRouteTextColour(leg.routeTextColor) }
    : { background: colors.transparent, text: colors.gray90 };

const styles = StyleSheet.create({
  tag: { flexDirection: 'row', alignItems: 'center', gap: 2, maxWidth: '100%' },
  route: { paddingVertical: 2, paddingHorizontal: 6, borderRadius: 4 },
  ride: { gap: 4, bottom: 2 },
  name: { flexShrink: 1, fontSize: MODE_FONT_SIZE_PT, lineHeight: 20 },
});

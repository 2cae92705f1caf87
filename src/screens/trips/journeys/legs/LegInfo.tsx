import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/colors';
import { Text } from '@/ui/text/Text';
import { baseLegStyles } from './legLayout';
import { LegLine } from './LegLine';
import { EnrouteCircle } from './StopCircle';

interface Props {
  infoText: string;
  routeColor?: string;
  /** The bar's colour, when it differs from the route's. */
  legColor?: string;
}

/** What there is to say of the ride itself. */
export const LegInfo = ({ infoText, routeColor = colors.blueAlt50, legColor }: Props) => (
  <View style={baseLegStyles.row}>
    <View style={baseLegStyles.rail}>
      <LegLine color={legColor ?? routeColor} />
      <View style={styles.circle}>
        <EnrouteCircle outerColor={routeColor} />
      </View>
    </View>
    <Text variant="smSecondary" style={baseLegStyles.texts}>
      {infoText}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  circle: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/colors';
import { TimelineDash } from '@/ui/timeline/TimelineDash';
import { baseLegStyles } from './legLayout';
import { LocationPointInfo } from './LocationPointInfo';
import { StopCircle } from './StopCircle';

type Props = PropsWithChildren<{
  endAddress: string;
  routeColor?: string;
  /** The colour of the bar that ends here, when it differs from the route's. */
  legColor?: string;
  endTs: number;
  latestEndTs?: number;
}>;

/** Where to get off and when. */
export const ExitInfo = ({
  endAddress,
  routeColor = colors.blueAlt50,
  legColor = routeColor,
  endTs,
  latestEndTs,
  children,
}: Props) => (
  <View accessible style={baseLegStyles.row}>
    <View style={baseLegStyles.rail}>
      <View style={[styles.stub, { backgroundColor: legColor }]} />
      <StopCircle outerColor={routeColor} />
      <TimelineDash />
    </View>
    <View style={[baseLegStyles.texts, styles.texts]}>
      <LocationPointInfo ts={endTs} latestTs={latestEndTs} address={endAddress}>
        {children}
      </LocationPointInfo>
    </View>
  </View>
);

const styles = StyleSheet.create({
  // The bar ends in the middle of the circle.
  stub: { position: 'absolute', top: 0, width: 8, height: 8, opacity: 0.4 },
  texts: { paddingBottom: 15 },
});

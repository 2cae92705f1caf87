import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { baseLegStyles } from './legLayout';
import { LegLine } from './LegLine';
import { LocationPointInfo } from './LocationPointInfo';

interface Props {
  startTs: number;
  latestStartTs?: number;
  startAddress: string;
  routeColor?: string;
  /** The bar's colour, when it differs from the route's. */
  legColor?: string;
  icon: ReactNode;
  title: ReactNode;
  detail?: ReactNode;
}

/** What to take, from where and when. */
export const BoardingInfo = ({
  startTs,
  latestStartTs,
  startAddress,
  routeColor,
  legColor,
  icon,
  title,
  detail,
}: Props) => (
  <View accessible style={baseLegStyles.row}>
    <View style={baseLegStyles.rail}>
      {icon}
      <LegLine color={legColor ?? routeColor} />
    </View>
    <View style={[baseLegStyles.texts, styles.texts]}>
      <View style={styles.title}>{title}</View>
      <LocationPointInfo ts={startTs} latestTs={latestStartTs} address={startAddress}>
        {detail}
      </LocationPointInfo>
    </View>
  </View>
);

const styles = StyleSheet.create({
  texts: { paddingBottom: 16, gap: 4 },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 5, minHeight: 32 },
});

import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { textScale } from '@/device/textScale';
import { Text } from '@/ui/text/Text';
import { LegTime } from './LegTime';

type Props = PropsWithChildren<{ ts: number; latestTs?: number | null; address: string }>;

/** A stop of the journey: where, what to know there, and when. */
export const LocationPointInfo = ({ ts, latestTs, address, children }: Props) => (
  <View style={styles.row}>
    <View style={[styles.place, { flexBasis: 150 * textScale.useTextScale() }]}>
      <Text s18 fontBold>
        {address}
      </Text>
      {children}
    </View>
    <LegTime ts={ts} latestTs={latestTs} />
  </View>
);

const styles = StyleSheet.create({
  // Beside large texts the time moves below the address.
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8 },
  place: { flexGrow: 1, flexShrink: 1, flexBasis: 150, gap: 4 },
});

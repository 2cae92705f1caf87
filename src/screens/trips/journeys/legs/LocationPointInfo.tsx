import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { usePlaceStyle } from './legLayout';
import { LegTime } from './LegTime';

type Props = PropsWithChildren<{ ts: number; latestTs?: number | null; address: string }>;

/** A stop of the journey: where, what to know there, and when. */
export const LocationPointInfo = ({ ts, latestTs, address, children }: Props) => (
  <View style={styles.row}>
    <View style={[styles.place, usePlaceStyle()]}>
      <Text s18 fontBold>
        {address}
      </Text>
      {children}
    </View>
    <LegTime ts={ts} latestTs={latestTs} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8 },
  place: { gap: 4 },
});

import { StyleSheet, View } from 'react-native';

interface Props {
  progressPercent: number;
  backgroundColor: string;
  barColor: string;
  barHeight?: number;
}

export const ProgressBar = ({
  progressPercent,
  backgroundColor,
  barColor,
  barHeight = 8,
}: Props) => (
  <View style={[styles.track, { height: barHeight, minHeight: barHeight, backgroundColor }]}>
    <View style={[styles.bar, { width: `${progressPercent}%`, backgroundColor: barColor }]} />
  </View>
);

const styles = StyleSheet.create({
  track: { flex: 1, width: '100%', borderRadius: 100, overflow: 'hidden' },
  bar: { position: 'absolute', left: 0, top: 0, bottom: 0 },
});

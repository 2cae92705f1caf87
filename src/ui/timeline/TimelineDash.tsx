import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/colors';

const DOT = 4;
const GAP = 8;

interface Props {
  /** Without it the dots fill the height that their place leaves. */
  dottedLineHeight?: number;
}

/** The dots between two marks of a timeline. */
export const TimelineDash = ({ dottedLineHeight }: Props) => {
  const [measuredHeight, setMeasuredHeight] = useState(0);
  const height = dottedLineHeight ?? measuredHeight;
  const count = Math.max(0, Math.floor((height + GAP) / (DOT + GAP)));

  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent }) => setMeasuredHeight(nativeEvent.layout.height)}
      style={[styles.line, dottedLineHeight ? { height: dottedLineHeight } : styles.filling]}
    >
      {Array.from({ length: count }, (_, at) => (
        <View key={at} style={styles.dot} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  line: { marginTop: GAP, gap: GAP, alignItems: 'center', overflow: 'hidden' },
  // Its dots must not hold the line open when its place gets smaller.
  filling: { flexGrow: 1, flexShrink: 1, flexBasis: 0, minHeight: 0 },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: colors.gray30 },
});

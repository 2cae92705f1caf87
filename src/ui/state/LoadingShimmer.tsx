/*
 * Draws a thin bar as wide as its container. The row is laid out first, and its measured width
 * then mounts the shimmer inside it.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/ui/theme/colors';
import { Shimmer } from './Shimmer';

const HEIGHT = 2;

/** A thin moving bar at the top of what still loads. */
export const LoadingShimmer = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  // Stays 0 until the first layout. The shimmer needs its width as a number, so nothing moves
  // before that.
  const [width, setWidth] = useState(0);

  return (
    <View style={[styles.bar, style]} testID="loading-shimmer">
      <View style={styles.row} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {width > 0 && <Shimmer width={width} height={HEIGHT} />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { width: '100%', height: HEIGHT, backgroundColor: colors.white },
  row: { height: HEIGHT, borderRadius: 5, overflow: 'hidden' },
});

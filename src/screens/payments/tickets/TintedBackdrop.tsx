import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/ui/theme/colors';

/**
 * Tints the whole window behind an open sheet, with header and status bar. Touches pass through it,
 * which the library's own backdrop allows only until it shows.
 */
export const TintedBackdrop = ({ animatedIndex, style }: BottomSheetBackdropProps) => {
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // The index goes from -1, closed, to 0.
  const tint = useAnimatedStyle(() => ({
    opacity: 0.5 * Math.min(1, Math.max(0, animatedIndex.get() + 1)),
  }));

  return (
    <Animated.View
      aria-hidden
      pointerEvents="none"
      // The sheet lies in a screen that begins below the header and ends above the phone's own bar.
      style={[style, styles.tint, { top: -height, bottom: -bottom }, tint]}
    />
  );
};

const styles = StyleSheet.create({ tint: { backgroundColor: colors.black } });

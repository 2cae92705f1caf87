/*
 * Slides a gradient across a clipped frame, over and over, until the real content is there. One
 * shared value runs from 0 to 1 and the animated style turns it into a sideways shift, so the
 * movement needs no new renders.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type PropsWithChildren, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { lightColors } from '@/ui/theme/lightColors';

type Props = PropsWithChildren<{
  width: number;
  height: number;
  /**
   * The first colour also fills the frame behind the moving gradient.
   */
  shimmerColors?: readonly [string, string, ...string[]];
  style?: StyleProp<ViewStyle>;
  /** Whether what the shimmer stands for is there: then the children show in its place. */
  visible?: boolean;
}>;

const ROUND_MS = 1200;

/** A moving highlight in the place of what still loads. */
export const Shimmer = ({
  width,
  height,
  shimmerColors = DEFAULT_COLORS,
  style,
  visible = false,
  children,
}: Props) => {
  const progress = useSharedValue(0);

  useEffect(() => {
    // A count of -1 repeats without end, and each round starts again from 0 instead of running
    // backwards.
    progress.set(withRepeat(withTiming(1, { duration: ROUND_MS, easing: Easing.linear }), -1));
  }, [progress]);

  // With a width of 200 the shift goes from -200 through 0 to 200. At both ends the gradient lies
  // outside the frame, so the jump back isn't seen.
  const highlight = useAnimatedStyle(() => ({
    transform: [{ translateX: (2 * progress.get() - 1) * width }],
  }));

  // Must stay below the hooks, which have to run in the same order in every render.
  if (visible) return children;

  return (
    <View style={[styles.frame, { width, height, backgroundColor: shimmerColors[0] }, style]}>
      <Animated.View style={[StyleSheet.absoluteFill, highlight]}>
        <LinearGradient
          colors={shimmerColors}
          start={START}
          end={END}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </View>
  );
};

const DEFAULT_COLORS = [
  lightColors.interactiveLowContrast,
  lightColors.interactivePrimary,
  lightColors.interactiveLowContrast,
] as const;
const START = { x: 0, y: 0.5 };
const END = { x: 1, y: 0.5 };

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });

import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Images } from '@/ui/pictures/Images';

interface Props {
  /** Of the corners of the part that holds it. */
  ripCutRadius: number;
  /** Whether that part lies above the perforation, not at its left. */
  isVerticalOrientated?: boolean;
}

const TURN_MS = 30_000;
const SIZE = 400;

/**
 * The turning background of a valid ticket, by which a driver tells it from a picture of one. So it
 * turns even where the phone asks for less motion. Its container clips it.
 */
export const AnimatedTicketHeader = ({ ripCutRadius, isVerticalOrientated = false }: Props) => {
  const angle = useSharedValue(0);

  useEffect(() => {
    const reduceMotion = ReduceMotion.Never;
    const turn = withTiming(-360, { duration: TURN_MS, easing: Easing.linear, reduceMotion });
    angle.set(withRepeat(turn, -1, false, undefined, reduceMotion));
  }, [angle]);

  const rotation = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));

  return (
    <Animated.Image
      aria-hidden
      testID="animatedTicketHeader"
      source={Images.activeTicketBackground}
      style={[
        styles.square,
        { borderTopLeftRadius: ripCutRadius },
        isVerticalOrientated
          ? { borderTopRightRadius: ripCutRadius }
          : { borderBottomLeftRadius: ripCutRadius },
        rotation,
      ]}
    />
  );
};

const styles = StyleSheet.create({
  square: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: SIZE,
    height: SIZE,
    marginTop: -SIZE / 2,
    marginLeft: -SIZE / 2,
  },
});

import { type PropsWithChildren, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const SLIDE_MS = 100;

type Props = PropsWithChildren<{ isOpen: boolean; height: number }>;

/** Slides its content out of sight over the lower edge. */
export const SlidingView = ({ isOpen, height, children }: Props) => {
  const offset = useSharedValue(isOpen ? 0 : height);

  useEffect(() => {
    offset.set(withTiming(isOpen ? 0 : height, { duration: SLIDE_MS }));
  }, [isOpen, height, offset]);

  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  return (
    <Animated.View
      pointerEvents={isOpen ? 'auto' : 'none'}
      style={[styles.view, { height }, slide]}
    >
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  view: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});

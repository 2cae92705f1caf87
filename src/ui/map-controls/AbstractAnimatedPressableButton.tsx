import type { ComponentProps, PropsWithChildren } from 'react';
import { Pressable, type PressableProps } from 'react-native';
import { Gesture, GestureDetector, type GestureType } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const FADE_MS = 200;
const LONGEST_PRESS_MS = 5000;

type Props = Omit<PressableProps, 'children'> &
  PropsWithChildren<{
    /** Drives the press state in place of the tap. */
    gesture?: GestureType;
    /** Takes the place of the fade. */
    animatedStyles?: ComponentProps<typeof Animated.View>['style'];
  }>;

/** A pressable whose content fades while a finger rests on it, without redrawing a component. */
export const AbstractAnimatedPressableButton = ({
  gesture,
  animatedStyles,
  children,
  ...pressableProps
}: Props) => {
  const isPressed = useSharedValue(false);
  const fade = useAnimatedStyle(() => ({
    opacity: withTiming(isPressed.get() ? 0.5 : 1, { duration: FADE_MS }),
  }));
  const tap = Gesture.Tap()
    .maxDuration(LONGEST_PRESS_MS)
    .shouldCancelWhenOutside(true)
    .onBegin(() => isPressed.set(true))
    .onFinalize(() => isPressed.set(false));

  return (
    <GestureDetector gesture={gesture ?? tap}>
      <Pressable role="button" {...pressableProps}>
        <Animated.View style={animatedStyles ?? fade}>{children}</Animated.View>
      </Pressable>
    </GestureDetector>
  );
};

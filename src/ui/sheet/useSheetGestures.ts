import {
  ANIMATION_SOURCE,
  ANIMATION_STATUS,
  type GestureEventHandlerCallbackType,
  type GestureEventsHandlersHookType,
  useBottomSheetInternal,
  useGestureEventsHandlersDefault,
} from '@gorhom/bottom-sheet';
import { useCallback } from 'react';
import { useSharedValue } from 'react-native-reanimated';

/**
 * A sheet doesn't notice that it has come to a snap point when a finger pulls it all the way there: it
 * tells nobody, and falls back as soon as its room changes. So it goes the last hair's breadth by itself.
 */
export const useSheetGestures: GestureEventsHandlersHookType = () => {
  const { handleOnStart, handleOnEnd, ...others } = useGestureEventsHandlersDefault();
  const { animatedPosition, animatedAnimationState, animatedDetentsState, animateToPosition } =
    useBottomSheetInternal();
  const start = useSharedValue(0);

  const noteStart = useCallback<GestureEventHandlerCallbackType>(
    (source, event) => {
      'worklet';
      handleOnStart(source, event);
      start.set(animatedPosition.get());
    },
    [handleOnStart, start, animatedPosition],
  );

  const settle = useCallback<GestureEventHandlerCallbackType>(
    (source, event) => {
      'worklet';
      handleOnEnd(source, event);
      const position = animatedPosition.get();
      const isMoving = animatedAnimationState.get().status === ANIMATION_STATUS.RUNNING;
      if (isMoving || position === start.get()) return;
      if (!animatedDetentsState.get().detents?.includes(position)) return;
      animatedPosition.set(position + 0.01);
      animateToPosition(position, ANIMATION_SOURCE.GESTURE, 0, { duration: 0 });
    },
    [
      handleOnEnd,
      start,
      animatedPosition,
      animatedAnimationState,
      animatedDetentsState,
      animateToPosition,
    ],
  );

  return { ...others, handleOnStart: noteStart, handleOnEnd: settle };
};

import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useEffectEvent } from '@/ui/state/useEffectEvent';
import { useLeave } from './useLeave';

/**
 * Goes back one screen once this one has nothing to show any more. While another screen lies above it,
 * it waits until the rider comes back.
 */
export function useLeaveWhen(isOver: boolean): void {
  const leave = useEffectEvent(useLeave());
  const isFocused = useIsFocused();
  useLayoutEffect(() => {
    if (isOver && isFocused) leave();
  }, [isOver, isFocused]);
}

import { NavigationContext } from '@react-navigation/native';
import {
  type RefCallback,
  type RefObject,
  useCallback,
  useContext,
  useEffect,
  useRef,
} from 'react';
import type { HostInstance } from 'react-native';
import { screenReader } from '@/device/screenReader';

/** What is still sliding in can't be read. */
export const SLIDES_IN_MS = 500;

/**
 * Where a screen reader begins when the view's screen or card comes to the front. What the rider
 * pressed to get there is gone then: without this they would hear nothing, and have lost their place.
 */
export function useReadingStart(): RefCallback<HostInstance> {
  const view = useRef<HostInstance>(null);
  const navigation = useContext(NavigationContext);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const read = () => {
      clearTimeout(timer);
      timer = setTimeout(() => void readFrom(view), SLIDES_IN_MS);
    };
    // A card may also come to the front of its screen while that lies behind another one.
    if (navigation?.isFocused() ?? true) read();
    const stopListening = navigation?.addListener('focus', read);
    return () => {
      clearTimeout(timer);
      stopListening?.();
    };
  }, [navigation]);

  return useCallback((shown) => {
    view.current = shown;
  }, []);
}

/**
 * Unless the rider is typing: a text field takes the screen reader along. The view may go while the phone is
 * still asked, and React Native fails for one that is gone.
 */
export async function readFrom(view: RefObject<HostInstance | null>): Promise<void> {
  if (!screenReader.isTyping() && (await screenReader.isEnabled()))
    screenReader.focus(view.current);
}

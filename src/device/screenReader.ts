import { AccessibilityInfo, TextInput } from 'react-native';
import type { ScreenReader } from './screenReader.types';

export const screenReader: ScreenReader = {
  isEnabled: () => AccessibilityInfo.isScreenReaderEnabled(),
  subscribe: (listener) => {
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', listener);
    return () => subscription.remove();
  },
  announce: (text) => AccessibilityInfo.announceForAccessibility(text),
  announceAlert: (text) => AccessibilityInfo.announceForAccessibility(text),
  focus: (view) => {
    if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  },
  isTyping: () => !!TextInput.State.currentlyFocusedInput(),
};

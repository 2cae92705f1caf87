import type { AccessibilityActionEvent, ViewProps } from 'react-native';
import type { Adjustable } from './adjustable.types';

/** Makes a view one element that a screen reader steps up and down: `<View {...adjustable({ … })}>`. */
export const adjustable = ({ label, value, onIncrement, onDecrement }: Adjustable): ViewProps => ({
  accessible: true,
  accessibilityRole: 'adjustable',
  'aria-label': label,
  'aria-valuenow': value,
  accessibilityActions: [{ name: 'decrement' }, { name: 'increment' }],
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) => {
    if (nativeEvent.actionName === 'increment') onIncrement();
    if (nativeEvent.actionName === 'decrement') onDecrement();
  },
});

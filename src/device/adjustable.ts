import type { AccessibilityActionEvent, ViewProps } from 'react-native';
import type { Adjustable } from './adjustable.types';

/** Makes a view one element that a screen reader steps up and down: `<View {...adjustable({ … })}>`. */
export const adjustable = ({ label, value, onIncrement, onDecrement }: Adjustable): ViewProps => ({
  accessible: true,
  accessibilityRole: 'adjustable',
  'aria-label': label,
  'aria-valuenow': value,
  // The labels are what Switch Access offers.
  accessibilityActions: [
    { name: 'decrement', label: '−' },
    { name: 'increment', label: '+' },
  ],
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) => {
    if (nativeEvent.actionName === 'increment') onIncrement();
    if (nativeEvent.actionName === 'decrement') onDecrement();
  },
});

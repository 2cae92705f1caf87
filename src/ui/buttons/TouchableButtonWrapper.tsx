import type { PropsWithChildren } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { accessibilityDescription } from '@/device/accessibilityDescription';

type Props = PropsWithChildren<{
  onPress?: () => void;
  /** Also gets the press, which names the button that a screen reader shall come back to. */
  onPressFrom?: (press: GestureResponderEvent) => void;
  disabled?: boolean;
  /** Tells screen readers that the button is at work. */
  busy?: boolean;
  style?: StyleProp<ViewStyle>;
  label?: string;
  /** What screen readers say after the label. */
  value?: string;
  hint?: string;
  /** A screen reader says the label whenever it changes. */
  isLive?: boolean;
  testID?: string;
}>;

/** The touchable area under every button; it dims while pressed. */
export const TouchableButtonWrapper = ({
  onPress,
  onPressFrom,
  disabled = false,
  busy,
  style,
  label,
  value,
  hint,
  isLive = false,
  testID,
  children,
}: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label={label}
    aria-busy={busy}
    aria-live={isLive ? 'polite' : undefined}
    {...accessibilityDescription({ value, hint })}
    disabled={disabled}
    onPress={(press) => {
      onPress?.();
      onPressFrom?.(press);
    }}
    style={style}
    testID={testID}
  >
    {children}
  </TouchableOpacity>
);

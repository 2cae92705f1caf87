import type { PropsWithChildren } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { accessibilityDescription } from '@/device/accessibilityDescription';

type Props = PropsWithChildren<{
  onPress?: () => void;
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
    onPress={() => onPress?.()}
    style={style}
    testID={testID}
  >
    {children}
  </TouchableOpacity>
);

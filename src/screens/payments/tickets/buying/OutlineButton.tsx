import type { ComponentProps } from 'react';
import {
  type AccessibilityRole,
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';

type IconProps = ComponentProps<typeof FontAwesomeIconWrapper>;

interface Props {
  label: string;
  /** Stands small above the label. */
  subLabel?: string;
  onPress: (press: GestureResponderEvent) => void;
  leftIconProps?: IconProps;
  rightIconProps?: IconProps;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  accessibilityRole?: AccessibilityRole;
  accessibilityLabel?: string;
}

/** A framed button as wide as its place, which opens a choice. */
export const OutlineButton = ({
  label,
  subLabel,
  onPress,
  leftIconProps,
  rightIconProps = { icon: 'chevron-down', size: 16 },
  disabled = false,
  style,
  accessibilityRole = 'button',
  accessibilityLabel,
}: Props) => (
  <TouchableOpacity
    accessibilityRole={accessibilityRole}
    aria-label={accessibilityLabel}
    disabled={disabled}
    onPress={onPress}
    style={[styles.frame, style]}
  >
    {leftIconProps && <FontAwesomeIconWrapper {...leftIconProps} />}
    <View style={styles.texts}>
      {!!subLabel && <Text variant="smSecondary">{subLabel}</Text>}
      <Text color={disabled ? 'interactiveDisabled' : undefined}>{label}</Text>
    </View>
    <FontAwesomeIconWrapper
      {...rightIconProps}
      {...(disabled && { color: lightColors.interactiveDisabled })}
    />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  frame: {
    width: '100%',
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: lightColors.borderSecondary,
  },
  texts: { flex: 1, gap: 4 },
});

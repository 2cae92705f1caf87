import { Pressable, StyleSheet, View } from 'react-native';
import { accessibilityDescription } from '@/device/accessibilityDescription';
import { colors } from '@/ui/theme/colors';

interface Props {
  value?: boolean;
  onChange: (isOn: boolean) => void;
  label: string;
  hint?: string;
  error?: string;
  disabled?: boolean;
}

export const ToggleInput = ({ value = false, onChange, label, hint, error, disabled }: Props) => (
  <Pressable
    role="switch"
    aria-checked={value}
    aria-label={label}
    {...accessibilityDescription({ hint: error || hint })}
    disabled={disabled}
    onPress={() => onChange(!value)}
    style={styles.touchArea}
    testID="toggle-input"
  >
    <View style={[styles.track, value && styles.trackOn, disabled && styles.disabled]}>
      <View style={[styles.thumb, value && styles.thumbOn]} />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  touchArea: { minWidth: 64, minHeight: 48, alignItems: 'flex-end', justifyContent: 'center' },
  track: {
    width: 48,
    height: 28,
    padding: 2,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: colors.gray50,
    backgroundColor: colors.gray2,
  },
  trackOn: { borderColor: colors.selectedBlue, backgroundColor: colors.selectedBlue },
  disabled: { opacity: 0.5 },
  thumb: {
    width: 22,
    height: 22,
    borderRadius: 11,
    backgroundColor: colors.white,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.5)',
  },
  thumbOn: { alignSelf: 'flex-end' },
});

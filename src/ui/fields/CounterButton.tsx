import { ActivityIndicator, StyleSheet, TouchableOpacity } from 'react-native';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { lightColors } from '@/ui/theme/lightColors';

interface Props {
  glyph: 'minus' | 'plus';
  testID: string;
  isAtLimit: boolean;
  isLoading: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** One side of a counter. To screen readers the counter is one element, which steps by itself. */
export const CounterButton = ({
  glyph,
  testID,
  isAtLimit,
  isLoading,
  disabled,
  onPress,
}: Props) => (
  <TouchableOpacity
    accessible={false}
    disabled={disabled || isAtLimit}
    focusable={false}
    onPress={onPress}
    style={styles.circle}
    testID={testID}
  >
    {isLoading ? (
      <ActivityIndicator color={lightColors.loadingPrimary} />
    ) : (
      <FontAwesomeIconWrapper
        icon={glyph}
        color={isAtLimit ? lightColors.textDisabled : lightColors.textPrimary}
      />
    )}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  circle: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});

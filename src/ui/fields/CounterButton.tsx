import { ActivityIndicator, StyleSheet, TouchableOpacity } from 'react-native';
import { browserProps } from '@/device/browserProps';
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

/**
 * One side of a counter. To screen readers, and to keyboards in a browser, the counter is one element, which
 * steps by itself. A phone's keyboard has nothing but the buttons.
 */
export const CounterButton = ({
  glyph,
  testID,
  isAtLimit,
  isLoading,
  disabled,
  onPress,
}: Props) => (
  <TouchableOpacity
    {...browserProps({ accessible: false, focusable: false })}
    importantForAccessibility="no"
    disabled={disabled || isAtLimit}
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

import { StyleSheet } from 'react-native';
import { st } from '@/app/texts/st';
import { TouchableButtonWrapper } from '@/ui/buttons/TouchableButtonWrapper';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { colors } from '@/ui/theme/colors';

export const SwapButton = ({ onPress }: { onPress: () => void }) => (
  <TouchableButtonWrapper
    label={st.components.swapButton.accessibilityLabel()}
    onPress={onPress}
    style={styles.button}
  >
    <FontAwesomeIconWrapper icon="sort-alt" size={20} color={colors.textDark} />
  </TouchableButtonWrapper>
);

const styles = StyleSheet.create({
  button: {
    minWidth: 48,
    minHeight: 48,
    padding: 12,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

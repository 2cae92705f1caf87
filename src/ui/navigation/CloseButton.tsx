import { StyleSheet, TouchableOpacity } from 'react-native';
import { st } from '@/app/texts/st';
import { accessibilityDescription } from '@/device/accessibilityDescription';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { colors } from '@/ui/theme/colors';

interface Props {
  onPress?: () => void;
  accessibilityHint?: string;
  size?: number;
}

export const CloseButton = ({
  onPress,
  accessibilityHint = st.common.accessibilityBackButtonHint(),
  size = 24,
}: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label={st.common.accessibilityBackButton()}
    {...accessibilityDescription({ hint: accessibilityHint })}
    onPress={onPress}
    style={styles.button}
  >
    <FontAwesomeIconWrapper icon="xmark" size={size} color={colors.textDark} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({ button: { width: 55, paddingVertical: 12, paddingLeft: 17 } });

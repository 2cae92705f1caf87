import { StyleSheet, TouchableOpacity } from 'react-native';
import type { GlyphName } from '@/ui/icons/GlyphName';
import { FavoriteTypeIcon } from './FavoriteTypeIcon';

interface Props {
  icon: GlyphName;
  active: boolean;
  onPress: () => void;
  label: string;
}

export const FavoriteTypeIconButton = ({ icon, active, onPress, label }: Props) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-label={label}
    aria-checked={active}
    onPress={() => onPress()}
    style={styles.button}
  >
    <FavoriteTypeIcon icon={icon} active={active} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});

import { StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import { colors } from '@/ui/theme/colors';
import { GenericCard } from './GenericCard';

const ICON = { file: 'circle-xmark', size: 40, color: colors.selectedBlue } as const;

/** Stands in for what can't be shown without the platform. */
export const NetworkErrorCard = () => (
  <View style={styles.holder}>
    <GenericCard icon={ICON} message={st.errors.networkError()} overrideCardStyles={styles.card} />
  </View>
);

const styles = StyleSheet.create({
  holder: { position: 'absolute', bottom: 0, width: '100%', minHeight: 196 },
  card: {
    flexGrow: 1,
    marginHorizontal: 0,
    marginBottom: 0,
    borderRadius: 0,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: colors.white,
  },
});

import { StyleSheet } from 'react-native';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

/** Stands above the ride options of one kind. */
export const SectionTitle = ({ title }: { title: string }) => (
  <Text variant="smSecondary" fontBold style={styles.title}>
    {title}
  </Text>
);

const styles = StyleSheet.create({
  title: {
    paddingTop: 16,
    paddingBottom: 8,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGray,
    textTransform: 'uppercase',
  },
});

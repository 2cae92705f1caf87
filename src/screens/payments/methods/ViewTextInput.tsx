import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

interface Props {
  title: string;
  value: string;
}

/** A field to read. */
export const ViewTextInput = ({ title, value }: Props) => (
  <View accessible aria-label={`${title}, ${value}`} style={styles.frame}>
    <Text variant="xsSecondary">{title}</Text>
    <Text>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  frame: {
    gap: 4,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: colors.borderColor,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
});

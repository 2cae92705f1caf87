import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

/** The hint at the top of a picker screen. */
export const ModalHint = ({ hint }: { hint?: string }) =>
  hint ? (
    <View style={styles.row}>
      <Text flexShrink1>{hint}</Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingTop: 24,
    paddingBottom: 6,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderColor,
  },
});

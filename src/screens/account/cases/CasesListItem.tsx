import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { getCaseStatusColors } from './caseStatusThemeMap';
import type { CaseRow } from './getCaseRows';

export const CasesListItem = ({ name, createdAt, status, theme }: CaseRow) => {
  const { color, backgroundColor } = getCaseStatusColors(theme);

  return (
    <View accessible style={styles.row}>
      {!!name && <Text fontBold>{name}</Text>}
      <Text variant="smSecondary">{createdAt}</Text>
      {!!status && (
        <View style={[styles.chip, { backgroundColor }]}>
          <Text s14 style={{ color }}>
            {status}
          </Text>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { gap: 6, padding: 16, backgroundColor: colors.white },
  chip: { alignSelf: 'flex-start', paddingHorizontal: 8, paddingVertical: 4, borderRadius: 6 },
});

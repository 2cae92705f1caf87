import { StyleSheet } from 'react-native';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { SettingsRowFrame } from './SettingsRowFrame';

interface Props {
  id: string;
  title: string;
  withHeader?: boolean;
  onPressItem: (id: string) => unknown;
  color?: string;
  testID?: string;
}

/** A row that does something at once. */
export const SettingsActionItem = ({
  id,
  title,
  withHeader,
  onPressItem,
  color = colors.textDark,
  testID,
}: Props) => (
  <SettingsRowFrame
    withHeader={withHeader}
    onPress={() => onPressItem(id)}
    style={styles.row}
    testID={testID}
  >
    <Text flex1 style={{ color }}>
      {title}
    </Text>
  </SettingsRowFrame>
);

const styles = StyleSheet.create({ row: { minHeight: 70, paddingHorizontal: 16 } });

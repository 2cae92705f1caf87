import { StyleSheet } from 'react-native';
import { Text } from '@/ui/text/Text';
import { RadioButton } from './RadioButton';
import { SettingsRowFrame } from './SettingsRowFrame';

interface Props {
  id: string;
  title: string;
  withHeader?: boolean;
  onPressItem: (id: string) => unknown;
  loading?: boolean;
  /** Whether the row is the chosen one. */
  value?: boolean;
}

/** A row to choose among several. */
export const SelectItem = ({
  id,
  title,
  withHeader,
  onPressItem,
  loading,
  value = false,
}: Props) => (
  <SettingsRowFrame
    withHeader={withHeader}
    disabled={loading}
    isChosen={value}
    onPress={() => onPressItem(id)}
    style={styles.row}
  >
    <RadioButton value={value} />
    <Text flex1 ml16>
      {title}
    </Text>
  </SettingsRowFrame>
);

const styles = StyleSheet.create({ row: { minHeight: 64, paddingHorizontal: 16 } });

import { StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import { browserProps } from '@/device/browserProps';
import { colors } from '@/ui/theme/colors';
import { AutoSuggestTextInput } from '../header/AutoSuggestTextInput';

interface Props {
  value: string;
  onChangeText: (text: string) => void;
  onFocus: () => void;
}

export const SetLocationHeader = (props: Props) => {
  const label = st.screens.setLocation.setLocationPlaceholder();
  return (
    <View style={styles.header}>
      <AutoSuggestTextInput
        {...props}
        selected
        autoFocus
        {...browserProps({ role: 'combobox' })}
        aria-label={label}
        placeholder={label}
        testID="setLocationInput"
      />
    </View>
  );
};

const styles = StyleSheet.create({
  header: {
    zIndex: 1,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.gray50,
    backgroundColor: colors.white,
  },
});

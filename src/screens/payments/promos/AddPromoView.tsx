import { StyleSheet } from 'react-native';
import { st } from '@/app/texts/st';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { FormTextField } from '@/ui/fields/FormTextField';
import { KeyboardSafeScrollView } from '@/ui/guards/KeyboardSafeScrollView';

interface Props {
  code: string;
  error?: string;
  isBusy: boolean;
  onChange: (code: string) => void;
  onConfirm: () => void;
}

export const AddPromoView = ({ code, error, isBusy, onChange, onConfirm }: Props) => (
  <KeyboardSafeScrollView
    scrollViewProps={{ keyboardDismissMode: 'on-drag', contentContainerStyle: styles.content }}
  >
    <FormTextField
      fieldKey="promocode"
      label={st.screens.addPromo.codePlaceholder()}
      value={code}
      onChange={onChange}
      error={error}
      touched
      autoCapitalize="none"
      autoCorrect={false}
      returnKeyType="done"
    />
    <PrimaryButton
      title={st.common.buttonConfirm()}
      onPress={onConfirm}
      loading={isBusy}
      testID="confirmPromoCode"
    />
  </KeyboardSafeScrollView>
);

const styles = StyleSheet.create({ content: { padding: 16, gap: 16 } });

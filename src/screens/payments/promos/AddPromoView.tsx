import { st } from '@/app/texts/st';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { FormScreen } from '@/ui/fields/FormScreen';
import { FormTextField } from '@/ui/fields/FormTextField';

interface Props {
  code: string;
  error?: string;
  isBusy: boolean;
  onChange: (code: string) => void;
  onConfirm: () => void;
}

export const AddPromoView = ({ code, error, isBusy, onChange, onConfirm }: Props) => (
  <FormScreen keyboardDismissMode="on-drag">
    <FormTextField
      fieldKey="promocode"
      label={st.screens.addPromo.codePlaceholder()}
      value={code}
      onChange={onChange}
      error={error}
      touched
      onSubmitEditing={() => !isBusy && onConfirm()}
      autoFocus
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
  </FormScreen>
);

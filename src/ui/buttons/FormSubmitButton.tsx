import { View } from 'react-native';
import { st } from '@/app/texts/st';
import { PrimaryButton } from './PrimaryButton';

interface Props {
  handleSubmit: () => void;
  isLoading?: boolean;
  disabled?: boolean;
  testButtonId?: string;
}

export const FormSubmitButton = ({ handleSubmit, isLoading, disabled, testButtonId }: Props) => (
  <View style={{ marginTop: 15 }}>
    <PrimaryButton
      title={st.common.buttonConfirm()}
      onPress={handleSubmit}
      loading={isLoading}
      disabled={disabled}
      testID={testButtonId}
    />
  </View>
);

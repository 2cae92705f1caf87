import { st } from '@/app/texts/st';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { FormScreen } from '@/ui/fields/FormScreen';
import { FormTextField } from '@/ui/fields/FormTextField';
import { Text } from '@/ui/text/Text';

interface Props {
  secretCode: string;
  onChange: (secretCode: string) => void;
  isJoining: boolean;
  onConfirm: () => void;
}

export const JoinGroupView = ({ secretCode, onChange, isJoining, onConfirm }: Props) => (
  <FormScreen>
    <Text>{texts.groupConnectDescription()}</Text>
    <FormTextField
      fieldKey="groupName"
      label={texts.secretCode()}
      value={secretCode}
      onChange={onChange}
      onSubmitEditing={() => !isJoining && onConfirm()}
      autoFocus
      autoCorrect={false}
      autoCapitalize="none"
    />
    <PrimaryButton title={texts.enterButton()} onPress={onConfirm} loading={isJoining} />
  </FormScreen>
);

const texts = st.screens.group;

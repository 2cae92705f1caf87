import { StyleSheet } from 'react-native';
import { st } from '@/app/texts/st';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { FormTextField } from '@/ui/fields/FormTextField';
import { KeyboardSafeScrollView } from '@/ui/guards/KeyboardSafeScrollView';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

interface Props {
  secretCode: string;
  onChange: (secretCode: string) => void;
  isJoining: boolean;
  onConfirm: () => void;
}

export const JoinGroupView = ({ secretCode, onChange, isJoining, onConfirm }: Props) => (
  <KeyboardSafeScrollView
    scrollViewProps={{ style: styles.screen, contentContainerStyle: styles.content }}
  >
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
  </KeyboardSafeScrollView>
);

const texts = st.screens.group;

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.white },
  content: { gap: 16, padding: 16 },
});

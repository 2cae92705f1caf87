import { st } from '@/app/texts/st';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Text } from '@/ui/text/Text';

const texts = st.screens.login;

interface Props {
  onRetryPress: () => Promise<void>;
  isLoading: boolean;
}

export const RetryButton = ({ onRetryPress, isLoading }: Props) => (
  <>
    <Text variant="smSecondary" textCenter mt16 mb16>
      {texts.noConnection()}
    </Text>
    <PrimaryButton
      title={texts.retryLabel()}
      onPress={onRetryPress}
      loading={isLoading}
      testID="retryButton"
    />
  </>
);

import { st } from '@/app/texts/st';
import { useAnnouncement } from '@/ui/state/useAnnouncement';
import { Text } from '@/ui/text/Text';
import { PrimaryButton } from './PrimaryButton';

const texts = st.screens.login;

interface Props {
  onRetryPress: () => Promise<void>;
  isLoading?: boolean;
  /** What went wrong, when it isn't the connection. */
  message?: string;
}

export const RetryButton = ({ onRetryPress, isLoading, message = texts.noConnection() }: Props) => {
  useAnnouncement(!isLoading && message);

  return (
    <>
      <Text variant="smSecondary" textCenter mt16 mb16>
        {message}
      </Text>
      <PrimaryButton
        title={texts.retryLabel()}
        onPress={onRetryPress}
        loading={isLoading}
        testID="retryButton"
      />
    </>
  );
};

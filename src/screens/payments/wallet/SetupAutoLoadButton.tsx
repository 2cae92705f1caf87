import { st } from '@/app/texts/st';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';

interface Props {
  handleOnPress: () => void;
  loading?: boolean;
}

export const SetupAutoLoadButton = ({ handleOnPress, loading }: Props) => (
  <SecondaryButton
    title={st.screens.viewWallet.setupAutoLoad()}
    onPress={handleOnPress}
    loading={loading}
    testID="setupAutoLoadButton"
  />
);

import { st } from '@/app/texts/st';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';

interface Props {
  handleOnPress: () => void;
  loading?: boolean;
}

export const ViewAddWalletBalanceButton = ({ handleOnPress, loading }: Props) => (
  <PrimaryButton
    title={st.screens.viewWallet.addBalance()}
    onPress={handleOnPress}
    loading={loading}
    testID="addBalanceButton"
  />
);

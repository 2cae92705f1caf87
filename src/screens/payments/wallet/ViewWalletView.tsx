import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import type { WalletTransaction } from '@/domain/records/WalletTransaction';
import { Time } from '@/domain/time/Time';
import { useConfirmAndLeave } from '@/ui/confirmation/useConfirmAndLeave';
import { FetchFailure } from '@/ui/state/FetchFailure';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { PaymentDefaultButton } from '../methods/PaymentDefaultButton';
import { getWalletSettings } from './getWalletSettings';
import { SetupAutoLoadButton } from './SetupAutoLoadButton';
import { ViewAddWalletBalanceButton } from './ViewAddWalletBalanceButton';
import type { WalletSettingsParams } from './WalletSettingsParams';
import { WalletTransactionEntry } from './WalletTransactionEntry';

interface Props {
  /** What went in and out couldn't be had. */
  hasFailed: boolean;
  handleRetry: () => Promise<void>;
  handleNavigateViewAddBalance: (params: WalletSettingsParams) => void;
  handleNavigateViewSetupAutoLoad: (params: WalletSettingsParams) => void;
}

const texts = st.screens.viewWallet;

export const ViewWalletView = observer(
  ({
    hasFailed,
    handleRetry,
    handleNavigateViewAddBalance,
    handleNavigateViewSetupAutoLoad,
  }: Props) => {
    const confirmAndLeave = useConfirmAndLeave();
    const { currency } = AuthenticatorHelper.getOrganization();
    const wallet = PaymentMethodStore.getWallet();
    const transactions = PaymentMethodStore.getTransactionsOfWallet();
    const providerConfig = getWalletSettings();

    return (
      <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
        <View accessible style={styles.balance}>
          <Text variant="secondary">{texts.balance()}</Text>
          <Text fontBold adjustsFontSizeToFit numberOfLines={1} style={styles.amount}>
            {CurrencyHelper.format(wallet?.balance || 0, currency)}
          </Text>
          <Text variant="secondary">
            {/* The line keeps its place, so that no button moves away from a finger. */}
            {transactions
              ? texts.pending({
                  amount: CurrencyHelper.format(getPendingAmount(transactions), currency),
                })
              : ' '}
          </Text>
        </View>

        {providerConfig?.canTopUpFromRider && (
          <>
            <ViewAddWalletBalanceButton
              handleOnPress={() => handleNavigateViewAddBalance({ providerConfig })}
            />
            <SetupAutoLoadButton
              handleOnPress={() => handleNavigateViewSetupAutoLoad({ providerConfig })}
            />
          </>
        )}
        {wallet && (
          <PaymentDefaultButton
            paymentMethodId={wallet.id}
            onAfterSetDefault={() =>
              confirmAndLeave(st.screens.viewPaymentMethod.confirmationForMakingDefault())
            }
          />
        )}

        {!transactions && hasFailed && <FetchFailure refresh={handleRetry} />}
        {!!transactions?.length && (
          <View>
            <Text variant="upperCaseTitle" accessibilityRole="header" mt16 mb8>
              {texts.activity()}
            </Text>
            <View role="menu">
              {transactions.map((transaction) => (
                <WalletTransactionEntry key={transaction.id} transaction={transaction} />
              ))}
            </View>
          </View>
        )}
      </ScrollView>
    );
  },
);

/** What is held for trips that are still to come. */
function getPendingAmount(transactions: readonly WalletTransaction[]): number {
  const now = Time.getNowTs();
  return Math.abs(
    transactions
      .filter(({ tripRequestedPickupTs }) => (tripRequestedPickupTs ?? 0) > now)
      .reduce((sum, { amountChanged }) => sum + amountChanged, 0),
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.white },
  content: { padding: 16, gap: 16 },
  balance: { alignItems: 'center', gap: 8, paddingVertical: 16 },
  amount: { fontSize: 40, lineHeight: 48 },
});

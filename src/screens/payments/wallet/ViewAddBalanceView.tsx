import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { showFailure } from '@/app/errors/showFailure';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import { ConnectedAccountType } from '@/domain/enumerations/ConnectedAccountType';
import { DecisiveButton } from '@/ui/buttons/DecisiveButton';
import { FormScreen } from '@/ui/fields/FormScreen';
import { Text } from '@/ui/text/Text';
import type { SelectRiderPaymentMethodParams } from '../selecting/SelectRiderPaymentMethod';
import { BalanceInput } from './BalanceInput';
import { useMethodId } from '../methods/useMethodId';
import { ChargedMethod } from './ChargedMethod';
import { useWalletChange } from './useWalletChange';
import { type TopUpErrors, validateTopUp } from './validateTopUp';
import type { WalletSettingsParams } from './WalletSettingsParams';

interface Props extends WalletSettingsParams {
  handleNavigateSelectPaymentMethod: (params: SelectRiderPaymentMethodParams) => void;
}

const texts = st.screens.addBalance;

const PRESETS = [500, 1000, 1500, 2000, 5000, 10_000];

export const ViewAddBalanceView = observer(
  ({ providerConfig, handleNavigateSelectPaymentMethod }: Props) => {
    const { minTopUp = 0, maxBalance } = providerConfig;
    const { currency } = AuthenticatorHelper.getOrganization();
    const balance = PaymentMethodStore.getWallet()?.balance ?? 0;
    const [amount, setAmount] = useState(0);
    const [paymentMethodId, setPaymentMethodId] = useMethodId(ConnectedAccountType.Stripe);
    const [errors, setErrors] = useState<TopUpErrors>({});
    const { busyKey, change } = useWalletChange();
    const isBusy = !!busyKey;

    const handlePress = () => {
      const found = validateTopUp({
        amount,
        balance,
        paymentMethodId,
        minTopUp,
        maxBalance,
        currency,
      });
      setErrors(found);
      if (found.topUp || !paymentMethodId) return;

      void change('topUp', async () => {
        let isNew = true;
        await PaymentMethodStore.addWalletBalance(
          AuthenticatorHelper.getUser().id,
          amount,
          paymentMethodId,
          (newBalance) => {
            isNew = false;
            showEarlierTopUp(CurrencyHelper.format(newBalance, currency));
          },
        );
        return isNew;
      });
    };

    return (
      <FormScreen>
        <BalanceInput
          fieldKey="addBalance"
          label={texts.topUpWith()}
          currency={currency}
          initialValue={0}
          onChange={setAmount}
          presets={PRESETS.filter((preset) => preset >= minTopUp)}
          error={errors.topUp}
          touched
          disabled={isBusy}
          style={styles.amount}
        />
        <ChargedMethod
          title={texts.paymentMethod()}
          paymentMethodId={paymentMethodId}
          error={errors.paymentMethod}
          onChange={setPaymentMethodId}
          disabled={isBusy}
          handleNavigateSelectPaymentMethod={handleNavigateSelectPaymentMethod}
        />
        <DecisiveButton
          title={texts.addButton({ amount: CurrencyHelper.format(amount, currency) })}
          onPress={handlePress}
          loading={isBusy}
          testID="addBalanceButton"
        />
        {!isBusy && (
          <Text variant="secondary" textCenter>
            {texts.newBalance({ newBalance: CurrencyHelper.format(balance + amount, currency) })}
          </Text>
        )}
      </FormScreen>
    );
  },
);

/** Of an earlier try no answer came, and nothing was added now. */
const showEarlierTopUp = (balance: string): void =>
  showFailure(st.payments.topUpMadeEarlier(), st.payments.topUpMadeEarlierBalance({ balance }));

const styles = StyleSheet.create({
  amount: { fontSize: 40, lineHeight: 48, fontWeight: '700' },
});

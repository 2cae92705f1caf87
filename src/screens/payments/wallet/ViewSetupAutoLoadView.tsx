import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { ConnectedAccountType } from '@/domain/enumerations/ConnectedAccountType';
import { DecisiveButton } from '@/ui/buttons/DecisiveButton';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { FieldError } from '@/ui/fields/FieldError';
import { FormScreen } from '@/ui/fields/FormScreen';
import type { KeyboardSafeScrollViewHandle } from '@/ui/guards/KeyboardSafeScrollView';
import { CheckBox } from '@/ui/pickers/CheckBox';
import { Text } from '@/ui/text/Text';
import type { SelectRiderPaymentMethodParams } from '../selecting/SelectRiderPaymentMethod';
import { BalanceInput } from './BalanceInput';
import { getDefaultMethodId } from '../methods/getDefaultMethodId';
import { ChargedMethod } from './ChargedMethod';
import { useAutoLoadChange } from './useAutoLoadChange';
import { type AutoLoadErrors, validateAutoLoad } from './validateAutoLoad';
import type { WalletSettingsParams } from './WalletSettingsParams';

interface Props extends WalletSettingsParams {
  handleNavigateSelectPaymentMethod: (params: SelectRiderPaymentMethodParams) => void;
}

type Field = keyof AutoLoadErrors;

const texts = st.screens.setupAutoLoad;

/** From top to bottom. */
const FIELDS: readonly Field[] = ['trigger', 'topup', 'paymentMethod', 'agree'];

export const ViewSetupAutoLoadView = observer(
  ({ providerConfig, handleNavigateSelectPaymentMethod }: Props) => {
    const { minTopUp, maxBalance, defaultAutoTopUpTriggerAmount } = providerConfig;
    const { currency, name: organizationName } = AuthenticatorHelper.getOrganization();
    const existing = PaymentMethodStore.getWallet()?.walletAutoTopUp;

    const [triggerAmount, setTriggerAmount] = useState(
      existing?.triggerAmount ?? defaultAutoTopUpTriggerAmount ?? 0,
    );
    const [amount, setAmount] = useState(existing?.amount ?? minTopUp ?? 0);
    const [hasRiderAgreed, setHasRiderAgreed] = useState(existing?.hasRiderAgreed ?? false);
    const [paymentMethodId, setPaymentMethodId] = useState(
      existing?.paymentMethodId ?? getDefaultMethodId(ConnectedAccountType.Stripe),
    );
    const [errors, setErrors] = useState<AutoLoadErrors>({});
    const { busyKey, save, stop } = useAutoLoadChange();
    const isBusy = !!busyKey;

    const scrollView = useRef<KeyboardSafeScrollViewHandle>(null);
    const tops = useRef<Partial<Record<Field, number>>>({});
    const noteTop =
      (field: Field) =>
      ({ nativeEvent }: LayoutChangeEvent) => {
        tops.current[field] = nativeEvent.layout.y;
      };

    const handleSave = () => {
      const found = validateAutoLoad(
        amount,
        triggerAmount,
        hasRiderAgreed,
        paymentMethodId,
        minTopUp,
        maxBalance,
        currency,
      );
      setErrors(found);
      const wrongField = FIELDS.find((field) => found[field]);
      // The button lies far below the fields when texts are large.
      if (wrongField) scrollView.current?.scrollTo(tops.current[wrongField] ?? 0);
      if (wrongField || !paymentMethodId) return;

      void save({ paymentMethodId, amount, triggerAmount, hasRiderAgreed });
    };

    const handleStop = () => {
      if (existing) void stop(existing.id);
    };

    return (
      <FormScreen ref={scrollView}>
        <View onLayout={noteTop('trigger')}>
          <BalanceInput
            fieldKey="trigger"
            label={texts.trigger()}
            currency={currency}
            initialValue={triggerAmount}
            onChange={setTriggerAmount}
            error={errors.trigger}
            touched
            disabled={isBusy}
          />
        </View>
        <View onLayout={noteTop('topup')}>
          <BalanceInput
            fieldKey="topup"
            label={texts.topUpAmount()}
            currency={currency}
            initialValue={amount}
            onChange={setAmount}
            error={errors.topup}
            touched
            disabled={isBusy}
          />
        </View>
        <View onLayout={noteTop('paymentMethod')}>
          <ChargedMethod
            title={texts.paymentMethod()}
            paymentMethodId={paymentMethodId}
            error={errors.paymentMethod}
            onChange={setPaymentMethodId}
            disabled={isBusy}
            handleNavigateSelectPaymentMethod={handleNavigateSelectPaymentMethod}
          />
        </View>
        <View onLayout={noteTop('agree')}>
          <CheckBox
            label={texts.acceptTerms()}
            selected={hasRiderAgreed}
            onPressed={() => setHasRiderAgreed(!hasRiderAgreed)}
            disabled={isBusy}
            style={styles.agreement}
          />
          <FieldError touched error={errors.agree} />
        </View>
        <Text variant="smSecondary">{texts.terms({ organizationName })}</Text>
        <DecisiveButton
          title={texts.enableAutoLoad()}
          onPress={handleSave}
          loading={busyKey === 'save'}
          disabled={busyKey === 'stop'}
          testID="enableAutoLoad"
        />
        <View style={!existing && styles.idle}>
          <SecondaryButton
            title={texts.stopAutoLoad()}
            onPress={handleStop}
            loading={busyKey === 'stop'}
            disabled={busyKey === 'save' || !existing}
            testID="stopAutoLoad"
          />
        </View>
      </FormScreen>
    );
  },
);

const styles = StyleSheet.create({
  idle: { opacity: 0.5 },
  agreement: { paddingHorizontal: 0, borderBottomWidth: 0 },
});

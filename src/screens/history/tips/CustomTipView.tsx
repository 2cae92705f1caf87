import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import { TipHelper } from '@/app/tips/TipHelper';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import { StripeCurrencyHelper } from '@/domain/currency/StripeCurrencyHelper';
import { TipValidation } from '@/domain/currency/TipValidation';
import type { Fare } from '@/domain/records/Fare';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { FormScreen } from '@/ui/fields/FormScreen';
import { Text } from '@/ui/text/Text';
import { isTipText, readTip } from './readTip';
import { TipInput } from './TipInput';

const texts = st.screens.tip;

interface Props {
  fare: Fare;
  /** Called with whole minor units. */
  onAddTip: (tipAmount: number) => void;
}

export const CustomTipView = ({ fare: { cost, currency }, onAddTip }: Props) => {
  /** Null until the rider types. */
  const [text, setText] = useState<string | null>(null);
  const amount = readTip(text ?? '', currency);
  const isTooLow = TipValidation.isAmountBelowMinimum(amount ?? 0, currency);
  const hasError = text !== null && (amount === null || isTooLow);
  const format = (value: number) => CurrencyHelper.format(value, currency);

  return (
    <FormScreen
      keyboardDismissMode="on-drag"
      end={
        <SecondaryButton
          title={texts.addTipButton()}
          disabled={amount === null || isTooLow}
          onPress={() => {
            if (amount !== null) onAddTip(amount);
          }}
        />
      }
    >
      <Text variant="header">{texts.customTipTitle()}</Text>
      <View>
        <Text color={hasError ? 'negativePrimary' : 'interactivePrimary'}>{texts.tipAmount()}</Text>
        <TipInput
          currency={currency}
          value={text ?? ''}
          hasError={hasError}
          onChange={(newText) => {
            if (isTipText(newText, currency)) setText(newText);
          }}
        />
      </View>
      {!!amount && (
        <View collapsable={false} aria-live="polite" style={styles.notes}>
          {cost > 0 && (
            <Text variant="secondary">
              {texts.tipPercentage({
                tipPercentage: TipHelper.tipPercentage(cost, amount),
                cost: format(cost),
              })}
            </Text>
          )}
          {isTooLow && (
            <Text variant="negative">
              {texts.lowAmountValidation({
                minAmount: format(StripeCurrencyHelper.minimumCharge(currency)),
              })}
            </Text>
          )}
        </View>
      )}
    </FormScreen>
  );
};

const styles = StyleSheet.create({ notes: { gap: 8 } });

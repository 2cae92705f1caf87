import { type ComponentProps, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import { FormTextField } from '@/ui/fields/FormTextField';
import { AmountChip } from './AmountChip';
import { readAmount } from './readAmount';

type Props = Omit<ComponentProps<typeof FormTextField>, 'onChange' | 'value' | 'prefix'> & {
  currency: string;
  /** Like all amounts here in minor units. Only the first one counts. */
  initialValue?: number;
  onChange: (amount: number) => void;
  /** Amounts that can be chosen with one press. */
  presets?: readonly number[];
};

/** A field for an amount of money. */
export const BalanceInput = ({
  currency,
  initialValue,
  onChange,
  presets = [],
  ...fieldProps
}: Props) => {
  const toText = (amount: number) => String(CurrencyHelper.normalizeAmount(amount, currency));
  const [text, setText] = useState(() => (initialValue === undefined ? '' : toText(initialValue)));

  const handleChangeText = (typed: string) => {
    const read = readAmount(typed, currency);
    if (!read) return;
    setText(read.text);
    onChange(read.amount);
  };
  const handleChoose = (amount: number) => {
    setText(toText(amount));
    onChange(amount);
  };

  return (
    <View>
      <FormTextField
        {...fieldProps}
        prefix={CurrencyHelper.getCurrencySymbol(currency)}
        value={text}
        onChange={handleChangeText}
        selectTextOnFocus
      />
      {presets.length > 0 && (
        <ScrollView
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          style={styles.presets}
          contentContainerStyle={styles.chips}
        >
          {presets.map((amount) => (
            <AmountChip
              key={amount}
              text={CurrencyHelper.format(amount, currency).replace(/[.,]00$/, '')}
              disabled={fieldProps.disabled}
              onPress={() => handleChoose(amount)}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  // They slide out at the edge of the screen, past the margin of the form.
  presets: { marginHorizontal: -16 },
  chips: { gap: 8, paddingTop: 8, paddingHorizontal: 16 },
});

import { useId } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { st } from '@/app/texts/st';
import { accessibilityDescription } from '@/device/accessibilityDescription';
import { textScale } from '@/device/textScale';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';

interface Props {
  currency: string;
  value: string;
  hasError: boolean;
  onChange: (text: string) => void;
}

/** An amount after the sign of its currency. */
export const TipInput = ({ currency, value, hasError, onChange }: Props) => {
  const id = useId();
  return (
    <View style={[styles.line, hasError && styles.wrongLine]}>
      <Text s32>{CurrencyHelper.getCurrencySymbol(currency)}</Text>
      <TextInput
        id={id}
        autoFocus
        aria-label={st.screens.tip.tipAmount()}
        {...accessibilityDescription({ labelId: value ? id : undefined })}
        inputMode="decimal"
        keyboardType="numeric"
        maxFontSizeMultiplier={2}
        underlineColorAndroid="transparent"
        value={value}
        onChangeText={onChange}
        testID="tipInput"
        style={[styles.input, textScale.scaleText(styles.text, 2)]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderBottomWidth: 2,
    borderBottomColor: lightColors.interactivePrimary,
  },
  wrongLine: { borderBottomColor: lightColors.negativePrimary },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 56,
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  text: { fontSize: 32, color: lightColors.textPrimary },
});

import { AsYouType } from 'libphonenumber-js';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import { TextField } from '@/ui/fields/TextField';
import type { Country } from './Country';
import { PhoneFlag } from './PhoneFlag';

type Props = ComponentProps<typeof TextField> & {
  phoneNumber: string;
  handleChangePhoneNumber: (phoneNumber: string) => void;
  initialCountry: Country;
  onSubmit: () => void;
};

/** A phone number with its country's flag. Riders may type, paste or fill it in any usual way. */
export const PhoneInput = ({
  phoneNumber,
  handleChangePhoneNumber,
  initialCountry,
  onSubmit,
  ...inputProps
}: Props) => (
  <View style={styles.row}>
    <View style={styles.flag}>
      <PhoneFlag phoneNumber={phoneNumber} country={initialCountry} />
    </View>
    <View style={styles.field}>
      <TextField
        testID="phoneTextField"
        label={st.screens.setPhoneNumber.phoneNumberLabel()}
        autoFocus
        keyboardType="phone-pad"
        autoComplete="tel"
        {...inputProps}
        value={phoneNumber}
        onChangeText={(text) => handleChangePhoneNumber(format(text, phoneNumber))}
        onSubmitEditing={onSubmit}
      />
    </View>
  </View>
);

/** Groups the digits, but never in the middle of a change: that would move the rider's cursor. */
function format(text: string, previous: string): string {
  const isAppended = text.startsWith(previous);
  if (!isAppended && !previous.startsWith(text)) return text;

  // A whole number may be pasted behind the calling code that the field starts with.
  const number = isAppended ? text.slice(Math.max(text.lastIndexOf('+'), 0)) : text;
  return number.startsWith('+') ? new AsYouType().input(number) : number;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  flag: { marginRight: 12, marginBottom: 12 },
  field: { flex: 1 },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldError } from '@/ui/fields/FieldError';
import { KeyboardSafeScrollView } from '@/ui/guards/KeyboardSafeScrollView';
import { colors } from '@/ui/theme/colors';
import { AddressInput } from './AddressInput';
import { DoneBar } from './DoneBar';
import { FieldModalWrapper } from './FieldModalWrapper';
import { ModalHint } from './ModalHint';
import type { PickerViewProps } from './PickerViewProps';

export const AddressModalView = ({
  value,
  onChange,
  hint,
  error,
  touched,
  onDismiss,
  ...inputProps
}: PickerViewProps<'Address'>) => {
  const [address, setAddress] = useState(value);

  const handleDone = () => {
    onChange({ ...address });
    onDismiss();
  };

  return (
    <FieldModalWrapper>
      <ModalHint hint={hint} />
      <View style={styles.body}>
        <KeyboardSafeScrollView>
          <AddressInput {...inputProps} value={address} onChange={setAddress} touched={touched} />
          <View style={styles.error}>
            <FieldError touched={touched} error={error} />
          </View>
        </KeyboardSafeScrollView>
      </View>
      <DoneBar onPress={handleDone} />
    </FieldModalWrapper>
  );
};

const styles = StyleSheet.create({
  body: { flex: 1, padding: 20, backgroundColor: colors.white },
  // It speaks of the whole address, not of its last field.
  error: { marginTop: 16 },
});

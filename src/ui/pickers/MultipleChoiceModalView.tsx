import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/colors';
import { CheckBox } from './CheckBox';
import { ChoicesContainer } from './ChoicesContainer';
import { DoneBar } from './DoneBar';
import { FieldModalWrapper } from './FieldModalWrapper';
import { ModalHint } from './ModalHint';
import type { PickerViewProps } from './PickerViewProps';

export const MultipleChoiceModalView = ({
  choices,
  selected,
  onSubmit,
  disabled,
  hint,
  onDismiss,
}: PickerViewProps<'MultipleChoiceModal'>) => {
  const [values, setValues] = useState(selected);

  const toggle = (value: string) =>
    setValues(
      values.includes(value) ? values.filter((other) => other !== value) : [...values, value],
    );

  const handleDone = () => {
    onSubmit(values);
    onDismiss();
  };

  return (
    <FieldModalWrapper>
      <View style={styles.body}>
        <ModalHint hint={hint} />
        <ChoicesContainer>
          {choices.map(({ value, label }) => (
            <CheckBox
              key={value}
              selected={values.includes(value)}
              disabled={disabled}
              label={label}
              onPressed={() => toggle(value)}
            />
          ))}
        </ChoicesContainer>
      </View>
      <DoneBar onPress={handleDone} />
    </FieldModalWrapper>
  );
};

const styles = StyleSheet.create({ body: { flex: 1, backgroundColor: colors.blue10 } });

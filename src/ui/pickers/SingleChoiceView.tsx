import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/colors';
import { ChoicesContainer } from './ChoicesContainer';
import { DoneBar } from './DoneBar';
import { FieldModalWrapper } from './FieldModalWrapper';
import { ModalHint } from './ModalHint';
import type { PickerViewProps } from './PickerViewProps';
import { RadioButtonGroup } from './RadioButtonGroup';

export const SingleChoiceView = ({
  choices,
  selected,
  onSubmit,
  hint,
  onDismiss,
}: PickerViewProps<'SingleChoiceModal'>) => {
  const [choice, setChoice] = useState(selected ?? choices[0]?.value);

  const handleDone = () => {
    if (choice !== undefined) onSubmit(choice);
    onDismiss();
  };

  return (
    <FieldModalWrapper>
      <View style={styles.body}>
        <ModalHint hint={hint} />
        <ChoicesContainer>
          <RadioButtonGroup
            options={choices.map(({ value, label }) => ({ key: value, label }))}
            selected={choice}
            onHandleSelected={setChoice}
          />
        </ChoicesContainer>
      </View>
      <DoneBar onPress={handleDone} />
    </FieldModalWrapper>
  );
};

const styles = StyleSheet.create({ body: { flex: 1, backgroundColor: colors.white } });

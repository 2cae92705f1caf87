import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DateTime } from '@/domain/time/DateTime';
import { colors } from '@/ui/theme/colors';
import { DateTimePicker } from './DateTimePicker';
import { DoneBar } from './DoneBar';
import { FieldModalWrapper } from './FieldModalWrapper';
import { ModalHint } from './ModalHint';
import type { PickerViewProps } from './PickerViewProps';

export const DatetimeView = ({
  initialMoment,
  mode,
  onSubmit,
  hint,
  onDismiss,
}: PickerViewProps<'DatetimeModal'>) => {
  const [moment, setMoment] = useState(() => initialMoment ?? DateTime());

  const handleDone = () => {
    onSubmit(moment);
    onDismiss();
  };

  return (
    <FieldModalWrapper>
      <View style={styles.body}>
        <ModalHint hint={hint} />
        <ScrollView style={styles.panel}>
          <DateTimePicker value={moment} onChange={setMoment} mode={mode} />
        </ScrollView>
      </View>
      <DoneBar onPress={handleDone} />
    </FieldModalWrapper>
  );
};

const styles = StyleSheet.create({
  body: { flex: 1, backgroundColor: colors.blue10 },
  panel: { flex: 1, padding: 16, backgroundColor: colors.white },
});

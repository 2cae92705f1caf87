import { StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { CommentInput } from '@/ui/fields/CommentInput';
import { KeyboardSafeScrollView } from '@/ui/guards/KeyboardSafeScrollView';
import { Text } from '@/ui/text/Text';
import { LocationNoteType } from './LocationNoteType';

const texts = st.screens.locationNotes;

interface Props {
  address: string;
  type: LocationNoteType;
  note: string;
  onChangeNote: (note: string) => void;
  onSave: () => void;
}

export const LocationNotesView = ({ address, type, note, onChangeNote, onSave }: Props) => (
  <KeyboardSafeScrollView scrollViewProps={{ contentContainerStyle: styles.content }}>
    <Text fontBold>{address}</Text>
    <CommentInput
      autoFocus
      label={type === LocationNoteType.Pickup ? texts.pickupNote() : texts.dropoffNote()}
      placeholder={texts.inputHint()}
      value={note}
      onChangeText={onChangeNote}
      testID="locationNotesInput"
      style={styles.input}
    />
    <View style={styles.button}>
      <PrimaryButton title={texts.saveButton()} onPress={onSave} />
    </View>
  </KeyboardSafeScrollView>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 16, padding: 16 },
  input: { flexGrow: 1, minHeight: 120, maxHeight: 320 },
  button: { marginTop: 'auto' },
});

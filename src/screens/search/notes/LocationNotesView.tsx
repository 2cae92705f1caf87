import { StyleSheet } from 'react-native';
import { st } from '@/app/texts/st';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { CommentInput } from '@/ui/fields/CommentInput';
import { FormScreen } from '@/ui/fields/FormScreen';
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
  <FormScreen end={<PrimaryButton title={texts.saveButton()} onPress={onSave} />}>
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
  </FormScreen>
);

const styles = StyleSheet.create({
  input: { flexGrow: 1, minHeight: 120, maxHeight: 320 },
});

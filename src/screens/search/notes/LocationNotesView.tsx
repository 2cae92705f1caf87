import { StyleSheet, TextInput, View } from 'react-native';
import { st } from '@/app/texts/st';
import { accessibilityDescription } from '@/device/accessibilityDescription';
import { textScale } from '@/device/textScale';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { KeyboardSafeScrollView } from '@/ui/guards/KeyboardSafeScrollView';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { lightColors } from '@/ui/theme/lightColors';
import { LocationNoteType } from './LocationNoteType';

const texts = st.screens.locationNotes;
const MAX_TEXT_SCALE = 2;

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
    <TextInput
      autoFocus
      multiline
      aria-label={type === LocationNoteType.Pickup ? texts.pickupNote() : texts.dropoffNote()}
      {...accessibilityDescription({ hint: texts.inputHint() })}
      placeholder={texts.inputHint()}
      placeholderTextColor={lightColors.textSecondary}
      maxFontSizeMultiplier={MAX_TEXT_SCALE}
      underlineColorAndroid="transparent"
      value={note}
      onChangeText={onChangeNote}
      testID="locationNotesInput"
      style={[styles.input, textScale.scaleText(styles.text, MAX_TEXT_SCALE)]}
    />
    <View style={styles.button}>
      <PrimaryButton title={texts.saveButton()} onPress={onSave} />
    </View>
  </KeyboardSafeScrollView>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 16, padding: 16 },
  input: {
    flexGrow: 1,
    minHeight: 120,
    maxHeight: 320,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.blue50,
    textAlignVertical: 'top',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  text: { fontSize: 16, lineHeight: 22, color: colors.textDark },
  button: { marginTop: 'auto' },
});

import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { st } from '@/app/texts/st';
import { accessibilityDescription } from '@/device/accessibilityDescription';
import { textScale } from '@/device/textScale';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';
import { FieldRequiredIndicator } from './FieldRequiredIndicator';
import { InputLabel } from './InputLabel';

interface Props {
  label?: string;
  value?: string;
  onPress: () => void;
  disabled?: boolean;
  error?: string;
  hint?: string;
  /** The element that names the row when it has no label of its own. */
  labelID?: string;
  required?: boolean;
  customStyles?: StyleProp<ViewStyle>;
}

/** A row as high as a text field that shows a value and opens the picker where it is changed. */
export const FakeTextField = ({
  label,
  value,
  onPress,
  disabled,
  error,
  hint,
  labelID,
  required,
  customStyles,
}: Props) => {
  const lineHeight = LINE * Math.min(textScale.useTextScale(), MAX_TEXT_SCALE);

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={label}
      aria-labelledby={label ? undefined : labelID}
      {...accessibilityDescription({
        value,
        hint: (error || hint || '') + st.components.field.fakeTextFieldAccessibilityHint(),
      })}
      disabled={disabled}
      onPress={() => onPress()}
      style={[
        styles.row,
        { minHeight: TOP_SPACE + 2 * (lineHeight + LINE_GAP) },
        !!value && styles.filledRow,
        disabled && styles.fixedRow,
        customStyles,
      ]}
    >
      <View style={styles.texts}>
        <View style={styles.label}>
          <View style={styles.labelText}>
            <InputLabel>{label}</InputLabel>
          </View>
          {required && <FieldRequiredIndicator />}
        </View>
        {!!value && <Text pb4>{value}</Text>}
      </View>
      {!disabled && (
        <View style={[styles.chevron, { height: lineHeight }]}>
          <FontAwesomeIconWrapper
            icon="chevron-right"
            size={14}
            scaleWithFont
            color={lightColors.textSecondary}
          />
        </View>
      )}
    </TouchableOpacity>
  );
};

const LINE = 20;
const LINE_GAP = 4;
const MAX_TEXT_SCALE = 2;
const TOP_SPACE = 15;

const styles = StyleSheet.create({
  // The space above belongs to the touch area.
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingTop: 36,
    marginBottom: 8,
    borderBottomWidth: 0.2,
    borderBottomColor: lightColors.textSecondary,
  },
  filledRow: { paddingTop: TOP_SPACE },
  fixedRow: { borderBottomColor: 'transparent' },
  texts: { flex: 1 },
  label: { flexDirection: 'row' },
  labelText: { flexShrink: 1 },
  chevron: { justifyContent: 'center', marginLeft: 12, marginBottom: LINE_GAP },
});

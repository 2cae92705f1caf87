import { useId } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextStyle } from 'react-native';
import { accessibilityDescription } from '@/device/accessibilityDescription';
import { textScale } from '@/device/textScale';
import { colors } from '@/ui/theme/colors';
import { lightColors } from '@/ui/theme/lightColors';

const MAX_TEXT_SCALE = 2;
const LINE_HEIGHT = 22;

interface Props {
  label: string;
  /** Shown until the rider types, and told by screen readers. */
  placeholder: string;
  value: string;
  onChangeText: (text: string) => void;
  /** How many lines show at least. */
  lines?: number;
  autoFocus?: boolean;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

/** A box for a few sentences. */
export const CommentInput = ({ label, placeholder, lines = 2, style, ...inputProps }: Props) => {
  const id = useId();
  const scale = Math.min(textScale.useTextScale(), MAX_TEXT_SCALE);

  return (
    <TextInput
      {...inputProps}
      id={id}
      multiline
      aria-label={label}
      {...accessibilityDescription({
        hint: placeholder === label ? undefined : placeholder,
        labelId: inputProps.value ? id : undefined,
      })}
      placeholder={placeholder}
      placeholderTextColor={lightColors.textSecondary}
      maxFontSizeMultiplier={MAX_TEXT_SCALE}
      underlineColorAndroid="transparent"
      style={[
        styles.box,
        growing,
        { minHeight: lines * LINE_HEIGHT * scale + 2 * styles.box.padding },
        style,
        textScale.scaleText(styles.text, MAX_TEXT_SCALE),
      ]}
    />
  );
};

/** With what stands in it. A phone's box does so by itself, a browser's has to be told. */
const growing = { fieldSizing: 'content' } as TextStyle;

const styles = StyleSheet.create({
  box: {
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.blue50,
    textAlignVertical: 'top',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  text: { fontSize: 16, lineHeight: LINE_HEIGHT, color: colors.textDark },
});

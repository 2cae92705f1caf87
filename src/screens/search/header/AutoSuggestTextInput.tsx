import { useFocusEffect } from '@react-navigation/native';
import { type ComponentProps, useCallback, useEffect, useId, useRef } from 'react';
import { type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';
import { st } from '@/app/texts/st';
import { accessibilityDescription } from '@/device/accessibilityDescription';
import { onceInWindow } from '@/device/onceInWindow';
import { textScale } from '@/device/textScale';
import { TouchableButtonWrapper } from '@/ui/buttons/TouchableButtonWrapper';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { colors } from '@/ui/theme/colors';
import { lightColors } from '@/ui/theme/lightColors';

const MAX_TEXT_SCALE = 2;

type InputProps = ComponentProps<typeof TextInput>;
type Props = Omit<InputProps, 'style' | 'onPressIn'> & {
  /** The rider edits this one: it takes the focus. */
  selected?: boolean;
  error?: string | null;
  /** The list's row that the arrow keys have reached, by its id. */
  ariaActivedescendant?: string;
  onPressIn?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  inputStyle?: InputProps['style'];
};

/** A text field over a list of suggestions. */
export const AutoSuggestTextInput = ({
  selected = false,
  error,
  ariaActivedescendant,
  containerStyle,
  inputStyle,
  autoFocus = false,
  accessibilityHint,
  onPressIn,
  value,
  onChangeText,
  ...inputProps
}: Props) => {
  const input = useRef<TextInput>(null);
  const id = useId();

  useEffect(() => {
    if (!selected || input.current?.isFocused()) return;
    return onceInWindow(() => input.current?.focus());
  }, [selected]);

  const focusWithScreen = useRef(() => {});
  useEffect(() => {
    focusWithScreen.current = () => {
      if (selected && autoFocus) onceInWindow(() => input.current?.focus());
    };
  });
  useFocusEffect(useCallback(() => focusWithScreen.current(), []));

  const handleClear = () => {
    onChangeText?.('');
    input.current?.focus();
  };

  // Before the field has the focus. The touch itself goes on to the field.
  const handleTouch = () => {
    onPressIn?.();
    return false;
  };

  return (
    <View
      onStartShouldSetResponderCapture={handleTouch}
      style={[styles.frame, selected && styles.selected, !!error && styles.wrong, containerStyle]}
    >
      <TextInput
        ref={input}
        id={id}
        {...accessibilityDescription({
          hint: error || accessibilityHint,
          labelId: value ? id : undefined,
        })}
        {...(ariaActivedescendant && { 'aria-activedescendant': ariaActivedescendant })}
        autoCorrect={false}
        selectTextOnFocus
        maxFontSizeMultiplier={MAX_TEXT_SCALE}
        underlineColorAndroid="transparent"
        placeholderTextColor={lightColors.textSecondary}
        {...inputProps}
        value={value}
        onChangeText={onChangeText}
        style={[styles.input, textScale.scaleText([styles.text, inputStyle], MAX_TEXT_SCALE)]}
      />
      {selected && !!value && (
        <TouchableButtonWrapper
          label={st.components.autoSuggest.clearButton()}
          testID="clear-field-button"
          onPress={handleClear}
          style={styles.clear}
        >
          <FontAwesomeIconWrapper icon="xmark" size={16} color={colors.textDark} />
        </TouchableButtonWrapper>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    minHeight: 48,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderBlue,
    backgroundColor: colors.white,
  },
  selected: { borderColor: colors.blue50 },
  wrong: { borderColor: colors.red50 },
  input: {
    flex: 1,
    minWidth: 0,
    paddingHorizontal: 8,
    paddingVertical: 10,
    // The frame shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  text: { fontSize: 16, color: colors.textDark },
  clear: { width: 48, minHeight: 46, alignItems: 'center', justifyContent: 'center' },
});

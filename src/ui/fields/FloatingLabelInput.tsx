import { type ComponentPropsWithRef, useEffect, useId, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { accessibilityDescription } from '@/device/accessibilityDescription';
import { textScale } from '@/device/textScale';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';
import { FieldRequiredIndicator } from './FieldRequiredIndicator';

type Props = Omit<ComponentPropsWithRef<typeof TextInput>, 'onChange' | 'editable'> & {
  label?: string;
  hint?: string;
  /** A fixed text before the typed one. */
  prefix?: string;
  disabled?: boolean;
  required?: boolean;
  textColor: string;
  /** Colour of the label and the line while the field isn't in use. */
  baseColor: string;
  /** Colour of both while the field has the focus. */
  tintColor: string;
  /** How much higher the label floats to make room for large texts. */
  labelLift: number;
};

export const BASE_FONT_SIZE = 16;
const LABEL_LINE = 20;
const LABEL_GAP = 4;
const MAX_TEXT_SCALE = 2;

/** A text field whose label lies in it like a placeholder and floats up when it is used. */
export const FloatingLabelInput = ({
  label,
  hint,
  prefix,
  disabled = false,
  required = false,
  textColor,
  baseColor,
  tintColor,
  labelLift,
  value,
  placeholder,
  style,
  onFocus,
  onBlur,
  ...inputProps
}: Props) => {
  const [isFocused, setIsFocused] = useState(false);
  const labelId = useId();
  const isFloating = isFocused || !!value;
  const labelLine = LABEL_LINE * Math.min(textScale.useTextScale(), MAX_TEXT_SCALE);
  const [labelHeight, setLabelHeight] = useState(labelLine);
  // At rest the label's last line lies where the text will be, below the floating label.
  const restingOffset = LABEL_GAP + Math.max(LABEL_LINE + labelLift, labelLine);
  const labelOffset = useSharedValue(isFloating ? 0 : restingOffset);
  useEffect(() => {
    labelOffset.set(withTiming(isFloating ? 0 : restingOffset, { duration: 150 }));
  }, [isFloating, labelOffset, restingOffset]);
  const shift = useAnimatedStyle(() => ({ transform: [{ translateY: labelOffset.get() }] }));

  const paddingTop = restingOffset + Math.max(0, labelHeight - labelLine);

  const color = isFocused ? tintColor : baseColor;
  const textStyle = [
    styles.text,
    { paddingTop, color: disabled ? lightColors.textSecondary : textColor },
    style,
  ];

  return (
    <View style={[styles.field, { borderBottomColor: disabled ? 'transparent' : color }]}>
      {!!prefix && isFloating && (
        <Text maxFontSizeMultiplier={MAX_TEXT_SCALE} style={[textStyle, styles.prefix]}>
          {prefix}
        </Text>
      )}
      <TextInput
        aria-label={label}
        aria-disabled={disabled}
        {...accessibilityDescription({ hint, labelId: value ? labelId : undefined })}
        maxFontSizeMultiplier={MAX_TEXT_SCALE}
        underlineColorAndroid="transparent"
        selectionColor={tintColor}
        {...inputProps}
        value={value}
        placeholder={isFloating ? placeholder : ''}
        editable={!disabled}
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
        style={[styles.input, GROWING, textScale.scaleText(textStyle, MAX_TEXT_SCALE)]}
      />
      <Animated.View
        pointerEvents="none"
        onLayout={({ nativeEvent }) => setLabelHeight(nativeEvent.layout.height)}
        style={[styles.label, shift]}
      >
        <Text aria-hidden id={labelId} w400 style={[styles.labelText, { color }]}>
          {label}
        </Text>
        {required && <FieldRequiredIndicator />}
      </Animated.View>
    </View>
  );
};

/** A phone's field grows with its lines by itself, a browser's only when told. */
const GROWING: object = { fieldSizing: 'content' };

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    marginTop: 15,
    marginBottom: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  label: { position: 'absolute', top: 0, left: 0, right: 0, flexDirection: 'row' },
  labelText: { flexShrink: 1 },
  text: { fontSize: BASE_FONT_SIZE, paddingBottom: 4, paddingHorizontal: 0 },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 48,
    textAlignVertical: 'top',
    // The line below shows the focus. A browser would draw its own ring, of whatever width.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  prefix: { paddingRight: 4 },
});

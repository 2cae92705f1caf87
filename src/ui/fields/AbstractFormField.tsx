import { type ComponentType, useId } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FieldContainer } from './FieldContainer';
import { FieldError } from './FieldError';
import { FieldHint } from './FieldHint';
import { FieldRequiredIndicator } from './FieldRequiredIndicator';
import { InputLabel } from './InputLabel';

/** Names the elements of one field, so that its input can refer to them. */
export interface FieldIds {
  id: string;
  hintID: string;
  errorID: string;
  labelID: string;
  /** For an input that draws the label itself. */
  required?: boolean;
}

interface Props<InputProps extends object> {
  Input: ComponentType<InputProps & FieldIds>;
  inputProps: InputProps;
  label?: string;
  hint?: string;
  error?: string;
  touched?: boolean;
  hideLabel?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Puts the label and the input side by side. */
  inline?: boolean;
  required?: boolean;
  showRequiredIndicator?: boolean;
}

/** The frame of one field: label, input, hint and error. The form that owns it holds the value. */
export const AbstractFormField = <InputProps extends object>({
  Input,
  inputProps,
  label,
  hint,
  error,
  touched,
  hideLabel = false,
  style,
  inline = false,
  required,
  showRequiredIndicator,
}: Props<InputProps>) => {
  const id = useId();
  const ids = { id, hintID: `${id}hint`, errorID: `${id}error`, labelID: `${id}label` };
  const isMarkedByInput = hideLabel && required;

  return (
    <FieldContainer style={[hideLabel && styles.spacedByInput, style]}>
      <View style={inline && styles.inline}>
        {!hideLabel && (
          <View style={styles.labelRow}>
            <View style={styles.label}>
              <InputLabel id={ids.labelID}>{label}</InputLabel>
            </View>
            {showRequiredIndicator && required && <FieldRequiredIndicator />}
          </View>
        )}
        <Input {...ids} required={isMarkedByInput} {...inputProps} />
      </View>
      <FieldHint id={ids.hintID} hint={hint} />
      <FieldError id={ids.errorID} error={error} touched={touched} />
    </FieldContainer>
  );
};

const styles = StyleSheet.create({
  // An input with its own label keeps its distance by itself.
  spacedByInput: { paddingBottom: 0 },
  inline: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 16,
  },
  labelRow: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  label: { flexShrink: 1 },
});

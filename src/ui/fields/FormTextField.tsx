import type { ComponentProps } from 'react';
import { AbstractFormField, type FieldIds } from './AbstractFormField';
import { TextField } from './TextField';

type Props = Omit<ComponentProps<typeof TextField>, 'onChangeText' | 'hasError'> & {
  /** The field's key in its form; tests find the input by it. */
  fieldKey?: string;
  onChange?: (text: string) => void;
  error?: string;
  touched?: boolean;
  isRequired?: boolean;
};

/** A text field with its hint and its error. */
export const FormTextField = ({
  fieldKey,
  onChange,
  label,
  hint,
  error,
  touched,
  isRequired,
  ...inputProps
}: Props) => (
  <AbstractFormField
    Input={FieldInput}
    inputProps={{
      testID: fieldKey,
      onChangeText: onChange,
      label,
      hasError: !!error && !!touched,
      hint: error || hint,
      ...inputProps,
    }}
    hideLabel
    label={label}
    hint={hint}
    error={error}
    touched={touched}
    required={isRequired}
  />
);

const FieldInput = ({
  hintID,
  errorID,
  labelID,
  ...inputProps
}: ComponentProps<typeof TextField> & FieldIds) => <TextField {...inputProps} />;

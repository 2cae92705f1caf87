import { AbstractFormField } from './AbstractFormField';
import type { Choice } from './Choice';
import { SingleChoiceInput } from './SingleChoiceInput';

interface Props {
  /** The field's key in its form. */
  fieldKey?: string;
  choices: Choice[];
  value?: string;
  onChange: (value: string) => void;
  label?: string;
  hint?: string;
  error?: string;
  touched?: boolean;
  disabled?: boolean;
  isRequired?: boolean;
}

/** A row with the chosen one of several choices; pressing it opens the picker. */
export const SingleChoiceField = ({
  choices,
  value,
  onChange,
  label,
  hint,
  error,
  touched,
  disabled,
  isRequired,
}: Props) => (
  <AbstractFormField
    Input={SingleChoiceInput}
    inputProps={{ choices, value, onChange, label, hint, error, disabled }}
    hideLabel
    label={label}
    hint={hint}
    error={error}
    touched={touched}
    required={isRequired}
  />
);

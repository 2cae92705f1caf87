/*
 * Puts `MultipleChoiceInput` into the common frame of a form field and shares the props out
 * between the two.
 */
import { AbstractFormField } from '@/ui/fields/AbstractFormField';
import type { Choice } from '@/ui/fields/Choice';
import { MultipleChoiceInput } from './MultipleChoiceInput';

interface Props {
  choices: Choice[];
  value?: string[] | null;
  onChange: (values: string[]) => void;
  label: string;
  hint?: string;
  /**
   * Reaches both the frame and the input, as `hint` does; `touched` and `isRequired` are taken out
   * and go to the frame alone.
   */
  error?: string;
  touched?: boolean;
  disabled?: boolean;
  isRequired?: boolean;
}

/** A row with the chosen ones of several choices; pressing it opens the picker. */
export const MultipleChoiceField = ({ touched, isRequired, ...inputProps }: Props) => (
  <AbstractFormField
    Input={MultipleChoiceInput}
    inputProps={inputProps}
    hideLabel
    hint={inputProps.hint}
    error={inputProps.error}
    touched={touched}
    required={isRequired}
  />
);

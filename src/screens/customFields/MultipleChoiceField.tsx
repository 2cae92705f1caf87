import type { ComponentProps } from 'react';
import { AbstractFormField } from '@/ui/fields/AbstractFormField';
import { MultipleChoiceInput } from './MultipleChoiceInput';

type Props = ComponentProps<typeof MultipleChoiceInput> & {
  touched?: boolean;
  isRequired?: boolean;
};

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

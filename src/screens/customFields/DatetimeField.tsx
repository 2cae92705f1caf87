import type { ComponentProps } from 'react';
import { AbstractFormField } from '@/ui/fields/AbstractFormField';
import { DateTimeInput } from './DateTimeInput';

type Props = ComponentProps<typeof DateTimeInput> & { touched?: boolean; isRequired?: boolean };

/** A row with a date, or a date and a time; pressing it opens the picker. */
export const DatetimeField = ({ touched, isRequired, ...inputProps }: Props) => (
  <AbstractFormField
    Input={DateTimeInput}
    inputProps={inputProps}
    hideLabel
    hint={inputProps.hint}
    error={inputProps.error}
    touched={touched}
    required={isRequired}
  />
);

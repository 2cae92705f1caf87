import type { ComponentProps } from 'react';
import { AbstractFormField } from './AbstractFormField';
import { Counter } from './Counter';

type Props = Omit<ComponentProps<typeof Counter>, 'itemLabel' | 'testID'> & {
  /** The field's key in its form, and its test identifier. */
  fieldKey?: string;
  label: string;
};

/** A counter beside its label. */
export const CounterField = ({ fieldKey, label, ...counterProps }: Props) => (
  <AbstractFormField
    Input={Counter}
    inputProps={{ ...counterProps, itemLabel: label, testID: fieldKey }}
    label={label}
    inline
  />
);

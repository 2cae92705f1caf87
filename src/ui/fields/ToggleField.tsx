import type { ComponentProps } from 'react';
import { AbstractFormField } from './AbstractFormField';
import { ToggleInput } from './ToggleInput';

type Props = ComponentProps<typeof ToggleInput> & { touched?: boolean; isRequired?: boolean };

/** A question with a switch beside it. */
export const ToggleField = ({ touched, isRequired, ...inputProps }: Props) => (
  <AbstractFormField
    Input={ToggleInput}
    inputProps={inputProps}
    inline
    style={SPACE_ABOVE}
    label={inputProps.label}
    hint={inputProps.hint}
    error={inputProps.error}
    touched={touched}
    required={isRequired}
    showRequiredIndicator
  />
);

/** Other fields have this space above them already. */
const SPACE_ABOVE = { paddingTop: 16 };

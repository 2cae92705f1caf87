import { type ComponentProps, useState } from 'react';
import { FormTextField } from '@/ui/fields/FormTextField';

type Props = Omit<ComponentProps<typeof FormTextField>, 'onChange'> & {
  /** Not a number for a text without leading digits; the empty text for no answer. */
  onChange: (answer: number | '') => void;
};

/**
 * Hands on the whole number that a text begins with. Until the rider leaves the field it shows what
 * they typed: the number in its place would swallow a sign or a point that is to be typed on.
 */
export const NumberField = ({ value, onChange, ...props }: Props) => {
  const [typed, setTyped] = useState<string>();

  return (
    <FormTextField
      {...props}
      value={typed ?? value}
      onChange={(text) => {
        setTyped(text);
        onChange(text && parseInt(text, 10));
      }}
      onBlur={() => setTyped(undefined)}
      keyboardType="numeric"
      maxLength={LONGEST_EXACT_NUMBER}
    />
  );
};

/** Longer numbers lose digits. */
const LONGEST_EXACT_NUMBER = 15;

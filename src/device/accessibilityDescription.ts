import type { Description } from './accessibilityDescription.types';

/** What a screen reader adds after a control's label: `<Pressable {...accessibilityDescription({ hint })} />`. */
export const accessibilityDescription = ({ value, hint, labelId }: Description): object => ({
  ...(value && { accessibilityValue: { text: value } }),
  ...(hint && { accessibilityHint: hint }),
  ...(labelId && { accessibilityLabelledBy: labelId }),
});

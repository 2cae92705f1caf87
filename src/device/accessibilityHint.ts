/** What a screen reader adds after a control's label: `<Pressable {...accessibilityHint(text)} />`. */
export const accessibilityHint = (hint?: string): object =>
  hint ? { accessibilityHint: hint } : {};

/**
 * Tells a text field of one line from one that takes several.
 */
export const CustomFieldTextType = {
  SingleLine: 'singleLine',
  MultiLine: 'multiLine',
} as const;
export type CustomFieldTextType = (typeof CustomFieldTextType)[keyof typeof CustomFieldTextType];

/**
 * State of an item in a form, which `FormItemType` sorts by kind.
 */
export const FormItemStatus = {
  Active: 'active',
  Archived: 'archived',
} as const;
export type FormItemStatus = (typeof FormItemStatus)[keyof typeof FormItemStatus];

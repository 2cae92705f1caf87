/**
 * State of a whole form; its items have their own in `FormItemStatus`.
 */
export const FormStatus = {
  Active: 'active',
  Archived: 'archived',
} as const;
export type FormStatus = (typeof FormStatus)[keyof typeof FormStatus];

/**
 * Form content is active or archived, with the same strings as `FormItemStatus`.
 */
export const FormContentStatus = {
  Active: 'active',
  Archived: 'archived',
} as const;
export type FormContentStatus = (typeof FormContentStatus)[keyof typeof FormContentStatus];

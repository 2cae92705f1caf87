/**
 * Tells active custom fields from archived ones; the type admits just these strings.
 */
export const CustomFieldStatus = {
  Active: 'active',
  Archived: 'archived',
} as const;
export type CustomFieldStatus = (typeof CustomFieldStatus)[keyof typeof CustomFieldStatus];

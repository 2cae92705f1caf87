/**
 * Three grades of access to a custom field, rising from hidden to editable.
 */
export const CustomFieldVisibility = {
  Hidden: 'hidden',
  View: 'view',
  Edit: 'edit',
} as const;
export type CustomFieldVisibility =
  (typeof CustomFieldVisibility)[keyof typeof CustomFieldVisibility];

/**
 * An item of a form is either a custom field or a piece of content.
 */
export const FormItemType = {
  CustomField: 'customField',
  FormContent: 'formContent',
} as const;
export type FormItemType = (typeof FormItemType)[keyof typeof FormItemType];

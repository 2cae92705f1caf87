/**
 * Tells a form's default content from the content for after it is submitted.
 */
export const FormContentStage = {
  Default: 'default',
  PostSubmit: 'postSubmit',
} as const;
export type FormContentStage = (typeof FormContentStage)[keyof typeof FormContentStage];

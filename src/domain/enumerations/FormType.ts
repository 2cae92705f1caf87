/**
 * Tells forms for riders from forms for specialists.
 */
export const FormType = {
  Rider: 'rider',
  Specialist: 'specialist',
} as const;
export type FormType = (typeof FormType)[keyof typeof FormType];

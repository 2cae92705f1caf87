import type { Properties } from '../documentTypes';

/** The `required` list of a schema that requires nearly all of its many fields. */
export const allBut = <Fields extends Properties>(
  fields: Fields,
  ...optional: (keyof Fields & string)[]
): string[] => Object.keys(fields).filter((name) => !optional.includes(name));

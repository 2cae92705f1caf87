import type { lightColors } from './lightColors';

type Roles = typeof lightColors;

/** A role of `lightColors` that is a colour; two of its roles are numbers of a shadow. */
export type ColorRole = {
  [Role in keyof Roles]: Roles[Role] extends string ? Role : never;
}[keyof Roles];

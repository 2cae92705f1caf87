import type { ErrorName } from './ErrorName';

export const errorNameIs = (error: unknown, name: ErrorName): boolean =>
  error instanceof Object && 'name' in error && error.name === name;

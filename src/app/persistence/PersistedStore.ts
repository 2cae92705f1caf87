/**
 * How a stored field travels: `value` and `list` as they are, `map` as an object with one member
 * for each entry.
 */
export type StoredForm = 'value' | 'list' | 'map';

/** A store that keeps fields on the device, as one document under its name. */
export interface PersistedStore {
  readonly name: string;
  readonly storedFields: Readonly<Record<string, StoredForm>>;
  /** The document holds tokens: it lies in the encrypted store. */
  readonly holdsCredentials?: boolean;
}

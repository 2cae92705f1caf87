/**
 * Makes a field's value of what the device kept for it, without the parts that the app would fail
 * on; nothing when none is left.
 */
export type StoredField = (stored: unknown) => unknown;

/** A store that keeps fields on the device, as one document under its name. */
export interface PersistedStore {
  readonly name: string;
  readonly storedFields: Readonly<Record<string, StoredField>>;
  /** The document holds tokens: it lies in the encrypted store. */
  readonly holdsCredentials?: boolean;
}

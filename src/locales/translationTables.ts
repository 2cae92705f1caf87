/** One loader for each language code: a table is read only when the device speaks its language. */
export const translationTables: Readonly<Record<string, () => TranslationTable>> = {};

/** The keys of the English texts, as far as they are translated. */
export interface TranslationTable {
  readonly [key: string]: string | TranslationTable;
}

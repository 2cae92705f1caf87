import type { englishTexts } from './englishTexts';

/** One loader for each language code: a table is read only when the device speaks its language. */
export const translationTables: Readonly<Record<string, () => Translation>> = {
  ca: () => require('./caTranslations').caTranslations,
  de: () => require('./deTranslations').deTranslations,
  es: () => require('./esTranslations').esTranslations,
  fr: () => require('./frTranslations').frTranslations,
  is: () => require('./isTranslations').isTranslations,
  ja: () => require('./jaTranslations').jaTranslations,
  nb: () => require('./nbTranslations').nbTranslations,
  nn: () => require('./nnTranslations').nnTranslations,
  pt: () => require('./ptTranslations').ptTranslations,
  sv: () => require('./svTranslations').svTranslations,
};

/** The rows that differ from English; the rest shows in English. */
export type Translation = Rows<typeof englishTexts>;
type Rows<Texts> = {
  readonly [Key in keyof Texts]?: Texts[Key] extends string ? string : Rows<Texts[Key]>;
};

/** Any tree of texts, as the translator reads it. */
export interface TranslationTable {
  readonly [key: string]: string | TranslationTable | undefined;
}

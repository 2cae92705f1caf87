import type { Language } from '@/domain/enumerations/Language';
import type { englishTexts } from './englishTexts';

/** One loader for each language code: a table is read only when the device speaks its language. */
export const translationTables: Readonly<
  Record<Exclude<Language, typeof Language.English>, () => Translation>
> = {
  ca: () => (require('./caTranslations') as typeof import('./caTranslations')).caTranslations,
  de: () => (require('./deTranslations') as typeof import('./deTranslations')).deTranslations,
  es: () => (require('./esTranslations') as typeof import('./esTranslations')).esTranslations,
  fr: () => (require('./frTranslations') as typeof import('./frTranslations')).frTranslations,
  is: () => (require('./isTranslations') as typeof import('./isTranslations')).isTranslations,
  ja: () => (require('./jaTranslations') as typeof import('./jaTranslations')).jaTranslations,
  nb: () => (require('./nbTranslations') as typeof import('./nbTranslations')).nbTranslations,
  nn: () => (require('./nnTranslations') as typeof import('./nnTranslations')).nnTranslations,
  pt: () => (require('./ptTranslations') as typeof import('./ptTranslations')).ptTranslations,
  sv: () => (require('./svTranslations') as typeof import('./svTranslations')).svTranslations,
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

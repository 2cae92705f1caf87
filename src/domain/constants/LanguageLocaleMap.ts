import { Language } from '@/domain/enumerations/Language';

/** From the English name of a language, in lower case. */
export const LanguageLocaleMap: Record<string, Language> = {
  english: Language.English,
  norwegian: Language.Norwegian,
  'norwegian nynorsk': Language.NorwegianNynorsk,
  japanese: Language.Japanese,
  german: Language.German,
  spanish: Language.Spanish,
  catalan: Language.Catalan,
  icelandic: Language.Icelandic,
  swedish: Language.Swedish,
  french: Language.French,
  portuguese: Language.Portuguese,
};

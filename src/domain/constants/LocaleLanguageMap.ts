/*
 * Gives the English name of each language the program knows.
 */
import { Language } from '@/domain/enumerations/Language';

/**
 * LanguageLocaleMap inverts this table in lower case, so two names must not differ by case alone.
 */
export const LocaleLanguageMap: Record<Language, string> = {
  [Language.English]: 'English',
  [Language.Norwegian]: 'Norwegian',
  [Language.NorwegianNynorsk]: 'Norwegian Nynorsk',
  [Language.Japanese]: 'Japanese',
  [Language.German]: 'German',
  [Language.Spanish]: 'Spanish',
  [Language.Catalan]: 'Catalan',
  [Language.Icelandic]: 'Icelandic',
  [Language.Swedish]: 'Swedish',
  [Language.French]: 'French',
  [Language.Portuguese]: 'Portuguese',
};

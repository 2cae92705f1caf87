import type { Language } from '@/domain/enumerations/Language';
import { LocaleLanguageMap } from './LocaleLanguageMap';

/** From the English name of a language, in lower case. */
export const LanguageLocaleMap = Object.fromEntries(
  Object.entries(LocaleLanguageMap).map(([language, name]) => [name.toLowerCase(), language]),
) as Record<string, Language>;

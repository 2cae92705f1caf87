import { Language } from '@/domain/enumerations/Language';
import { Country } from './Country';

export const localizationToCountryCodeMap: Record<Language, Country> = {
  [Language.English]: Country.UnitedStates,
  [Language.Norwegian]: Country.Norway,
  [Language.NorwegianNynorsk]: Country.Norway,
  [Language.Japanese]: Country.Japan,
  [Language.German]: Country.Germany,
  [Language.Spanish]: Country.Spain,
  [Language.Catalan]: Country.Spain,
  [Language.Icelandic]: Country.Iceland,
  [Language.Swedish]: Country.Sweden,
  [Language.French]: Country.France,
  [Language.Portuguese]: Country.Brazil,
};

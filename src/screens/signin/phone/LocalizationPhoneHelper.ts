/*
 * Turns a language into a likely country, and that country into its calling code.
 */
import { Country } from './Country';
import { countryToCallingCodeMap } from './countryToCallingCodeMap';
import { localizationToCountryCodeMap } from './localizationToCountryCodeMap';

/** What a device's language says about its rider's phone number. */
export class LocalizationPhoneHelper {
  static guessCountry(language: string): Country {
    // The wider type admits languages that the map lacks; those come out undefined and fall back
    // to the United States, as does their calling code.
    const countries: Record<string, Country | undefined> = localizationToCountryCodeMap;
    return countries[language] ?? Country.UnitedStates;
  }

  static getCallingCode(language: string): string {
    return countryToCallingCodeMap[LocalizationPhoneHelper.guessCountry(language)];
  }
}

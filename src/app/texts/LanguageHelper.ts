import { getDeviceLocale } from '@/device/locale';
import { Language } from '@/domain/enumerations/Language';
import { dateTimeLocales } from '@/domain/time/dateTimeLocales';

export class LanguageHelper {
  static getCurrentLanguageCodeFull(): string {
    return getDeviceLocale() ?? 'en';
  }

  static getCurrentLanguageCode(): string {
    return LanguageHelper.getCurrentLanguageCodeFull().slice(0, 2) || 'en';
  }

  static getDateTimeLocale(): string {
    // Regional preferences, such as degrees Celsius, follow the language: "en-GB-u-mu-celsius".
    const locale = LanguageHelper.getCurrentLanguageCodeFull().toLowerCase().replace(/-u-.*/, '');
    return [locale, locale.slice(0, 2)].find((name) => dateTimeLocales.includes(name)) ?? 'en';
  }

  static getFormattedName(firstName: string, lastName: string): string {
    return isLanguage(Language.Japanese) ? `${lastName} ${firstName}` : `${firstName} ${lastName}`;
  }

  static getFormattedCount(noun: string, count: number): string {
    return isLanguage(Language.Japanese) ? `${noun} ${count}` : `${count} ${noun}`;
  }

  /** A noun inside a running list: German keeps its capitals. */
  static getLocalizedNoun(noun: string): string {
    return isLanguage(Language.German) ? noun : noun.toLowerCase();
  }
}

const isLanguage = (language: Language) => LanguageHelper.getCurrentLanguageCode() === language;

import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js';
import type { Country } from './Country';

export class PhoneParser {
  /** The number as `+16045550143`, or nothing. Without a calling code it counts as one of `country`, if given. */
  static parsePhoneNumber(text: string, country?: Country): string | undefined {
    const number = parsePhoneNumberFromString(
      text,
      country?.toUpperCase() as CountryCode | undefined,
    );
    return number?.isValid() ? number.number : undefined;
  }
}

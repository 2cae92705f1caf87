/*
 * Turns a country's layout string into the lines of a printed address or the rows of a form. Both
 * ways first get the country, from the shared list if it's there and otherwise by a request for
 * that one country, then split the layout at underscores and hand the pieces to TemplateHelper or
 * its field mapping. Calling getCountries first saves the single requests.
 */
import { AddressFieldName } from '@/domain/enumerations/AddressFieldName';
import type { Country } from '@/domain/records/Country';
import type { PostalAddress } from '@/domain/records/PostalAddress';
import { CountryLoader } from './CountryLoader';
import { FIELD_REGEXP, FIELDS_MAPPING, TemplateHelper } from './TemplateHelper';

/**
 * An underscore ends a line. For an address without company or phone this gives six lines, of
 * which the second and the last are empty.
 */
const DEFAULT_DISPLAY =
  '{lastName} {firstName}_{company}_{address1} {address2}_{city} {province} {zip}_{country}_{phone}';
/**
 * Just the tokens count here, so they need no spaces between them; those between two underscores
 * share a row.
 */
const DEFAULT_EDIT =
  '{firstName}{lastName}_{company}_{address1}_{address2}_{city}_{country}{province}{zip}_{phone}';

/** What all formatters share, by locale. */
const countriesByLocale = new Map<string, Country[]>();

/** Lays postal addresses out as their country writes them. */
export class AddressFormatter {
  private readonly loader: CountryLoader;

  constructor(
    host: string,
    readonly locale: string,
  ) {
    this.loader = new CountryLoader(host);
  }

  async getCountries(): Promise<Country[]> {
    const countries = await this.loader.loadCountries(this.locale);
    // Reached after a successful load alone: if the loader rejects, an earlier list stays in
    // place.
    countriesByLocale.set(this.locale, countries);
    return countries;
  }

  /**
   * Asks for the single country both when no list is loaded and when the list lacks the code. The
   * answer isn't added to the shared list.
   */
  async getCountry(countryCode: string): Promise<Country | null> {
    return (
      this.loadCountryFromCache(countryCode) ??
      (await this.loader.loadCountry(this.locale, countryCode))
    );
  }

  /**
   * Answers without a request, from a list that any formatter with the same locale string has
   * loaded. Codes are compared exactly, so 'ca' doesn't find 'CA'.
   */
  loadCountryFromCache(countryCode: string): Country | undefined {
    return countriesByLocale.get(this.locale)?.find(({ code }) => code === countryCode);
  }

  /** The lines of a printed address. Some may be empty. */
  async format(address: PostalAddress): Promise<string[]> {
    const country = await this.getCountry(address.country);
    // The default serves an unknown country as well as a known one whose layout is null.
    return (country?.formatting.show ?? DEFAULT_DISPLAY)
      .split('_')
      .map((line) => TemplateHelper.templateLine(country, line, address));
  }

  /** The rows of an address form. A field that the app doesn't know leaves an empty place. */
  async getOrderedFields(countryCode: string): Promise<(AddressFieldName | undefined)[][]> {
    const country = await this.getCountry(countryCode);
    // match gives null for a row without tokens, which becomes an empty row instead of an error.
    return (country?.formatting.edit ?? DEFAULT_EDIT)
      .split('_')
      .map((line) => (line.match(FIELD_REGEXP) ?? []).map((token) => FIELDS_MAPPING[token]));
  }

  /** Phone and company have no label here. */
  createLabelTable({ labels }: Country): Partial<Record<AddressFieldName, string>> {
    return {
      [AddressFieldName.FirstName]: labels.firstName,
      [AddressFieldName.LastName]: labels.lastName,
      [AddressFieldName.Country]: labels.country,
      [AddressFieldName.City]: labels.city,
      [AddressFieldName.PostalCode]: labels.postalCode,
      [AddressFieldName.Zone]: labels.zone,
      [AddressFieldName.Address1]: labels.address1,
      [AddressFieldName.Address2]: labels.address2,
    };
  }
}

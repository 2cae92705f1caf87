import { AddressFieldName } from '@/domain/enumerations/AddressFieldName';
import type { Country } from '@/domain/records/Country';
import type { PostalAddress } from '@/domain/records/PostalAddress';

/** Each token of a template's line. */
export const FIELD_REGEXP = /\{\w+\}/g;

export const FIELDS_MAPPING: Record<string, AddressFieldName | undefined> = Object.fromEntries(
  Object.values(AddressFieldName).map((field) => [`{${field}}`, field]),
);

export class TemplateHelper {
  /** A line of a printed address. It stays empty, its own text included, without any value for it. */
  static templateLine(country: Country | null, line: string, address: PostalAddress): string {
    let hasContent = false;
    const filled = line.replace(FIELD_REGEXP, (token) => {
      const field = FIELDS_MAPPING[token];
      const value = (field && address[field]) || '';
      if (value) hasContent = true;
      // Without the country's record its codes are the best there is.
      if (!country) return value;
      if (field === AddressFieldName.Country) return country.name;
      if (field === AddressFieldName.Zone)
        return country.zones.find(({ code }) => code === value)?.name ?? '';
      return value;
    });
    return hasContent ? filled.trim().replace('  ', ' ') : '';
  }
}

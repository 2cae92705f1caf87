import { createHttpClient } from '@/api-client/agent/httpClient';
import { parseAnswer } from '@/api-client/agent/serverAnswers';
import type { Country } from '@/domain/records/Country';
import { toMilliseconds } from '@/domain/time/units';
import { GraphqlOperationName } from './GraphqlOperationName';
import { graphqlQuery } from './graphqlQuery';

/** Loads how countries write their addresses. What it has loaded it keeps. */
export class CountryLoader {
  private readonly countries = new Map<string, Country[]>();
  private readonly country = new Map<string, Country | null>();

  constructor(readonly host: string) {}

  async loadCountries(locale: string): Promise<Country[]> {
    const known = this.countries.get(locale);
    if (known) return known;

    const { countries } = await this.query<{ countries: Country[] }>(
      GraphqlOperationName.Countries,
      { locale: this.cleanLocale(locale) },
    );
    this.countries.set(locale, countries);
    return countries;
  }

  async loadCountry(locale: string, countryCode: string): Promise<Country | null> {
    const key = `${locale}-${countryCode}`;
    const known = this.country.get(key);
    if (known) return known;

    const { country } = await this.query<{ country: Country | null }>(
      GraphqlOperationName.Country,
      { countryCode, locale: this.cleanLocale(locale) },
    );
    this.country.set(key, country);
    return country;
  }

  /** The form in which the country service names languages: EN, EN_US. */
  cleanLocale(locale: string): string {
    return locale.replace('-', '_').toUpperCase();
  }

  extractErrorMessage(reply: { errors?: { message: string }[] }): string {
    return (reply.errors ?? []).map(({ message }) => message).join('; ');
  }

  private async query<T>(operationName: GraphqlOperationName, variables: object): Promise<T> {
    // A rider waits in front of the address form.
    const client = createHttpClient({
      timeout: toMilliseconds(15),
      transformResponse: parseAnswer,
    });
    const { data: reply } = await client.post<Reply<T>>(`${this.host}/v1/countries/graphql`, {
      query: graphqlQuery,
      operationName,
      variables,
    });
    if (!reply.data) throw new Error(this.extractErrorMessage(reply));
    return reply.data;
  }
}

interface Reply<T> {
  data?: T | null;
  errors?: { message: string }[];
}

import { mapping, object, oneOf, optional, text } from '../frame/checks';
import { Failure } from '../frame/Failure';
import { openRoute, type Family } from '../frame/route';

/** How postal addresses are written in some countries. */
export const countriesFamily: Family = {
  routes: [
    openRoute(
      'POST countries/graphql',
      (call) => {
        try {
          const { operationName, variables } = call.body(question);
          if (operationName === 'countries') return { data: { countries } };
          const { countryCode } = object({ countryCode: text })(variables, 'variables');
          const country = countries.find(({ code }) => code === countryCode.toUpperCase());
          if (!country) throw new Failure('NotFoundError', `There is no country ${countryCode}.`);
          return { data: { country } };
        } catch (error) {
          // This service tells its failures in an answer of status 200.
          if (error instanceof Failure) return { errors: [{ message: error.message }] };
          throw error;
        }
      },
      { host: 'global', status: 200 },
    ),
  ],
};

const question = object({
  query: text,
  operationName: oneOf({ countries: 'countries', country: 'country' }),
  variables: optional(mapping),
});

type Place = {
  name: string;
  code: string;
  continent: string;
  prefix: number;
  /** Rows of the address form, and lines of a printed address. */
  edit: string;
  show: string;
  postalCode?: string;
  zone?: string;
  provinceKey?: string;
  zones?: [code: string, name: string][];
};

const streetLines = '{firstName}{lastName}_{company}_{address1}_{address2}';
const zipThenCity = {
  edit: `{country}_${streetLines}_{zip}{city}_{phone}`,
  show: '{firstName} {lastName}_{company}_{address1}_{address2}_{zip} {city}_{country}_{phone}',
};

const countries = (
  [
    {
      name: 'Canada',
      code: 'CA',
      continent: 'North America',
      prefix: 1,
      edit: `{country}_${streetLines}_{city}{province}{zip}_{phone}`,
      show: '{firstName} {lastName}_{company}_{address1}_{address2}_{city} {province} {zip}_{country}_{phone}',
      zone: 'Province',
      provinceKey: 'PROVINCE',
      zones: [
        ['AB', 'Alberta'],
        ['BC', 'British Columbia'],
        ['MB', 'Manitoba'],
        ['NB', 'New Brunswick'],
        ['NL', 'Newfoundland and Labrador'],
        ['NS', 'Nova Scotia'],
        ['NT', 'Northwest Territories'],
        ['NU', 'Nunavut'],
        ['ON', 'Ontario'],
        ['PE', 'Prince Edward Island'],
        ['QC', 'Quebec'],
        ['SK', 'Saskatchewan'],
        ['YT', 'Yukon'],
      ],
    },
    { name: 'France', code: 'FR', continent: 'Europe', prefix: 33, ...zipThenCity },
    { name: 'Germany', code: 'DE', continent: 'Europe', prefix: 49, ...zipThenCity },
    { name: 'Iceland', code: 'IS', continent: 'Europe', prefix: 354, ...zipThenCity },
    {
      name: 'Japan',
      code: 'JP',
      continent: 'Asia',
      prefix: 81,
      edit: '{country}_{lastName}{firstName}_{company}_{zip}_{province}_{city}_{address1}_{address2}_{phone}',
      show: '{country}_〒{zip}_{province} {city}_{address1}_{address2}_{company}_{lastName} {firstName}様_{phone}',
      zone: 'Prefecture',
      provinceKey: 'PREFECTURE',
      zones: [
        ['JP-40', 'Fukuoka'],
        ['JP-41', 'Saga'],
        ['JP-42', 'Nagasaki'],
        ['JP-43', 'Kumamoto'],
        ['JP-44', 'Ōita'],
        ['JP-13', 'Tokyo'],
        ['JP-27', 'Osaka'],
      ],
    },
    { name: 'Norway', code: 'NO', continent: 'Europe', prefix: 47, ...zipThenCity },
    { name: 'Spain', code: 'ES', continent: 'Europe', prefix: 34, ...zipThenCity },
    { name: 'Sweden', code: 'SE', continent: 'Europe', prefix: 46, ...zipThenCity },
    {
      name: 'United States',
      code: 'US',
      continent: 'North America',
      prefix: 1,
      edit: `{country}_${streetLines}_{city}{province}{zip}_{phone}`,
      show: '{firstName} {lastName}_{company}_{address1}_{address2}_{city} {province} {zip}_{country}_{phone}',
      postalCode: 'ZIP code',
      zone: 'State',
      provinceKey: 'STATE',
      zones: [
        ['CA', 'California'],
        ['MI', 'Michigan'],
        ['NY', 'New York'],
        ['OR', 'Oregon'],
        ['TX', 'Texas'],
        ['WA', 'Washington'],
      ],
    },
  ] satisfies Place[]
).map(({ prefix, edit, show, postalCode, zone, provinceKey, zones, ...country }: Place) => ({
  ...country,
  phoneNumberPrefix: String(prefix),
  autocompletionField: 'address1',
  provinceKey: provinceKey ?? 'REGION',
  labels: {
    address1: 'Address',
    address2: 'Apartment, suite, etc. (optional)',
    city: 'City',
    company: 'Company',
    country: 'Country/region',
    firstName: 'First name',
    lastName: 'Last name',
    phone: 'Phone',
    postalCode: postalCode ?? 'Postal code',
    zone: zone ?? 'Region',
  },
  formatting: { edit, show },
  zones: (zones ?? []).map(([code, name]) => ({ code, name })),
}));

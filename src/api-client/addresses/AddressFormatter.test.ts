/*
 * Tests how addresses are laid out, in three stages. Single template lines are filled from fixed
 * records without a server, then a formatter runs against the sandbox, and last a recording server
 * shows which requests go out and how failures surface. The list of countries that a formatter
 * loads is shared by locale within the module, so the tests choose their locales with care.
 */
import type { Country } from '@/domain/records/Country';
import type { PostalAddress } from '@/domain/records/PostalAddress';
import { type Sandbox, startSandbox } from '../../../sandbox/server';
import { type RecordingServer, startRecordingServer } from '../../../test/recordingServer';
import { AddressFormatter } from './AddressFormatter';
import { CountryLoader } from './CountryLoader';
import { TemplateHelper } from './TemplateHelper';

/**
 * Has an empty address2 and no company or phone, so templates that name these meet both an empty
 * and an absent field.
 */
const address: PostalAddress = {
  ...{ version: 1, firstName: 'Ada', lastName: 'Berg', address1: '12 Alder Street', address2: '' },
  ...{ city: 'Vancouver', province: 'BC', zip: 'V5K 0A1', country: 'CA' },
};
/**
 * With both layouts null, a formatter falls back to its default ones. BC is the sole zone, so any
 * other province code has no name to be found.
 */
const canada: Country = {
  ...{ name: 'Canada', code: 'CA', continent: 'North America', phoneNumberPrefix: '1' },
  ...{ autocompletionField: 'address1', provinceKey: 'PROVINCE' },
  labels: {
    ...{ address1: 'Address', address2: 'Apartment', city: 'City', company: 'Company' },
    ...{ country: 'Country', firstName: 'First name', lastName: 'Last name', phone: 'Phone' },
    ...{ postalCode: 'Postal code', zone: 'Province' },
  },
  formatting: { edit: null, show: null },
  zones: [{ name: 'British Columbia', code: 'BC' }],
};

describe('a line of an address', () => {
  // Fields that come out empty take their spacing with them: without a province the line has one
  // space between city and zip, not two. A line in which no field has a value is empty altogether,
  // even if it holds text such as the comma before the company. In the last case, $& and $' are
  // special in the replacement string of String.replace, and {city} looks like another field.
  test.each<[string, Partial<PostalAddress>, string]>([
    ['{address1} {address2}', {}, '12 Alder Street'],
    ['{city} {province} {zip}', {}, 'Vancouver British Columbia V5K 0A1'],
    ['{city} {province} {zip}', { province: undefined }, 'Vancouver V5K 0A1'],
    ['{city} {province} {zip}', { province: 'XX' }, 'Vancouver V5K 0A1'],
    ['{country}', {}, 'Canada'],
    ['Only text', {}, ''],
    [', {company}', {}, ''],
    [', {company}', { company: 'Acme' }, ', Acme'],
    // What riders type is text, neither a pattern nor a template.
    ['{address1}, {city}', { address1: "$& $' {city}" }, "$& $' {city}, Vancouver"],
  ])('%s with %j', (line, changes, filled) => {
    // The changes are spread last, so an explicit undefined replaces the province of the fixture.
    expect(TemplateHelper.templateLine(canada, line, { ...address, ...changes })).toBe(filled);
  });

  test('without the country’s record shows its codes', () => {
    expect(TemplateHelper.templateLine(null, '{province} {country}', address)).toBe('BC CA');
  });
});

describe('countries of the stand-in', () => {
  let sandbox: Sandbox;
  beforeAll(async () => {
    sandbox = await startSandbox();
  });
  afterAll(() => sandbox.close());

  // getCountries fills the shared list for 'en', and the calls after it find Canada there.
  test('lay out an address and its form', async () => {
    const formatter = new AddressFormatter(sandbox.global, 'en');
    const countries = await formatter.getCountries();
    expect(countries.map(({ code }) => code)).toContain('CA');

    // Empty lines, such as the one for the missing company, are still in the result of format and
    // are filtered out here. The name starts with 'Ada', whereas the default layout puts the last
    // name first, so this order comes from the country's own layout.
    expect((await formatter.format(address)).filter(Boolean)).toEqual([
      'Ada Berg',
      '12 Alder Street',
      'Vancouver British Columbia V5K 0A1',
      'Canada',
    ]);
    // Rows are flattened and arrayContaining ignores order and extra fields, so the form may be
    // arranged freely.
    const fields = (await formatter.getOrderedFields('CA')).flat();
    expect(fields).toEqual(expect.arrayContaining(['address1', 'city', 'province', 'zip']));
  });
});

describe('loading', () => {
  let server: RecordingServer;
  let reply: object;
  // The reply is read when a request arrives, so a test sets it before the call that needs it.
  beforeAll(async () => {
    server = await startRecordingServer(() => ({ body: JSON.stringify(reply) }));
  });
  // Empties the record of requests, so the counts below belong to one test.
  beforeEach(() => (server.sent.length = 0));
  afterAll(() => server.close());

  const variables = () => server.sent.map(({ body }) => JSON.parse(body).variables);

  // Three calls lead to two requests: the second 'fr-CA' is answered from memory, while 'fr-ca' is
  // remembered separately although it's sent as the same FR_CA.
  test('asks once for each way to write a locale', async () => {
    reply = { data: { countries: [canada] } };
    const loader = new CountryLoader(server.host);
    for (const locale of ['fr-CA', 'fr-CA', 'fr-ca']) await loader.loadCountries(locale);
    expect(variables()).toEqual([{ locale: 'FR_CA' }, { locale: 'FR_CA' }]);
  });

  test('asks for a single country until the list is there', async () => {
    // Needs a locale that no earlier test has loaded a list for. With 'en' the list from the
    // sandbox would answer, and no request would be recorded.
    const formatter = new AddressFormatter(server.host, 'sv');
    reply = { data: { country: null } };
    expect(await formatter.getCountry('CA')).toBeNull();
    // The country is null, so these rows are the default form, split at its underscores.
    expect(await formatter.getOrderedFields('CA')).toEqual([
      ['firstName', 'lastName'],
      ['company'],
      ['address1'],
      ['address2'],
      ['city'],
      ['country', 'province', 'zip'],
      ['phone'],
    ]);
    // A null answer isn't kept: getCountry and getOrderedFields each sent a request.
    expect(variables()).toEqual(Array(2).fill({ countryCode: 'CA', locale: 'SV' }));

    reply = { data: { countries: [canada] } };
    await formatter.getCountries();
    expect(await formatter.getCountry('CA')).toEqual(canada);
    // Two requests for the single country and one for the list; the last getCountry needed none.
    expect(server.sent).toHaveLength(3);
  });

  // Errors reject whether data is missing or null, and several messages are joined with a
  // semicolon.
  test.each([
    [{ errors: [{ message: 'No such locale' }, { message: 'Sorry' }] }, 'No such locale; Sorry'],
    [{ data: null, errors: [{ message: 'Busy' }] }, 'Busy'],
  ])('fails with the messages of %j', async (given, message) => {
    reply = given;
    await expect(new CountryLoader(server.host).loadCountries('en')).rejects.toThrow(message);
  });
});

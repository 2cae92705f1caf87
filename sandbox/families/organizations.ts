import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { GlobalApp, LinkedOrganization } from '@/domain/records/GlobalApp';
import type { Organization } from '@/domain/records/Organization';
import { cities, type City } from '../cities';
import { object, optional, text, whole, withDefault } from '../frame/checks';
import { fail } from '../frame/Failure';
import { defineRecords } from '../frame/Records';
import { openRoute, route, type Family } from '../frame/route';
import { defineScenario } from '../frame/scenario';
import type { World } from '../frame/World';
import { allFlags, usualFlags } from '../flags';

const linkedCount = defineScenario('organizations', { count: withDefault(whole, 3) });
const unsupportedVersion = defineScenario('unsupportedVersion', {
  minVersion: withDefault(text, '99.0.0'),
});
const otherTimezone = defineScenario('timezone', {
  organizationId: optional(text),
  timezone: withDefault(text, 'Asia/Tokyo'),
});

/** The zone in which an organisation and its services live now. */
export function timezoneOf(world: World, organizationId: string): string {
  const other = otherTimezone(world);
  const isMoved = other && (other.organizationId ?? organizationId) === organizationId;
  return isMoved ? other.timezone : cityOf(organizationId).timezone;
}

export const organizations = defineRecords<Organization>({
  name: 'organizations',
  word: 'organisation',
  belongsTo: 'organization',
  present: (record, world) => ({ timezone: timezoneOf(world, record.id) }),
});

export const cityOf = (organizationId: string): City =>
  cities.find((city) => city.organizationId === organizationId) ??
  fail('NotFoundError', 'This organisation can’t be found.');

export const organizationsFamily: Family = {
  records: [organizations],
  scenarios: [linkedCount, unsupportedVersion, otherTimezone],
  routes: [
    openRoute('GET /', () => undefined, { host: 'both' }),
    openRoute(
      'GET global/mobileApps/{mobileAppId}',
      ({ world, params }): GlobalApp => {
        const name = readAppNames().get(params.mobileAppId);
        if (!name) return fail('NotFoundError', 'This app can’t be found.');
        return {
          id: params.mobileAppId,
          name,
          linkedOrganizations: cities.slice(0, linkedCount(world)?.count).map(linkTo(world)),
          terms: terms('app'),
        };
      },
      { host: 'global' },
    ),
    openRoute(
      'GET supportedClients/rider',
      ({ world }) => ({ minVersion: unsupportedVersion(world)?.minVersion ?? '3.0.0' }),
      { host: 'both' },
    ),
    openRoute(
      'GET public/terms',
      ({ query }) => {
        const organizationId = query.text('organizationId');
        return terms(organizationId ? cityOf(organizationId).name : 'app');
      },
      { host: 'both' },
    ),
    route('GET organizations/{id}', (call) => call.record(organizations, call.params.id)),
  ],
  seed(world) {
    const { flags } = world.options;
    for (const city of cities) {
      const { organizationId } = city;
      organizations(world)
        .of({ organizationId })
        .add({
          id: organizationId,
          name: city.name,
          featureFlags: flags === 'all' ? allFlags : (flags ?? usualFlags),
          timezone: city.timezone,
          currency: city.currency,
          isTestOnly: false,
          faqUrl: 'https://help.example/riders',
          logoUrl: `${world.origins.regional}/media/logo.svg`,
          defaultLanguage: city.language,
          additionalLanguages: city.additionalLanguages,
          defaultLocale: city.language,
          isExternalNumericRiderIdEnabled: city.currency === 'cad',
        });
    }
  },
};

const linkTo =
  (world: World) =>
  (city: City): LinkedOrganization => ({
    id: city.organizationId,
    name: city.name,
    apiHost: world.origins.regional.replace('localhost', city.hostName),
    enableCallForVerificationCode: city.currency !== 'jpy',
    ...terms(city.name),
  });

const terms = (of: string) => ({
  termsOfUseUrl: `https://legal.example/${encodeURIComponent(of)}/terms`,
  privacyPolicyUrl: `https://legal.example/${encodeURIComponent(of)}/privacy`,
});

const readBrand = object({
  configuration: object({ MOBILE_APP_ID: text, APP_NAME: text }),
});

/** The apps of all agencies, by their identifiers. */
function readAppNames(): Map<string, string> {
  const folder = join(__dirname, '../../brands');
  const paths = readdirSync(folder).map((brand) => join(folder, brand, 'brand.json'));
  // A Mac leaves files of its own in folders that someone has looked at.
  return new Map(
    paths.filter(existsSync).map((path) => {
      const { configuration } = readBrand(JSON.parse(readFileSync(path, 'utf8')), path);
      return [configuration.MOBILE_APP_ID, configuration.APP_NAME];
    }),
  );
}

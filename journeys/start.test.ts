import type { BrowserContext, Page } from 'playwright-core';
import { takePicture } from './Phone';
import { takePhone } from './takePhone';

const phone = takePhone();

const open = async (install: Promise<BrowserContext>): Promise<Page> => {
  const context = await install;
  return phone.open(context);
};

const seeHome = (page: Page) => page.getByTestId('homeRoot').waitFor();
const seeOrganizations = (page: Page) => page.getByText('Harbour Transit').waitFor();

test('a first start asks for the organisation, or opens the login of the only one', async () => {
  const page = await open(phone.install());
  await seeOrganizations(page);
  await page.getByText('Fjordbuss').waitFor();
  await takePicture(page, 'start-organizations');

  await phone.control('PUT', 'scenarios/organizations', { count: 1 });
  await page.reload();
  await page.getByTestId('loginScreen').waitFor();
  await takePicture(page, 'start-login');
});

test('a stored sign-in opens home, again and again', async () => {
  const page = await open(phone.installSignedIn());
  await seeHome(page);
  await takePicture(page, 'start-home');
  await page.reload();
  await seeHome(page);
});

test('without the global host there is no connection, and a retry that works', async () => {
  await phone.control('PUT', 'scenarios/offline', { host: 'global' });
  const page = await open(phone.installSignedIn());
  const retry = page.getByTestId('retryButton');
  await retry.waitFor();
  await page.getByText('No connection. Check that').waitFor();
  await takePicture(page, 'start-no-connection');

  await phone.control('DELETE', 'scenarios/offline');
  await retry.click();
  await seeHome(page);
});

test('a refused token leads to the login, and the kept logins stay', async () => {
  await phone.control('PUT', 'scenarios/expiredToken');
  const page = await open(phone.installSignedIn({}, { expires: 1 }));
  await seeOrganizations(page);
  await page.getByText('Logged in').waitFor();
});

test('a rider who is offered no organisation can ask again', async () => {
  await phone.control('PUT', 'scenarios/organizations', { count: 0 });
  const page = await open(phone.install({ width: 360, height: 640 }));
  const retry = page.getByTestId('retryButton');
  await retry.waitFor();
  await takePicture(page, 'start-no-organizations');

  await phone.control('DELETE', 'scenarios/organizations');
  await retry.click();
  await seeOrganizations(page);
});

test('answers without a record lock nobody out', async () => {
  const answerWithNothing = (skip: number) =>
    phone.control('POST', 'faults', { path: '*', skip, effect: { body: 'record' } });
  await answerWithNothing(0);
  const page = await open(phone.installSignedIn());
  await page.getByTestId('retryButton').waitFor();

  await phone.control('DELETE', 'faults');
  // The first two are the app's record and the organisation.
  await answerWithNothing(2);
  await page.getByTestId('retryButton').click();
  await seeHome(page);

  await phone.control('DELETE', 'faults');
  await page.reload();
  await page.getByText('Where to?').waitFor();
});

test.each([
  { damage: 'half written', write: () => '{"half a docu' },
  { damage: 'of other parts', write: (parts: object) => JSON.stringify(parts) },
])('with every stored document $damage, the app starts', async ({ write }) => {
  const signIn = await phone.signInDocument();
  const documents = {
    OnboardingStore: { showFirstOnboarding: 'no' },
    HostStore: { host: 'nowhere', possibleHosts: 1 },
    FavoriteLocationStore: { favorites: { data: [] } },
    PaymentMethodStore: { paymentMethods: [null] },
    PaymentMethodTypeStore: { paymentMethodTypes: 'all' },
    ServiceStore: { servicesMap: 1, zonesMap: { a: {} }, stopsInAvailableZones: [{ id: 'a' }] },
    LocationStore: { currentLocation: {}, locationPermissionResult: 1 },
    AnnouncementStore: { acknowledgedAnnouncements: {} },
  };
  const damaged = Object.entries(documents).map(([name, parts]) => [name, write(parts)]);
  const page = await open(phone.install({}, { ...signIn, ...Object.fromEntries(damaged) }));
  await page.getByText('Where to?').waitFor();
});

test('a sign-in is made whole again, or asked for anew', async () => {
  const name = 'credentials/AuthenticatorStore';
  const { [name]: signIn = '' } = await phone.signInDocument();
  const parts = { ...JSON.parse(signIn), organization: {}, regionalHost: 1 };
  const page = await open(phone.install({}, { [name]: JSON.stringify(parts) }));
  await page.getByText('Where to?').waitFor();

  await phone.closeApps();
  await seeOrganizations(await open(phone.install({}, { [name]: '[1, {' })));
});

test('a document of credentials is sealed with a key and opens with it alone', async () => {
  const context = await phone.install();
  const page = await phone.open(context, { path: '/?gallery=sealing' });
  await page.getByText('Sealed and opened.').waitFor();
});

import type { BrowserContext, Page } from 'playwright-core';
import { Phone, takePicture } from './Phone';

let phone: Phone;
let context: BrowserContext;

beforeAll(async () => {
  phone = await Phone.start();
});
afterAll(() => phone.close());
// Without announcements or past rides nothing covers the home screen.
beforeEach(() => phone.control('POST', 'reset', { seed: 'empty' }));
afterEach(() => context.close());

const open = async (install: Promise<BrowserContext>): Promise<Page> => {
  context = await install;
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

test('an expired token leads to the login, without an alert', async () => {
  await phone.control('PUT', 'scenarios/expiredToken');
  const page = await open(phone.installSignedIn({}, { expires: 1 }));
  await seeOrganizations(page);
  await expect(page.getByTestId('alert').count()).resolves.toBe(0);
});

test('whichever stored document is damaged, the app starts', async () => {
  const signIn = await phone.signInDocument();
  const names = [
    'OnboardingStore',
    'HostStore',
    'FavoriteLocationStore',
    'PromoStore',
    'PaymentMethodStore',
    'PaymentMethodTypeStore',
    'ServiceStore',
    'LocationStore',
    'FarePassStore',
    'AnnouncementStore',
  ];
  for (const name of names) {
    const page = await open(phone.install({}, { ...signIn, [name]: '{"half a docu' }));
    await seeHome(page);
    await context.close();
  }

  const page = await open(phone.install({}, { 'credentials/AuthenticatorStore': '[1, {' }));
  await seeOrganizations(page);
});

test('a document of credentials is sealed with a key and opens with it alone', async () => {
  context = await phone.install();
  const page = await phone.open(context, { path: '/?gallery=sealing' });
  await page.getByText('Sealed and opened.').waitFor();
});

import type { Page } from 'playwright-core';
import type { FavoriteLocation } from '@/domain/records/FavoriteLocation';
import type { GroupMembership } from '@/domain/records/GroupMembership';
import type { Rider } from '@/domain/records/Rider';
import { Phone, takePicture } from './Phone';

const USUAL = { width: 412, height: 915, fontScale: 1 };
const SMALL_WITH_LARGE_TEXTS = { width: 360, height: 640, fontScale: 2 };

let phone: Phone;
beforeAll(async () => {
  phone = await Phone.start({ options: ['--flags', 'all'] });
});
afterAll(() => phone.close());
beforeEach(() => phone.control('POST', 'reset', { seed: 'empty' }));

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();
const answerAlert = (page: Page, button: string) =>
  page.getByTestId('alert').getByText(button, { exact: true }).click();
const goBack = (page: Page) => page.keyboard.press('Escape');
const getRecords = <T>(kind: string) => phone.control<T[]>('GET', `records/${kind}`);

async function openHome(look = USUAL): Promise<Page> {
  const context = await phone.install(look, {
    ...(await phone.signInDocument()),
    OnboardingStore: JSON.stringify({ showFirstOnboarding: false }),
  });
  const page = await phone.open(context, look);
  await page.getByTestId('brandInfoBar').waitFor();
  return page;
}

async function openAccount(look = USUAL): Promise<Page> {
  const page = await openHome(look);
  await press(page, 'Account Settings');
  await page.getByTestId('accountScreen').waitFor();
  return page;
}

test('home and work are set once, and lead there with one press', async () => {
  const page = await openHome();
  await page.getByText('Set home').click();
  await page.getByTestId('setLocationInput').fill('cent');
  await page.getByTestId('Central Station').click();
  await page.getByTestId('favoriteLocationName').waitFor();
  await takePicture(page, 'account-favorite');

  await phone.control('POST', 'faults', {
    method: 'POST',
    path: 'favoriteLocations',
    times: 1,
    effect: { status: 400, message: 'This place is taken.' },
  });
  await press(page, 'Confirm');
  await page.getByTestId('alert').getByText('This place is taken.').waitFor();
  await answerAlert(page, 'OK');
  await press(page, 'Confirm');
  await page.getByText('Favorite Location Added').waitFor();

  // Back at home, past the screen that set the place.
  await page.getByTestId('favoritesView').waitFor({ state: 'detached' });
  await expect(page.getByTestId('setLocationInput').count()).resolves.toBe(0);

  await press(page, 'Account Settings');
  await press(page, 'Favorite Locations');
  await page.getByTestId('Set work').click();
  await page.getByTestId('setLocationInput').fill('west c');
  await page.getByTestId('West Campus').click();
  await press(page, 'Confirm');
  await page.getByTestId('Work').waitFor();
  await takePicture(page, 'account-favorites');
  const saved = await getRecords<FavoriteLocation>('favoriteLocations');
  expect(saved.map(({ type, name }) => [type, name])).toEqual([
    ['home', 'Home'],
    ['work', 'Work'],
  ]);

  await goBack(page);
  await goBack(page);
  await page.getByText('Work', { exact: true }).click();
  await page.getByTestId('confirmOrigin').waitFor();
  await page.context().close();
});

test('a rider joins a group by its code, answers its question and leaves it', async () => {
  const page = await openAccount(SMALL_WITH_LARGE_TEXTS);
  await press(page, 'Group Memberships');
  await press(page, 'Join a group');
  await page.getByTestId('groupName').fill('campus');
  await press(page, 'Enter Code');
  await page.getByTestId('alert').getByText("Couldn't Join Group").waitFor();
  await answerAlert(page, 'OK');

  // The platform lets the rider in, and nobody hears of it.
  const path = 'users/me/rider/group';
  await phone.control('POST', 'faults', { path, times: 1, effect: { lose: true } });
  await page.getByTestId('groupName').fill('CAMPUS');
  await takePicture(page, 'account-join');
  await press(page, 'Enter Code');
  await page.getByText('Group Joined').waitFor();

  await press(page, 'West Campus');
  await page.getByTestId('cardNumber').fill('4711');
  await takePicture(page, 'account-group');
  await press(page, 'Confirm');
  await page.getByTestId('cardNumber').waitFor({ state: 'detached' });
  const [membership] = await getRecords<GroupMembership>('groupMemberships');
  expect(membership?.metadata).toEqual({ cardNumber: '4711' });

  await press(page, 'West Campus');
  await press(page, 'Leave Group');
  await answerAlert(page, 'Leave Group');
  await page.getByText('Group Left').waitFor();
  await page.getByText('Leave Group').waitFor({ state: 'detached' });
  await page.getByText('Join a group').last().waitFor();
  await expect(page.getByText('West Campus').count()).resolves.toBe(0);
  await page.context().close();
});

test('an account is gone only once the platform has deleted it', async () => {
  const page = await openAccount();
  await takePicture(page, 'account-menu');
  await phone.control('POST', 'faults', {
    method: 'DELETE',
    path: 'users/me/rider',
    times: 1,
    effect: { status: 409, message: 'You have a ride on its way.' },
  });
  const deleteAccount = async () => {
    await page.getByTestId('Delete Account').click();
    await answerAlert(page, 'Delete');
  };
  const riders = await getRecords<Rider>('riders');
  await deleteAccount();
  await page.getByTestId('alert').getByText('You have a ride on its way.').waitFor();
  await answerAlert(page, 'OK');

  await deleteAccount();
  await page.getByText('Fjordbuss').waitFor();
  await expect(page.getByText('Logged in').count()).resolves.toBe(0);
  await expect(getRecords('riders')).resolves.toHaveLength(riders.length - 1);
  await page.context().close();
});

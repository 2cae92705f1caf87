import type { Page } from 'playwright-core';
import type { FavoriteLocation } from '@/domain/records/FavoriteLocation';
import type { GroupMembership } from '@/domain/records/GroupMembership';
import type { Organization } from '@/domain/records/Organization';
import type { Request } from '@/domain/records/Request';
import type { Rider } from '@/domain/records/Rider';
import { fixedId } from '../sandbox/frame/ids';
import { SMALL_WITH_LARGE_TEXTS, USUAL } from './hands';
import { takePicture } from './Phone';
import { takePhone } from './takePhone';

const phone = takePhone();

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();
async function answerAlert(page: Page, button: string): Promise<void> {
  const answer = page.getByTestId('alert').getByText(button, { exact: true });
  await answer.waitFor();
  // Riders read it first. An answer that comes at once counts as a second tap on what has led to it.
  await page.waitForTimeout(700);
  await answer.click();
}
const goBack = (page: Page) => page.keyboard.press('Escape');
const getRecords = <T>(kind: string) => phone.control<T[]>('GET', `records/${kind}`);

async function openAccount(look = USUAL): Promise<Page> {
  const page = await phone.openHome(look);
  await press(page, 'Account Settings');
  await page.getByTestId('accountScreen').waitFor();
  return page;
}

test('home and work are set once, and lead there with one press', async () => {
  const page = await phone.openHome();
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
  await page.getByTestId('setLocationInput').waitFor({ state: 'detached' });

  await press(page, 'Account Settings');
  await press(page, 'Favorite Locations');
  await page.getByTestId('Set work').click();
  await page.getByTestId('setLocationInput').fill('aqua');
  await page.getByTestId('Aquatic Centre').click();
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
  await press(page, 'Confirm Location');
  await press(page, /^Select /);
  await press(page, 'Request Ride');
  await page.getByText(/^Finding a ride/).waitFor();
  const [ride] = await getRecords<Request>('requests');
  expect(ride?.requestedDropoffAddress).toBe(saved[1]?.address);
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
  await page.getByText('West Campus').waitFor({ state: 'detached' });
});

test('an agreement with a company ends, and a list that can’t be had isn’t an empty one', async () => {
  const [organization] = await getRecords<Organization>('organizations');
  const fleet = { id: fixedId(`fleet of ${organization!.id}`), name: 'Greenline Taxi' };
  const agreement = { agreed: true, lastAskedTs: 0, fleetStub: { ...fleet, termsUrl: null } };
  await phone.control('POST', 'records/userFleetAgreements', agreement);
  const failNext = (method: string, effect: object) =>
    phone.control('POST', 'faults', { method, path: 'userFleetAgreements', times: 1, effect });

  const page = await openAccount();
  await failNext('GET', { refuse: true });
  await press(page, 'Fleet Agreements');
  await press(page, 'Retry');
  await press(page, 'Greenline Taxi');
  await failNext('POST', { lose: true });
  await press(page, 'End Agreement');
  await answerAlert(page, 'End Agreement');
  await page.getByText('Agreement Ended').waitFor();
  await page.getByText('You haven’t agreed to ride with any fleets.').waitFor();
});

test('the next trip starts with the riders and needs that were set for all', async () => {
  const page = await openAccount(SMALL_WITH_LARGE_TEXTS);
  await press(page, 'Default Trip Preferences');
  const add = (type: string) => page.getByTestId(type).getByTestId('increaseButton').click();
  await press(page, 'Riders');
  await add('adult');
  await add('adult');
  await press(page, 'Confirm Riders');
  await page.getByText('Default Riders Saved').waitFor();
  await press(page, /^Accessibility Features/);
  await add('wheelchair');
  await press(page, 'Confirm Accessibility');
  await page.getByText('2 Adults').waitFor();
  await page.getByText('1 Wheelchair').waitFor();
  await page.getByText('Confirm Accessibility').waitFor({ state: 'detached' });
  await takePicture(page, 'account-defaults');
  await goBack(page);
  await goBack(page);

  await page.getByTestId('searchBar').click();
  await page.getByTestId('searchDestination').fill('cent');
  await page.getByTestId('Central Station').click();
  await press(page, 'Confirm Location');
  await page.getByTestId('ridersIconAction').getByText('2 Riders').waitFor();
  await page.getByTestId('accessibilityIconAction').getByText('1 Requirement').waitFor();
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
  await page.getByText('Logged in').waitFor({ state: 'detached' });
  await expect(getRecords('riders')).resolves.toHaveLength(riders.length - 1);
});

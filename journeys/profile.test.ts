/*
 * Takes new riders through sign-up and the profile form, checks what the form says about missing
 * answers, and pages through the guide. Scenarios are set before the app opens or the rider logs
 * in, as they decide which questions are asked. What was entered is then compared with the rider's
 * record, because the screen alone doesn't tell how an answer was saved. signUp is the way in for
 * new riders and stops at the empty profile. The other tests start signed in.
 */
import path from 'node:path';
import type { Page } from 'playwright-core';
import type { Rider } from '@/domain/records/Rider';
import { press, waitForStored } from './hands';
import { takePicture } from './Phone';
import { takePhone } from './takePhone';

/**
 * Serves as the profile photo and as the certificate, whose record therefore names icon.png.
 */
const photo = path.join(__dirname, '..', 'brands', 'pelimo', 'icon.png');

const phone = takePhone();

const confirm = (page: Page) => page.getByTestId('customFieldBtn').click();
/** Something may already lie over it, such as an announcement. */
const seeHome = (page: Page) => page.getByTestId('homeRoot').waitFor({ state: 'attached' });

/** As a new rider, up to the profile. */
async function signUp(page: Page): Promise<void> {
  const number = '+16045550188';
  await phone.control('PUT', 'scenarios/newRider');
  await page.getByText('Harbour Transit').click();
  await page.getByTestId('loginButton').click();
  await phone.enterNumber(page, number);
  // The code is read after the number has been entered, as it is sent only then.
  await phone.enterCode(page, await phone.readCode(number));
  await page.getByTestId('firstName').waitFor();
}

/**
 * Takes the last record, which is the rider who has just signed up.
 */
const getNewestRider = async () => (await phone.control<Rider[]>('GET', 'records/riders')).at(-1)!;

test('a new rider fills in the profile, with a photo, and lands at home', async () => {
  const context = await phone.install();
  const page = await phone.open(context);
  await signUp(page);

  // The back button leads nowhere.
  await page.keyboard.press('Escape');
  // Confirming works only if the press before it has left the profile open.
  await confirm(page);
  const summary = page.getByTestId('errorSummary');
  await summary.getByText('There are 2 errors in this form:').waitFor();
  // The summary also has to take the focus, so that a screen reader reads it out. The selector
  // matches only while it has it.
  await page.locator('[data-testid=errorSummary]:focus').waitFor();
  await takePicture(page, 'profile-errors');

  await press(page, 'Change Profile Photo');
  // The sheet takes no press while it slides in.
  await takePicture(page, 'profile-photo');
  // The wait starts before the press, or the event could be missed. It is awaited after the press,
  // since nothing would open the chooser otherwise.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Select from Library');
  await (await chooser).setFiles(photo);

  await page.getByTestId('firstName').fill('Ada');
  await page.getByTestId('lastName').fill('Berg');
  await page.getByTestId('emergencyContact').fill('Kim, 604 555 0110');
  // The errors go away as the fields are filled, before anything is confirmed again.
  await summary.waitFor({ state: 'detached' });
  await takePicture(page, 'profile-filled');
  await confirm(page);

  await page.getByText('Profile Updated').waitFor();
  await seeHome(page);
  const rider = await getNewestRider();
  expect(rider).toMatchObject({
    firstName: 'Ada',
    lastName: 'Berg',
    metadata: { emergencyContact: 'Kim, 604 555 0110' },
  });
  // An address in the record isn't enough: the photo has to be there when it is fetched.
  expect((await fetch(rider.photoUrl!)).status).toBe(200);
});

test('a new rider answers questions of every kind', async () => {
  await phone.control('PUT', 'scenarios/formsRequired');
  const context = await phone.install();
  const page = await phone.open(context);
  await signUp(page);
  await page.getByTestId('firstName').fill('Ada');
  await page.getByTestId('lastName').fill('Berg');
  await confirm(page);
  // One for each of the ten questions answered below, from the companion to the certificate. The
  // names are filled in already and don't count.
  await page.getByText('There are 10 errors in this form:').waitFor();

  // Sheets lie over each other, and the last button belongs to the one on top.
  const done = () => page.getByRole('button', { name: 'Done' }).last().click();
  await page.getByTestId('companion').fill('Kim');
  await page.getByTestId('remarks').fill('Blue door.\nPlease ring.');
  await page.getByTestId('bags').fill('2');
  await page.getByRole('switch', { name: 'I have read the rules' }).click();
  await press(page, 'Purpose of your trips');
  await page.getByRole('radio', { name: 'School' }).click();
  await done();
  await press(page, 'Where do you go most?');
  await page.getByRole('checkbox', { name: 'Health' }).click();
  await page.getByRole('checkbox', { name: 'Work' }).click();
  await done();
  await press(page, 'Date of birth');
  await press(page, 'Date');
  await page.getByTestId('datePicker').fill('1950-03-05');
  await press(page, 'OK');
  await done();
  await press(page, 'Next appointment');
  // Nothing is chosen here: the time the sheet offers is taken as it is, so the record is only
  // checked for being a number.
  await done();
  await press(page, 'Postal address');
  await page.getByTestId('address1').fill('1 Harbour Road');
  // The profile below has fields with the same test ids. Those of the address come last in the
  // page.
  await page.getByTestId('firstName').last().fill('Ada');
  await page.getByTestId('lastName').last().fill('Berg');
  await done();
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Certificate');
  await (await chooser).setFiles(photo);
  // The file opens in a window of its own, which is closed again so that the form can be finished.
  const file = page.waitForEvent('popup');
  await page.getByText('View File').click();
  await (await file).close();
  await page.getByTestId('errorSummary').waitFor({ state: 'detached' });
  await takePicture(page, 'profile-answers');

  await confirm(page);
  await seeHome(page);
  // Answers are saved as values and not as they are shown: "2" becomes the number 2, and "School"
  // becomes school. toEqual also fails on an answer that wasn't expected.
  expect((await getNewestRider()).metadata).toEqual({
    companion: 'Kim',
    remarks: 'Blue door.\nPlease ring.',
    bags: 2,
    hasConsent: true,
    purpose: 'school',
    interests: ['health', 'work'],
    birthday: '1950-03-05',
    appointment: expect.any(Number),
    postalAddress: expect.objectContaining({ address1: '1 Harbour Road', firstName: 'Ada' }),
    certificate: expect.objectContaining({ name: 'icon.png', format: 'png' }),
  });
});

test('a rider whose profile lacks an answer sees at once which one', async () => {
  await phone.control('PUT', 'scenarios/formsRequired');
  const { userId } = await phone.control<{ userId: string }>('POST', 'tokens', {});
  // One of the ten questions is answered before the app opens, which leaves nine.
  await phone.control('PATCH', `records/riders/${userId}`, { metadata: { companion: 'Kim' } });
  const context = await phone.installSignedIn({ width: 360, height: 640 });
  const page = await phone.open(context);

  const summary = page.getByText('There are 9 errors in this form:');
  await summary.waitFor();
  // The form scrolls there.
  await page.waitForFunction(
    (heading) => {
      // The window is 640 high, so a top between 0 and 500 leaves room below the heading. At -120
      // or 900 the wait goes on, at 80 it ends.
      const { top } = heading!.getBoundingClientRect();
      return top > 0 && top < 500;
    },
    await summary.elementHandle(),
  );
  await takePicture(page, 'profile-missing');
});

test('the guide explains the service page by page', async () => {
  const context = await phone.installSignedIn();
  const page = await phone.open(context);
  // Only then it is known that riders share their vehicle.
  await waitForStored(page, 'ServiceStore', '"isPoolingEnabled":true');
  await press(page, 'Account Settings');
  await press(page, 'Help');
  await press(page, 'Rider Guide');

  const titles = [
    'Welcome to Harbour Transit',
    'Book a Ride in Seconds',
    'Walk to your Pickup',
    'Share your ride',
  ];
  // The heading is waited for before each press, so that no press falls on the page before. After
  // four presses the fifth page is open, where the button reads "Ready to start".
  for (const title of titles) {
    await page.getByRole('heading', { name: title }).waitFor();
    await press(page, 'Next');
  }
  await page.getByRole('heading', { name: 'Walk to your Destination' }).waitFor();
  await page.waitForTimeout(500); // Pages slide in.
  await takePicture(page, 'guide-end');
  await press(page, 'Ready to start');
  await page.getByText('Harbour Transit Help').waitFor();
});

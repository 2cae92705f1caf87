import type { Page } from 'playwright-core';
import type { Request } from '@/domain/records/Request';
import { press, SMALL_WITH_LARGE_TEXTS, until, USUAL } from './hands';
import { takePicture } from './Phone';
import { takePhone } from './takePhone';

const LOOKS = [USUAL, SMALL_WITH_LARGE_TEXTS];

const phone = takePhone();

test('a ride shows at home, drives over the map and asks for a review', async () => {
  // One rider with two phones.
  const pages = await Promise.all(LOOKS.map((look) => phone.openHome(look)));
  const onAll = (act: (page: Page) => Promise<unknown>) => Promise.all(pages.map(act));
  const show = (name: string) =>
    onAll((page) => {
      const { width } = LOOKS[pages.indexOf(page)]!;
      return takePicture(page, `home-${width}-${name}`);
    });

  await onAll((page) => page.getByTestId('brandInfoBar').waitFor());
  await onAll(seeZones);
  await show('1-newcomer');

  const { id, requestedPickupLocation: pickup } = await phone.control<Request>('POST', 'rides');
  const [longitude = 0, latitude = 0] = pickup.coordinates;
  await onAll(async (page) => {
    await page.context().setGeolocation({ latitude, longitude });
    await page.getByRole('button', { name: 'Begin booking a new trip' }).click();
    await page.getByTestId('searchView').waitFor();
    // The first press puts the keyboard away.
    await page.getByTestId('searchDestination').press('Escape');
    await page.keyboard.press('Escape');
    await page.getByTestId('activeRequestInfoBar').waitFor();
  });
  await show('2-booked');

  await onAll((page) => page.getByTestId('activeRequestInfoBar').click());
  await advanceTo(pages, id, 'accepted');
  await onAll((page) => page.getByTestId('vehicle-marker').waitFor());
  await show('3-on-its-way');
  for (const page of pages) expect(await getDistanceToPickup(page)).toBeGreaterThan(150);
  const { pickupEta } = await readRide(id);
  const { now } = await phone.control<{ now: number }>('GET', 'clock');
  await phone.advance(pages, pickupEta! - now - 15);
  await onAll((page) => until(async () => (await getDistanceToPickup(page)) < 150));
  await show('4-at-the-door');

  await advanceTo(pages, id, 'inProgress');
  await onAll(async (page) => {
    await page.keyboard.press('Escape');
    await page.getByText(/Dropoff in \d+ min/).click();
    await page.getByTestId('vehicle-marker').waitFor();
    await page.waitForTimeout(1500);
  });
  await show('5-aboard');
  await onAll(async (page) => {
    await page.keyboard.press('Escape');
    await seeZones(page);
    await page.getByTestId('activeRequestInfoBar').click();
    await page.getByTestId('vehicle-marker').waitFor();
  });

  await advanceTo(pages, id, 'completed');
  await onAll(async (page) => {
    await page.getByText('How was your ride?').waitFor();
    await page.keyboard.press('Escape');
    await page.getByText('Review Ride').waitFor();
  });
  await show('6-review');
  await onAll((page) => page.context().close());
});

test('the zones show at home also when it opened behind an announcement', async () => {
  await phone.control('POST', 'reset', { seed: 'full' });
  await phone.removeAll('requests');
  const page = await phone.open(await phone.installSignedIn(USUAL));
  await page.getByText('Accept').waitFor();
  await page.waitForTimeout(1500);
  await press(page, 'Accept');
  await seeZones(page);
});

test('a link to a trip leads from any screen to its ride options, and the way back leads home', async () => {
  const page = await phone.openHome(USUAL);
  await page.getByTestId('brandInfoBar').waitFor();
  await page.getByRole('button', { name: 'Account Settings' }).click();
  await page.getByTestId('homeScreen').waitFor({ state: 'hidden' });
  const trip = new URLSearchParams({
    requestedPickupLatitude: '49.2786',
    requestedPickupLongitude: '-123.1141',
    requestedDropoffLatitude: '49.27',
    requestedDropoffLongitude: '-123.1',
  });
  await page.evaluate((link) => {
    window.location.hash = `https://go.pelimo.example/?link=${encodeURIComponent(link)}`;
  }, `https://rider/estimate?${trip}`);
  await page.getByText('Choose a ride option').waitFor();
  await page.getByTestId('start-marker').waitFor();
  await page.keyboard.press('Escape');
  await page.getByTestId('homeScreen').waitFor();
});

const readRide = (id: string) => phone.control<Request>('GET', `records/requests/${id}`);

async function advanceTo(pages: Page[], id: string, wanted: string): Promise<void> {
  while ((await readRide(id)).status !== wanted) await phone.advance(pages, 10);
}

async function getDistanceToPickup(page: Page): Promise<number> {
  const [vehicle, pickup] = await Promise.all(
    ['vehicle-marker', 'pickup-marker'].map((id) => page.getByTestId(id).boundingBox()),
  );
  return Math.hypot(vehicle!.x - pickup!.x, vehicle!.y - pickup!.y);
}

/** The map is a picture: only its colours tell what is on it. */
const seeZones = (page: Page) =>
  until(async () => {
    const picture = (await page.screenshot()).toString('base64');
    const outlined = await page.evaluate(async (data) => {
      const answer = await fetch(`data:image/png;base64,${data}`);
      const bitmap = await createImageBitmap(await answer.blob());
      const canvas = new OffscreenCanvas(bitmap.width, bitmap.height).getContext('2d')!;
      canvas.drawImage(bitmap, 0, 0);
      const { data: colors } = canvas.getImageData(0, 0, bitmap.width, bitmap.height);
      let count = 0;
      for (let at = 0; at < colors.length; at += 4) {
        if (colors[at] === 0x4e && colors[at + 1] === 0xa6 && colors[at + 2] === 0xfe) count += 1;
      }
      return count;
    }, picture);
    return outlined > 250;
  });

import type { Page } from 'playwright-core';
import type { Service } from '@/domain/records/Service';
import type { Zone } from '@/domain/records/Zone';
import { press, SMALL_WITH_LARGE_TEXTS, type, USUAL } from './hands';
import { takePicture } from './Phone';
import { takePhone } from './takePhone';

const phone = takePhone();

test.each([USUAL, SMALL_WITH_LARGE_TEXTS])(
  'from "Where to?" to the ride options, at $width points and text size $fontScale',
  async (look) => {
    const page = await phone.openHome(look);
    const show = (name: string) =>
      takePicture(page, `search-${look.width}-${look.fontScale}x-${name}`);
    await page.getByTestId('searchBar').click();
    await page.getByTestId('Set location on map').waitFor();
    await show('1-open');
    await type(page, 'cent');
    await page.getByTestId('Central Station').waitFor();
    await show('2-found');
    await page.getByTestId('Central Station').click();

    const address = page.getByTestId('confirmOriginTextInput');
    await address.getByText('Vancouver').waitFor();
    const chosen = await address.textContent();
    await show('3-pickup');
    await dragMap(page);
    await page.waitForFunction(
      ([old]) => {
        const text = document.querySelector('[data-testid=confirmOriginTextInput]')?.textContent;
        return text?.includes('Vancouver') && text !== old;
      },
      [chosen],
    );

    await page.getByRole('button', { name: 'Add Pickup Note' }).click();
    await type(page, 'At the blue door');
    await show('4-note');
    await page.getByRole('button', { name: 'Save Note' }).click();
    await page.getByText('At the blue door').waitFor();
    await show('5-moved');
    await page.getByRole('button', { name: 'Confirm Location' }).click();
    await page.getByTestId('start-marker').waitFor();
    await address.waitFor({ state: 'detached' });
    await page.context().close();
  },
);

test('with the keyboard alone: an end outside the zones, two ends without one service, a swap', async () => {
  await leaveTheEastToAnotherService();
  const page = await phone.openHome(USUAL);
  const [from, to] = ['Where from?', 'Where to?'].map((name) =>
    page.getByRole('combobox', { name }),
  ) as [ReturnType<Page['getByRole']>, ReturnType<Page['getByRole']>];
  const choose = async (text: string, name: string) => {
    await type(page, text);
    const row = page.getByTestId(name);
    await row.waitFor();
    const id = await row.locator('[id^=asl-listitem]').first().getAttribute('id');
    const focused = page.locator(':focus');
    while ((await focused.getAttribute('aria-activedescendant')) !== id) {
      await page.keyboard.press('ArrowDown');
    }
    await page.keyboard.press('Enter');
  };

  await page.getByTestId('searchBar').focus();
  await page.keyboard.press('Enter');
  await page.getByTestId('Set location on map').waitFor();
  await choose('west c', 'West Campus');
  await page.getByRole('alert').getByText("Dropoff isn't in service area").waitFor();
  await takePicture(page, 'search-6-outside');

  await to.selectText();
  await choose('easts', 'Eastside Stadium');
  await page.getByRole('alert').getByText("Dropoff isn't available from the pickup").waitFor();
  await page.getByRole('button', { name: 'Swap Locations' }).press('Enter');
  await page.getByRole('alert').getByText("Pickup isn't available to the dropoff").waitFor();
  expect(await from.inputValue()).toBe('Eastside Stadium');
  const destination = await to.inputValue();

  await from.selectText();
  await choose('city l', 'City Library');
  await page.getByTestId('confirmOrigin').waitFor();

  await press(page, 'Back Button');
  await from.waitFor();
  expect([await from.inputValue(), await to.inputValue()]).toEqual(['City Library', destination]);
});

test('a place is set on the map, and the newest place of the map counts', async () => {
  const page = await phone.openHome(USUAL);
  await page.getByTestId('searchBar').click();
  await page.getByTestId('Set location on map').click();
  const confirm = page.getByRole('button', { name: 'Confirm', exact: true });
  // The map flies to where the rider is, and names that place once it rests.
  const named = page.locator('[data-testid=searchDestination]:not([value="Loading..."])');
  await confirm.waitFor();
  await named.waitFor();
  await dragMap(page);
  await named.waitFor();
  await takePicture(page, 'search-7-map');

  // A press into a field leads back to the list, without a choice.
  await page.getByTestId('searchStart').click();
  await page.getByTestId('Current Location').waitFor();
  const destination = page.getByTestId('searchDestination');
  expect(await destination.inputValue()).toMatch(/^\d+ /);
  await destination.click();
  await page.getByTestId('Set location on map').click();
  await confirm.click();
  await page.getByTestId('confirmOrigin').waitFor();
});

test('a new favourite finds its place by search and by map', async () => {
  const page = await phone.openHome(USUAL);
  await page.getByTestId('addFavoriteLocation').click();
  await page.getByTestId('setLocationInput').waitFor();
  await type(page, 'cent');
  await page.getByTestId('Central Station').waitFor();
  await takePicture(page, 'search-8-favourite');
  await page.getByTestId('Central Station').click();
  await page.getByTestId('favoritesView').waitFor();
  await page.keyboard.press('Escape');

  await page.getByTestId('Set location on map').click();
  await page.locator('[data-testid=setLocationInput]:not([value="Loading..."])').waitFor();
  await takePicture(page, 'search-9-favourite-map');
  await page.getByRole('button', { name: 'Confirm', exact: true }).click();
  await page.getByTestId('favoritesView').waitFor();
});

async function dragMap(page: Page): Promise<void> {
  const pin = await page.getByTestId('map-center-pin').last().boundingBox();
  const [x, y] = [pin!.x + 60, pin!.y + 30];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x - 50, y + 40, { steps: 5 });
  await page.mouse.up();
}

/** The usual service then ends where the other one begins. */
async function leaveTheEastToAnotherService(): Promise<void> {
  const services = await phone.control<Service[]>('GET', 'records/services');
  const zones = await phone.control<Zone[]>('GET', 'records/zones');
  const [main] = zones;
  const own = zones.filter(({ serviceId }) => serviceId === main?.serviceId);
  const other = services.find(({ id }) =>
    zones.some((zone) => zone.serviceId === id && id !== main?.serviceId),
  );
  await phone.control('PATCH', `records/zones/${own[1]?.id}`, { serviceId: other?.id });
  for (const { id, serviceId } of zones) {
    if (serviceId === other?.id) await phone.control('DELETE', `records/zones/${id}`);
  }
}

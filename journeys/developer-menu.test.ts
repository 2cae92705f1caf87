import type { Page } from 'playwright-core';
import { until } from './hands';
import { type Phone, takePicture } from './Phone';
import { takePhone } from './takePhone';

const phone = takePhone();
beforeEach(() => phone.control('PUT', 'scenarios/organizations', { count: 1 }));

const tapLogo = (page: Page, times: number) =>
  page
    .getByTestId('loginScreen')
    .locator('img')
    .first()
    .click({ clickCount: times, delay: 10, force: true });

/** On a busy machine two of the taps may come too far apart, and the count begins anew. */
const tapUntilOpen = (page: Page) =>
  until(async () => {
    await tapLogo(page, 12);
    const menu = page.getByText('Developer Menu');
    return menu.waitFor({ timeout: 5000 }).then(
      () => true,
      () => false,
    );
  });

/** The login, with the menu open above it. */
const openMenu = async (settings: Parameters<Phone['install']>[0], fontScale?: number) => {
  const context = await phone.install(settings);
  const page = await phone.open(context, { fontScale });
  await page.getByTestId('loginScreen').waitFor();
  await tapUntilOpen(page);
  return page;
};

test('the menu opens on the 12th quick tap on the logo, not before', async () => {
  const context = await phone.install();
  const page = await phone.open(context);
  await page.getByTestId('loginScreen').waitFor();

  await tapLogo(page, 11);
  await page.waitForTimeout(400);
  expect(await page.getByText('Developer Menu').count()).toBe(0);
  await tapUntilOpen(page);
  await page.getByText('Trigger Unhandled Error').waitFor();
  await takePicture(page, 'developer-menu');
});

test('a host is taken over once it knows the app', async () => {
  const page = await openMenu({});
  await page.getByText('Host Settings').click();
  const host = page.getByTestId('developerHost');
  const confirm = page.getByText('Confirm', { exact: true });

  await host.fill('http://elsewhere.example');
  await confirm.click();
  await page.getByText('must be an https address').waitFor();
  await page.getByText('OK').click();

  // Nothing listens there.
  await host.fill('http://localhost:1');
  await confirm.click();
  await page.getByText('Something went wrong').waitFor();
  await takePicture(page, 'developer-host');
  await page.getByText('OK').click();

  await host.fill(phone.hosts.regional.toUpperCase());
  expect(await host.inputValue()).toBe(phone.hosts.regional);
  await host.fill(phone.hosts.global);
  await confirm.click();
  await page.getByText('Host Select').waitFor({ state: 'detached' });
  await page.getByTestId('loginScreen').waitFor();
});

test('a reviewer signs in, on a small phone with large texts too', async () => {
  const page = await openMenu({ width: 360, height: 640 }, 2);
  await page.getByText('Reviewer Login').click();
  const logIn = page.getByTestId('developerLogInButton');
  await logIn.click();
  await page.getByRole('alert').filter({ hasText: 'Username' }).waitFor();
  await takePicture(page, 'developer-reviewer');

  await page.getByTestId('testUser').fill('reviewer');
  await page.getByTestId('testPassword').fill('letmein');
  await logIn.click();
  await page.getByTestId('homeRoot').waitFor();
});

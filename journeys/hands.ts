import type { Page } from 'playwright-core';

export const USUAL = { width: 412, height: 915, fontScale: 1 };
export const SMALL_WITH_LARGE_TEXTS = { width: 360, height: 640, fontScale: 2 };

export const press = (page: Page, name: string | RegExp): Promise<void> =>
  page.getByRole('button', { name, exact: true }).click();

/** An alert, which waits for its answer. */
export async function dismiss(page: Page, text: string): Promise<void> {
  await page.getByText(text).waitFor();
  await press(page, 'OK');
}

import type { Locator, Page } from 'playwright-core';

export const USUAL = { width: 412, height: 915, fontScale: 1 };
export const SMALL_WITH_LARGE_TEXTS = { width: 360, height: 640, fontScale: 2 };

export const press = (page: Page, name: string | RegExp): Promise<void> =>
  page.getByRole('button', { name, exact: true }).click();

/** For a field that waits for the rider's typing: what comes before it has the focus is lost. */
export async function type(page: Page, text: string): Promise<void> {
  await page.locator('input:focus, textarea:focus').waitFor();
  await page.keyboard.type(text);
}

/** An alert, which waits for its answer. */
export async function dismiss(page: Page, text: string | RegExp): Promise<void> {
  await page.getByText(text).waitFor();
  await press(page, 'OK');
}

/**
 * Pulls a sheet by its heading until the finger is at this height. One step a frame, as a finger
 * moves: a busy browser takes those of the same frame for one, which is too short for a pull.
 */
export async function pullSheet(heading: Locator, to: number): Promise<void> {
  const page = heading.page();
  await heading.hover();
  const { x, y, height } = (await heading.boundingBox())!;
  const from = y + height / 2;
  await page.mouse.down();
  for (let step = 1; step <= STEPS; step += 1) {
    await page.mouse.move(x + 20, from + ((to - from) * step) / STEPS);
    await page.evaluate(() => new Promise(requestAnimationFrame));
  }
  await page.mouse.up();
  // It slides on. What is pressed below the window meanwhile would shift the whole page.
  await heading.hover();
}
const STEPS = 10;

/** For what no page shows, such as what the platform has done by now, or what takes several tries. */
export async function until(isTrue: () => Promise<boolean>): Promise<void> {
  const end = Date.now() + 30_000;
  while (!(await isTrue())) {
    if (Date.now() > end) throw new Error('It did not come true.');
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
}

/**
 * Home reads the rider's data bit by bit, and a screen that opens earlier does without the rest. Waits
 * until the document that a store keeps on the phone holds this text.
 */
export const waitForStored = (page: Page, store: string, text: string) =>
  page.waitForFunction(([name, part]) => localStorage.getItem(name)?.includes(part), [
    store,
    text,
  ] as const);

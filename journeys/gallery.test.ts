import { takePicture } from './Phone';
import { takePhone } from './takePhone';

const phone = takePhone();

test('with texts twice as large, every control fits a small phone', async () => {
  const context = await phone.install({ width: 360, height: 640 });
  const faults: string[] = [];
  context.on('weberror', (failure) =>
    faults.push(`${failure.page()?.url()}: ${failure.error().message}`),
  );
  const open = (section: string) =>
    phone.open(context, { path: `/?gallery=${section}`, fontScale: 2 });

  const index = await open('');
  await index.getByRole('link').first().waitFor();
  const sections = await index.getByRole('link').allTextContents();
  expect(sections).toContain('buttons');

  const walk = async () => {
    for (let section = sections.pop(); section; section = sections.pop()) {
      const page = await open(section);
      await page.getByRole('heading', { name: section }).first().waitFor();
      await page.waitForTimeout(1000);
      await takePicture(page, `gallery-${section}`);
      for (const text of await page.evaluate(findLostTexts)) faults.push(`${section}: "${text}"`);
      await page.close();
    }
  };
  // On a busy machine none of them would load in time if all did at once.
  await Promise.all([walk(), walk(), walk()]);
  expect(faults).toEqual([]);
});

/** Texts of the page that are cut, or that lie beside the window. */
function findLostTexts(): string[] {
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  const range = document.createRange();
  const lost: string[] = [];

  while (texts.nextNode()) {
    range.selectNodeContents(texts.currentNode);
    const { left, right, width } = range.getBoundingClientRect();
    const box = texts.currentNode.parentElement!;
    const isCut =
      getComputedStyle(box).overflow === 'hidden' &&
      (box.scrollWidth > box.clientWidth || box.scrollHeight > box.clientHeight + 1);
    if (width > 0 && (isCut || left < 0 || right > window.innerWidth)) lost.push(range.toString());
  }
  return lost;
}

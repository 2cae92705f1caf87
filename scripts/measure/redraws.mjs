import { holdClocks, installClock, openHome, openRide } from './ride.mjs';

const POLLS = 10;
const POLL_SECONDS = 5;
const OPTIONS_SECONDS = 20;

/** Components that React draws again per poll, while nothing changes and while the vehicle moves. */
export async function measureRedraws(tell, phone) {
  for (const seed of ['calm', 'large']) {
    for (const isOnMap of [false, true]) {
      const prepare = async (page) => {
        await installClock(phone)(page);
        await page.addInitScript(countDrawing);
      };
      const page = await openRide(phone, { seed, isOnMap, prepare });
      // What belongs to opening the screen.
      await page.waitForTimeout(6000);
      const clocks = await holdClocks(phone, page);
      const place = `${isOnMap ? 'on the ride’s map' : 'at home'}${seed === 'large' ? ', ten times the data' : ''}`;

      for (const [isPlatformToo, what, aim] of [
        [false, 'an unchanged poll', 0],
        [true, 'a poll that moves the vehicle', 10],
      ]) {
        const poll = () => clocks.pass(POLL_SECONDS, { isPlatformToo });
        tell(`components redrawn by ${what} ${place}`, await countRedraws(page, poll), aim);
      }
      await page.context().close();
    }
  }
  await measureRideOptions(tell, phone);
}

async function measureRideOptions(tell, phone) {
  await phone.control('POST', 'reset', { seed: 'empty' });
  const page = await openHome(phone, async (page) => {
    await installClock(phone)(page);
    await page.addInitScript(countDrawing);
  });
  await page.getByTestId('searchBar').click();
  await page.getByTestId('Set location on map').waitFor();
  await page.keyboard.type('cent');
  await page.getByTestId('Central Station').click();
  await page.getByRole('button', { name: 'Confirm Location' }).click();
  await page.getByRole('radio', { checked: true }).waitFor();
  await page.waitForTimeout(3000);
  const clocks = await holdClocks(phone, page);
  const refresh = () => clocks.pass(OPTIONS_SECONDS, { isPlatformToo: false });
  const redraws = await countRedraws(page, refresh);
  tell('components redrawn by a refresh of the ride options that brings nothing new', redraws, 0);
  await page.context().close();
}

async function countRedraws(page, poll) {
  // The first polls still belong to what was before.
  await poll();
  await poll();
  const counts = [];
  for (let at = 0; at < POLLS; at += 1) {
    await page.evaluate(() => (window.redraws = 0));
    await poll();
    counts.push(await page.evaluate(() => window.redraws));
  }
  // The middle one: what happens once a minute, such as a text that counts down, is no poll’s.
  return counts.sort((a, b) => a - b)[POLLS >> 1];
}

/** Stands where React looks for its developer tools, and hears of every commit. */
function countDrawing() {
  window.redraws = 0;
  // Functions, classes, forwarded references and the two kinds of memo.
  const kinds = new Set([0, 1, 11, 14, 15]);
  const PERFORMED_WORK = 1;
  const walk = (first) => {
    for (let fiber = first; fiber; fiber = fiber.sibling) {
      const before = fiber.alternate;
      const isDrawn =
        before === null ||
        ((fiber.flags & PERFORMED_WORK) !== 0 &&
          (fiber.memoizedProps !== before.memoizedProps ||
            fiber.memoizedState !== before.memoizedState ||
            fiber.child !== before.child));
      if (kinds.has(fiber.tag) && isDrawn) window.redraws += 1;
      if (before === null || fiber.child !== before.child) walk(fiber.child);
    }
  };
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    renderers: new Map(),
    supportsFiber: true,
    inject: () => 1,
    checkDCE() {},
    onScheduleFiberRoot() {},
    onPostCommitFiberRoot() {},
    onCommitFiberUnmount() {},
    onCommitFiberRoot: (_, root) => walk(root.current),
  };
}

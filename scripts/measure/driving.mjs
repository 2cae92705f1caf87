import { openRide } from './ride.mjs';

/** A minute of driving in a large organisation, on a processor slowed four times. */
export async function measureDriving(tell, phone) {
  const page = await openRide(phone, { seed: 'large' });
  const browser = await page.context().newCDPSession(page);
  await browser.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  // What belongs to opening the map.
  await page.waitForTimeout(5000);
  const tasks = await page.evaluate(async () => {
    const durations = [];
    const observer = new PerformanceObserver((list) =>
      durations.push(...list.getEntries().map(({ duration }) => duration)),
    );
    observer.observe({ type: 'longtask' });
    await new Promise((resolve) => setTimeout(resolve, 60_000));
    return durations;
  });
  const longest = Math.round(Math.max(0, ...tasks));
  tell(`tasks over 50 ms while the vehicle drives, the longest of ${longest} ms`, tasks.length, 0);
}

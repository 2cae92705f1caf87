import { Session } from 'node:inspector/promises';
import { setTimeout as wait } from 'node:timers/promises';
import { AndroidPhone } from '../../journeys/android/phone/AndroidPhone.ts';

/** What a phone runs of the last Android build until its first picture shows. */
export async function countFirstPicture() {
  const inspector = new Session();
  inspector.connect();
  await inspector.post('Profiler.enable');
  await inspector.post('Profiler.startPreciseCoverage', { callCount: true, detailed: false });

  const phone = new AndroidPhone();
  phone.signal = 'none';
  const { views } = phone.openApp();
  while (![...views.walk()].some(([{ name }]) => name === 'RCTImageView')) await wait(1);
  const { result } = await inspector.post('Profiler.takePreciseCoverage');
  phone.closeApp();
  inspector.disconnect();

  const ran = result.find(({ url }) => url === 'app').functions.map(({ ranges }) => ranges[0]);
  const calls = ran.reduce((sum, { count }) => sum + count, 0);
  const starts = new Set(
    ran.filter(({ count }) => count > 0).map(({ startOffset }) => startOffset),
  );
  const modules = [...phone.code.matchAll(/^__d\(/gm)].map(({ index }) => index + '__d('.length);
  return {
    calls,
    loaded: modules.filter((start) => starts.has(start)).length,
    modules: modules.length,
  };
}

import type { App } from './phone/App';

/** From home, as the place to go to. */
export async function chooseStation(app: App): Promise<void> {
  await app.press('Where to?');
  await app.type('searchDestination', 'cent');
  await app.press('Central Station');
}

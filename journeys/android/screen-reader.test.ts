import { takeAndroidPhone } from './takeAndroidPhone';

const taken = takeAndroidPhone({ seed: 'calm' });

test('a screen reader is taken to the next screen, also where the rider has typed on the last one', async () => {
  taken.phone.hasTalkBack = true;
  const app = await taken.signIn();
  await app.hear(/^Good /);
  await app.press('searchBar');
  await app.type('searchDestination', 'cent');
  await app.press('Central Station');
  await app.hear('Confirm your starting point');
});

import { chooseStation } from './chooseStation';
import { takeAndroidPhone } from './takeAndroidPhone';

const taken = takeAndroidPhone({ seed: 'calm' });

test('a screen reader is taken to the next screen, also where the rider has typed on the last one', async () => {
  taken.phone.hasTalkBack = true;
  const app = await taken.signIn();
  await app.hear(/^Good /);
  await chooseStation(app);
  await app.hear('Confirm your starting point');
});

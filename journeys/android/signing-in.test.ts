import { takeAndroidPhone } from './takeAndroidPhone';

const taken = takeAndroidPhone();

test('a rider who has signed in is still so after a restart, and signed out once they wish', async () => {
  await taken.signIn();

  let app = await taken.phone.reopenApp();
  await app.see('homeRoot');
  await app.press('Account Settings');
  await app.press('Sign Out');
  await app.see('Harbour Transit');

  app = await taken.phone.reopenApp();
  await app.press('Harbour Transit');
  await app.see('loginButton');
});

import type { Rider } from '@/domain/records/Rider';
import type { UploadedFile } from '@/domain/records/UploadedFile';
import { until } from '../hands';
import { takeAndroidPhone } from './takeAndroidPhone';

const taken = takeAndroidPhone();

test('a rider sends a photo and a new certificate, and reads its name as it is', async () => {
  const { phone, control } = taken;
  const { userId, token } = await control<{ userId: string; token: string }>('POST', 'tokens', {});
  await control('PUT', 'scenarios/formsRequired');
  await control('PATCH', `records/riders/${userId}`, { metadata: answers });
  const app = await taken.signIn();
  await app.press('Account Settings');
  await app.press('editProfileBtn');
  await app.see('Old pass.pdf');

  phone.nextPick = { name: 'Me.jpeg', type: 'image/jpeg', content: Buffer.from('My face') };
  await app.press('Change Profile Photo');
  await app.press('Select from Library');
  await until(async () => phone.files.size > 0);
  phone.nextPick = { name: 'My pass.pdf', type: 'application/pdf', content: Buffer.from('A pass') };
  await app.press('Certificate');
  await app.see('My pass.pdf');
  await app.press('customFieldBtn');
  await app.see('Profile Updated');

  const rider = await control<Rider>('GET', `records/riders/${userId}`);
  expect(await (await fetch(rider.photoUrl!)).text()).toBe('My face');
  const { id } = rider.metadata!.certificate as UploadedFile;
  const pass = await fetch(new URL(`/v1/files/${id}/tempUrl`, rider.photoUrl!), {
    method: 'POST',
    headers: { Authorization: `Bearer ${token}` },
  });
  expect(await (await fetch((await pass.json()).tempUrl)).text()).toBe('A pass');
});

/** The agency asks for all of these. */
const answers = {
  ...{ companion: 'Kim', remarks: 'Blue door', bags: 2, hasConsent: true, purpose: 'work' },
  ...{ interests: ['work'], birthday: '1950-03-05', appointment: 1_800_000_000 },
  postalAddress: { address1: '1 Harbour Road', firstName: 'Robin', lastName: 'Lindqvist' },
  certificate: { id: 'old', name: 'Old pass.pdf', size: 1, format: 'pdf' },
};

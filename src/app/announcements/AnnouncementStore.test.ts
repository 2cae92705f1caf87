import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { shareStandIn } from '../../../test/standIn';
import { AnnouncementStoreClass } from './AnnouncementStore';

const platform = shareStandIn();
beforeEach(() => platform.signIn());

test('announces everywhere what has no area, and accepted ids outlast the rider', async () => {
  const store = new AnnouncementStoreClass();
  await store.getAnnouncements(null);
  const known = store.announcements;
  const first = store.getFirstAnnouncement();
  expect(first?.isAcknowledgementRequired).toBe(true);

  store.acknowledge(first?.id ?? '');
  await store.getAnnouncements();
  expect(store.announcements).toBe(known);
  store.clear();
  expect(store.announcements).toHaveLength(0);
  expect(store.isAcknowledged(first?.id ?? '')).toBe(true);
});

test('an announcement that arrives after the sign-out is dropped', async () => {
  const store = new AnnouncementStoreClass();
  const fetched = store.getAnnouncements();
  AuthenticatorHelper.clear();
  await fetched;
  expect(store.announcements).toHaveLength(0);
});

test('a fetch that a newer one has overtaken ends with the announcements there', async () => {
  await platform.disturb('GET', 'announcements/active', { delay: 300 }, 1);
  const store = new AnnouncementStoreClass();
  const overtaken = store.getAnnouncements();
  void store.getAnnouncements();
  await overtaken;
  expect(store.announcements).not.toHaveLength(0);
});

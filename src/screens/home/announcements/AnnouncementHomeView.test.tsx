/*
 * Runs the home view with the real store and caller, but with mocked requests and fake timers. The
 * tests follow which announcements are opened for acceptance, in what order and how often, and
 * which title the button bears.
 */
import { act, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { AnnouncementStore } from '@/app/announcements/AnnouncementStore';
import { AnnouncementIcon } from '@/domain/enumerations/AnnouncementIcon';
import type { Announcement } from '@/domain/records/Announcement';
import { MINUTE, toMilliseconds } from '@/domain/time/units';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { getActiveAnnouncements } from '@/app/requests/riderRecords';
import type { Acknowledgement } from './AcknowledgementCaller';
import { AnnouncementHomeView } from './AnnouncementHomeView';

jest.mock('@/app/requests/riderRecords', () => ({ getActiveAnnouncements: jest.fn() }));

const announcement = (id: string, isAcknowledgementRequired = false) =>
  ({
    id,
    title: `About ${id}`,
    icon: AnnouncementIcon.Snowflake,
    isAcknowledgementRequired,
  }) as Announcement;

const opened = jest.fn<void, [Acknowledgement]>();
/**
 * Moves the fake clock on and lets promises settle on the way; zero minutes run just what is
 * already due.
 */
const pass = (minutes: number) =>
  act(() => jest.advanceTimersByTimeAsync(toMilliseconds(minutes * MINUTE)));

const show = async (...announcements: Announcement[]) => {
  jest.mocked(getActiveAnnouncements).mockResolvedValue({ body: { announcements } } as never);
  const view = await render(
    <AnnouncementHomeView
      handleNavigateListAnnouncements={() => {}}
      handleNavigateAcknowledgeableAnnouncement={opened}
    />,
  );
  // Lets the first poll, which needs no waiting time, bring its answer before the test goes on.
  await pass(0);
  return view;
};
const openedIds = () =>
  opened.mock.calls.map(
    ([
      {
        announcement: { id },
      },
    ]) => id,
  );
/**
 * Repeats what the modal does on accepting, without the pop: first the acknowledgement, then the
 * callback.
 */
const accept = () => {
  const { announcement: latest, onAcknowledge } = opened.mock.lastCall![0];
  AnnouncementStore.acknowledge(latest.id);
  onAcknowledge();
};

beforeEach(() => {
  jest.useFakeTimers();
  opened.mockClear();
  AnnouncementStore.clear();
  AuthenticatorHelper.setUserOrgToken('token');
  // An id accepted in one test, such as snow, must be open again in the next.
  runInAction(() => (AnnouncementStore.acknowledgedAnnouncements = []));
});

test('announcements to accept come one at a time, and none twice', async () => {
  await show(announcement('snow', true), announcement('news'), announcement('strike', true));
  // Five minutes hold two more polls, after two and four minutes. Neither may open strike while
  // snow is waiting.
  await pass(5);
  expect(openedIds()).toEqual(['snow']);

  accept();
  expect(openedIds()).toEqual(['snow', 'strike']);
  accept();
  await pass(5);
  expect(openedIds()).toEqual(['snow', 'strike']);
});

test('an announcement to accept is put to the rider, though a refresh overtakes the poll', async () => {
  const announcements = [announcement('snow', true)];
  const answers: (() => void)[] = [];
  const view = await show();
  // From here on a request stays pending until the test answers it: index 0 is the poll's, index 1
  // the refresh's.
  jest
    .mocked(getActiveAnnouncements)
    .mockImplementation(
      () =>
        new Promise((resolve) => answers.push(() => resolve({ body: { announcements } } as never))),
    );
  await pass(2);
  const refresh = AnnouncementStore.getAnnouncements();
  expect(answers).toHaveLength(2);
  await act(async () => answers[0]!());
  // The poll's own answer opens nothing while the newer request is pending; snow opens once that
  // one is answered too.
  expect(openedIds()).toEqual([]);
  await act(async () => answers[1]!());
  await act(() => refresh);
  expect(openedIds()).toEqual(['snow']);
  await view.unmount();
});

test('nothing opens over the screen that the rider has moved on to', async () => {
  const { unmount } = await show(announcement('snow', true), announcement('strike', true));
  await unmount();
  // Calls back after the unmount. Strike is still to be accepted, but the stopped caller must
  // leave it closed.
  accept();
  await pass(5);
  expect(openedIds()).toEqual(['snow']);
});

// Covers the three cases: no button, the title of a single announcement, and the count from two
// on.
test.each([
  [[], null],
  [['snow'], 'About snow'],
  [['snow', 'news'], '2 Announcements'],
])('for %j the button says %s', async (ids, title) => {
  await show(...ids.map((id) => announcement(id)));
  if (title) screen.getByText(title);
  else expect(screen.queryByTestId('announcementBtn')).toBeNull();
});

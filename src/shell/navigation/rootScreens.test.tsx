import { render } from '@testing-library/react-native';
import { ScreenName } from '@/app/navigation/ScreenName';
import { rootScreens } from './rootScreens';
import { ScreenStack, type StackScreen } from './ScreenStack';

jest.mock('@/ui/navigation/focusTrapWrapper', () => ({
  focusTrapWrapper: ({ Screen }: { Screen: unknown }) => Screen,
}));
jest.mock('./ScreenStack', () => ({ ScreenStack: jest.fn(() => null) }));

const GROUPS: readonly string[] = [
  ScreenName.GroupDeveloperMenu,
  ScreenName.GroupSetPhoneNumber,
  ScreenName.GroupEditPhoneNumber,
  ScreenName.GroupAccount,
  ScreenName.GroupAddPaymentMethod,
  ScreenName.GroupScheduledTripsList,
  ScreenName.GroupReview,
];

/** The screens of a nested stack, as it hands them to its navigator. */
async function screensOf({ getComponent }: StackScreen): Promise<readonly StackScreen[]> {
  const Group = getComponent();
  await render(<Group />);
  return jest.mocked(ScreenStack).mock.lastCall?.[0].screens ?? [];
}

test('every screen has its place and loads', async () => {
  const screens = [...rootScreens];
  for (const group of rootScreens.filter(({ name }) => GROUPS.includes(name))) {
    screens.push(...(await screensOf(group)));
  }

  const missing = screens.filter(({ getComponent }) => !getComponent()).map(({ name }) => name);
  expect(missing).toEqual([]);
  // The last one is a place in the home hub.
  const names = new Set([...screens.map(({ name }) => name), ScreenName.RequestCustomFields]);
  expect([...names].sort()).toEqual(Object.values(ScreenName).sort());
});

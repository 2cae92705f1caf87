/*
 * Checks the wait for a free home against a mocked navigation container, where an array plays the
 * stack and a set holds its state listeners. Both mocks are in place before the first wait makes
 * the atom subscribe.
 */
import { HomePath } from './HomePath';
import { Pathname } from './Pathname';
import { RootNavigation } from './RootNavigation';
import { ScreenName } from './ScreenName';
import { whenHomeIsFree } from './whenHomeIsFree';

const { navigationRef } = RootNavigation;
const listeners = new Set<() => void>();
const openScreens: string[] = [ScreenName.RootHome];
jest.spyOn(navigationRef, 'addListener').mockImplementation((_event, listener) => {
  listeners.add(listener as () => void);
  return () => listeners.delete(listener as () => void);
});
jest
  .spyOn(navigationRef, 'getRootState')
  .mockImplementation(() => ({ routes: openScreens.map((name) => ({ name })) }) as never);
/**
 * The stack moves before the listeners hear of it, as they make the waiting conditions read it
 * again.
 */
const change = (moveScreens: () => unknown) => {
  moveScreens();
  listeners.forEach((listener) => listener());
};

test('what opens by itself waits for the rider, and one for the other', () => {
  const seen: string[] = [];
  const openByItself = (name: string) => () => {
    seen.push(name);
    openScreens.push(name);
  };
  openScreens.push(ScreenName.AcknowledgeableAnnouncementModal);
  HomePath.current = Pathname.Search;
  whenHomeIsFree(openByItself('review'));
  whenHomeIsFree(openByItself('profile'));
  const stopWaiting = whenHomeIsFree(openByItself('given up'));

  change(() => openScreens.pop());
  expect(seen).toEqual([]);
  // Opening 'review' pushes it on the stack at once, so 'profile' finds home covered and waits on.
  HomePath.current = Pathname.Home;
  expect(seen).toEqual(['review']);
  stopWaiting();
  change(() => openScreens.pop());
  expect(seen).toEqual(['review', 'profile']);
  change(() => openScreens.pop());
  expect(seen).toHaveLength(2);
  // With nobody waiting, the atom is no longer observed and drops its listener.
  expect(listeners.size).toBe(0);
});

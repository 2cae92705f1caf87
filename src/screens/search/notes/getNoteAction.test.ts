import { getNoteAction } from './getNoteAction';

test.each([
  [null, 'Blue door', 'Add'],
  ['Blue door', 'Red door', 'Edit'],
  ['Blue door', 'Blue door', 'View'],
  [null, null, 'View'],
  [null, '', 'View'],
  ['Blue door', '', 'Remove'],
])('from %j to %j is told as "%s"', (before, after, action) => {
  expect(getNoteAction(before, after)).toBe(action);
});

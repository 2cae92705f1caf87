/*
 * Presses once and lets the answer come before or after the screen is gone, to see whether the
 * press still leads on.
 */
import { act, renderHook } from '@testing-library/react-native';
import { usePendingPress } from './usePendingPress';

test.each([
  { when: 'while its screen shows', leadsOn: true },
  { when: 'once its screen is gone', leadsOn: false },
])('an answer that comes $when: leads on $leadsOn', async ({ leadsOn }) => {
  const { result, unmount } = renderHook(usePendingPress);
  const leadOn = jest.fn();
  let answer = () => {};
  const answered = new Promise<void>((resolve) => {
    // Hands the resolver out, so that the test decides when the answer comes.
    answer = resolve;
  });
  let press = Promise.resolve();
  act(() => {
    press = result.current.leadOnWith('ride', () => answered, leadOn);
  });
  expect(result.current.pendingKey).toBe('ride');

  if (!leadsOn) unmount();
  answer();
  // The press ends even without its screen; only `leadOn` is left out.
  await act(() => press);
  expect(leadOn).toHaveBeenCalledTimes(leadsOn ? 1 : 0);
});

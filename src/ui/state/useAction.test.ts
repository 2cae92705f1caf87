/*
 * Checks an action from press to outcome, with a send that stays pending until the test settles
 * it. That leaves time to press twice, or to take the screen away, before the action ends.
 */
import { act, renderHook } from '@testing-library/react-native';
import { handleActionError } from '@/app/errors/handleActionError';
import { useAction } from './useAction';

jest.mock('@/app/errors/handleActionError');
beforeEach(() => jest.clearAllMocks());

test.each([
  { end: 'succeeds', when: 'while its screen shows', leadsOn: 1, told: 0 },
  { end: 'succeeds', when: 'once its screen is gone', leadsOn: 0, told: 0 },
  { end: 'fails', when: 'while its screen shows', leadsOn: 0, told: 1 },
  { end: 'fails', when: 'once its screen is gone', leadsOn: 0, told: 1 },
])(
  'an action pressed twice runs once; if it $end $when, it leads on $leadsOn times and tells $told failures',
  async ({ end, when, leadsOn, told }) => {
    // Does nothing until send is called, which puts the real resolve or reject here.
    let settle = () => {};
    const send = jest.fn(
      () =>
        new Promise<void>((resolve, reject) => {
          settle = end === 'fails' ? () => reject(new Error('Refused')) : resolve;
        }),
    );
    const onDone = jest.fn();
    const { result, unmount } = await renderHook(() => useAction(send, { onDone }));
    let presses: Promise<unknown> = Promise.resolve();
    await act(async () => {
      // Both presses come before a new render, so isRunning as the screen sees it can't be what
      // stops the second. They aren't awaited here, as send is still pending.
      presses = Promise.all([result.current.run(), result.current.run()]);
    });
    expect(result.current.isRunning).toBe(true);
    expect(send).toHaveBeenCalledTimes(1);

    const isGone = when.startsWith('once');
    if (isGone) await unmount();
    settle();
    await act(() => presses);
    expect(onDone).toHaveBeenCalledTimes(leadsOn);
    expect(handleActionError).toHaveBeenCalledTimes(told);
    if (isGone) return;

    expect(result.current.isRunning).toBe(false);
    // This second send is never settled; void keeps act from waiting for it.
    await act(async () => void result.current.run());
    expect(send).toHaveBeenCalledTimes(2);
  },
);

/*
 * Checks on a faked clock that a text is announced late on a screen that has just opened, and at
 * once when it changes after that.
 */
import { renderHook } from '@testing-library/react-native';
import { screenReader } from '@/device/screenReader';
import { useAnnouncement } from './useAnnouncement';

jest.useFakeTimers();

test('what a new screen says waits for the screen reader to get there, later news does not', () => {
  const announce = jest.spyOn(screenReader, 'announce').mockImplementation();
  const { rerender } = renderHook(({ text }: { text: string }) => useAnnouncement(text), {
    initialProps: { text: 'Driver arrives in 4 min' },
  });
  jest.advanceTimersByTime(500);
  expect(announce).not.toHaveBeenCalled();
  jest.advanceTimersByTime(500);
  expect(announce.mock.calls).toEqual([['Driver arrives in 4 min']]);

  // A second has gone by since the first drawing, so no wait is left and no timer has to run.
  rerender({ text: 'Driver is arriving' });
  expect(announce).toHaveBeenLastCalledWith('Driver is arriving');
});

import { act, renderHook } from '@testing-library/react-native';
import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';
import { AutoSuggestType } from '@/app/suggestions/AutoSuggestType';
import { screenReader } from '@/device/screenReader';
import { useSpokenFirstPlace } from './useSpokenFirstPlace';

jest.mock('@/device/screenReader', () => ({ screenReader: { announce: jest.fn() } }));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const place = (name: string, address: string): AutoSuggestion => ({
  type: AutoSuggestType.Recent,
  key: name,
  searchKey: name,
  name,
  address,
});
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('the first place is said once typing has rested, and not before it is there', async () => {
  const { rerender } = await renderHook(
    ({ text, first }: { text: string; first?: AutoSuggestion }) => useSpokenFirstPlace(text, first),
    { initialProps: { text: '', first: place('Home', '1 Pine Street') } },
  );
  await pass(2000);
  for (const text of ['m', 'ma', 'mai']) {
    await rerender({ text, first: place('Market', text) });
    await pass(900);
  }
  expect(screenReader.announce).not.toHaveBeenCalled();
  await pass(100);
  expect(screenReader.announce).toHaveBeenLastCalledWith('Market, mai');

  await rerender({ text: 'main' });
  await pass(3000);
  expect(screenReader.announce).toHaveBeenCalledTimes(1);
  await rerender({ text: 'main', first: place('Main Street', 'Main Street') });
  expect(screenReader.announce).toHaveBeenLastCalledWith('Main Street');
});

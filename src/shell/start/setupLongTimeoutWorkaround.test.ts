import { setupLongTimeoutWorkaround } from './setupLongTimeoutWorkaround';

jest.mock('@/device/afterInteractions', () => ({
  afterInteractions: (task: () => void) => task(),
}));

beforeEach(() => {
  jest.useFakeTimers();
  setupLongTimeoutWorkaround();
});
afterEach(() => jest.useRealTimers());

test('a minute is an ordinary timer, a long timeout fires once, with its arguments', () => {
  const short = setTimeout(() => {}, 60_000);
  expect(String(short)).not.toMatch(/^_lt_/);

  const callback = jest.fn();
  const ids = [60_001, 200_000].map((delay) => setTimeout(callback, delay, delay));
  jest.advanceTimersByTime(60_001);
  expect(callback.mock.calls).toEqual([[60_001]]);

  ids.push(setTimeout(callback, 90_000, 90_000));
  expect(new Set(ids).size).toBe(3);
  jest.advanceTimersByTime(300_000);
  expect(callback.mock.calls).toEqual([[60_001], [90_000], [200_000]]);
});

test('a cancelled long timeout never fires', () => {
  const callback = jest.fn();
  const id = setTimeout(callback, 150_000);
  jest.advanceTimersByTime(100_000);
  clearTimeout(id);
  jest.advanceTimersByTime(100_000);
  expect(callback).not.toHaveBeenCalled();
});

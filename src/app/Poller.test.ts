import { Poller } from './Poller';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

test('calls follow each other by the interval, and count the time without failures', async () => {
  const callback = jest.fn().mockImplementation(() => new Promise((done) => setTimeout(done, 400)));
  const poller = new Poller(callback);
  poller.start(9000);
  poller.start(1000, true);
  await pass(0);
  callback.mockRejectedValueOnce(new Error('once'));
  await pass(1400);
  expect(callback.mock.calls).toEqual([[0], [1000]]);
  await pass(1000);
  expect(callback.mock.calls).toEqual([[0], [1000], [1000]]);

  poller.reset();
  await pass(5000);
  expect(callback).toHaveBeenCalledTimes(3);
});

test.each(['start', 'resume'] as const)(
  'stopped during a call after %s, it stays still',
  async (how) => {
    const poller = new Poller(() => new Promise((done) => setTimeout(done, 500)));
    poller.start(1000, how === 'start');
    if (how === 'resume') void poller.resume();
    await pass(100);
    expect(poller.isRunning()).toBe(true);
    poller.stop();
    await pass(5000);
    expect(jest.getTimerCount()).toBe(0);
    expect(poller.isRunning()).toBe(false);
  },
);

import { AppState } from 'react-native';
import { keepOffersFresh } from './keepOffersFresh';

test('a rider who takes the phone out of the pocket sees what is on offer now', () => {
  jest.useFakeTimers();
  const listen = jest.spyOn(AppState, 'addEventListener');
  const refresh = jest.fn();
  const stop = keepOffersFresh(refresh);
  const change = listen.mock.lastCall![1];

  change('background');
  jest.setSystemTime(Date.now() + 660_000);
  change('active');
  expect(refresh).toHaveBeenCalledTimes(1);
  stop();
  expect(jest.getTimerCount()).toBe(0);
});

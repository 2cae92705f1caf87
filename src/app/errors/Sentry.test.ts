import { Constants } from '@/app/configuration/Constants';
import { crashReporter } from '@/device/crashReporter';
import { Sentry } from './Sentry';

jest.mock('@/device/crashReporter', () => ({
  crashReporter: { start: jest.fn(), setTags: jest.fn(), setExtra: jest.fn() },
}));
const reporter = jest.mocked(crashReporter);

test('reports need an address, and hold no call’s content', () => {
  Sentry.init();
  expect(reporter.start).not.toHaveBeenCalled();

  Constants.SENTRY_DSN = 'https://key@reports.example/1';
  Sentry.init();
  expect(reporter.start).toHaveBeenCalledTimes(1);

  const response = { status: 400, body: { name: 'BadCode', message: 'Wrong.' }, text: 'secret' };
  Sentry.setExtra('extra', Object.assign(new Error('x'), { request: {}, response }));
  const told = { status: 400, name: 'BadCode', message: 'Wrong.' };
  expect(reporter.setExtra).toHaveBeenCalledWith('extra', told);
});

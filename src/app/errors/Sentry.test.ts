import { runInAction } from 'mobx';
import { Constants } from '@/app/configuration/Constants';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { crashReporter } from '@/device/crashReporter';
import type { Organization } from '@/domain/records/Organization';
import type { Rider } from '@/domain/records/Rider';
import { Sentry } from './Sentry';

jest.mock('@/device/crashReporter', () => ({
  crashReporter: { start: jest.fn(), setUser: jest.fn(), setTags: jest.fn(), setExtra: jest.fn() },
}));
const reporter = jest.mocked(crashReporter);

test('reports name the rider from the completed sign-in until its end, and no call’s content', () => {
  Sentry.init();
  expect(reporter.start).not.toHaveBeenCalled();

  Constants.SENTRY_DSN = 'https://key@reports.example/1';
  Sentry.init();
  AuthenticatorHelper.setUserOrgToken('token');
  AuthenticatorHelper.optimisticallyUpdateRider({ id: 'r' } as Rider);
  expect(reporter.setUser).toHaveBeenLastCalledWith(null);
  runInAction(() => {
    AuthenticatorHelper.organization = { id: 'o', name: 'Pelimo' } as Organization;
  });
  const extra = { organizationId: 'o', organizationName: 'Pelimo' };
  expect(reporter.setUser).toHaveBeenLastCalledWith({ id: 'r', extra });
  AuthenticatorHelper.clear();
  expect(reporter.setUser).toHaveBeenLastCalledWith(null);

  const response = { status: 400, body: { name: 'BadCode', message: 'Wrong.' }, text: 'secret' };
  Sentry.setExtra('extra', Object.assign(new Error('x'), { request: {}, response }));
  const told = { status: 400, name: 'BadCode', message: 'Wrong.' };
  expect(reporter.setExtra).toHaveBeenCalledWith('extra', told);
});

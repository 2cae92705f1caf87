import { AlertHelper } from '@/app/alerts/AlertHelper';
import { HostStore } from '@/app/hosts/HostStore';
import { links } from '@/device/links';
import { version } from '../../../package.json';
import { shareStandIn } from '../../../test/standIn';
import { AppVersionHelper } from './AppVersionHelper';

const alert = jest.spyOn(AlertHelper, 'alert').mockImplementation();
const canOpen = jest.spyOn(links, 'canOpen').mockResolvedValue(true);
const open = jest.spyOn(links, 'open').mockResolvedValue(true);

const standIn = shareStandIn();
beforeAll(async () => {
  HostStore.setHost(standIn.global);
});
beforeEach(() => jest.clearAllMocks());

const support = (minVersion: string) =>
  standIn.control('PUT', 'scenarios/unsupportedVersion', { minVersion });

test.each([
  [version, false],
  [version.replace(/\d+$/, (patch) => `${Number(patch) + 1}`), true],
  [version.replace(/^\d+/, (major) => `${Number(major) + 7}`), true],
  ['0.99.99', false],
  ['', false],
  ['soon', false],
])('where %j is the oldest version served, the app is outdated: %s', async (oldest, expected) => {
  await support(oldest);
  await expect(AppVersionHelper.isAppOutdated()).resolves.toBe(expected);
});

test('one alert at a time asks for the update, again after each answer', async () => {
  await support('99.0.0');
  await Promise.all([AppVersionHelper.checkIsAppOutdated(), AppVersionHelper.checkIsAppOutdated()]);
  expect(alert).toHaveBeenCalledTimes(1);

  const [, , buttons] = alert.mock.calls[0]!;
  buttons?.[0]?.onPress?.();
  await Promise.resolve();
  expect(open).toHaveBeenCalledWith(expect.stringContaining('/store/apps/details?id='));
  await new Promise(setImmediate);

  canOpen.mockResolvedValueOnce(false);
  await AppVersionHelper.checkIsAppOutdated();
  expect(alert.mock.calls[1]?.[2]?.[0]?.text).toBe('OK');
});

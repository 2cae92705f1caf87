import { act, renderHook } from '@testing-library/react-native';
import { getActiveJourney } from '@/app/requests/journeys';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Journey } from '@/domain/records/Journey';
import type { Organization } from '@/domain/records/Organization';
import { JourneyStore } from './JourneyStore';
import { useActiveJourneyRefresher } from './useActiveJourneyRefresher';

jest.mock('@/app/requests/journeys');
jest.mock('@/app/errors/handleError');
const platform = jest.mocked(getActiveJourney);

const journey = (id: string) => ({ id, legs: [] }) as unknown as Journey;
const setFlags = (...featureFlags: string[]) => {
  AuthenticatorHelper.organization = { featureFlags } as Organization;
};
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('follows the active journey, through a lost answer, until the screen is gone', async () => {
  jest.useFakeTimers();
  platform.mockImplementation(async () => [journey('later'), journey('sooner')]);
  const { result, unmount } = await renderHook(useActiveJourneyRefresher);
  result.current();
  await pass(10_000);
  expect(platform).not.toHaveBeenCalled();

  setFlags('multimodal');
  result.current();
  await pass(0);
  const shown = JourneyStore.activeJourney;
  expect(shown?.id).toBe('later');
  platform.mockRejectedValueOnce(new Error('no answer'));
  await pass(10_000);
  expect(platform).toHaveBeenCalledTimes(3);
  expect(JourneyStore.activeJourney).toBe(shown);

  platform.mockResolvedValue([]);
  await pass(5000);
  expect(JourneyStore.activeJourney).toBeNull();
  await unmount();
  await pass(20_000);
  expect(platform).toHaveBeenCalledTimes(4);
});

import { act, renderHook } from '@testing-library/react-native';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import { ParseEstimateHelper } from '@/app/booking/ParseEstimateHelper';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { links } from '@/device/links';
import { useHomeUpdates } from './useHomeUpdates';

jest.mock('@/device/links', () => ({
  links: { getInitial: async () => null, subscribe: jest.fn(() => () => {}) },
}));

/** Finds the places of the trips that were asked for, in the order of the asking. */
const findPlaces: (() => void)[] = [];
jest
  .spyOn(ParseEstimateHelper, 'parseEstimate')
  .mockImplementation(
    (input) =>
      new Promise<EstimateInput>((resolve) => findPlaces.push(() => resolve({ ...input }))),
  );

const openTrip = jest.fn();
const hearLink = (serviceId: string) => {
  const point = (end: string) => `requested${end}Latitude=49&requested${end}Longitude=-123`;
  const trip = `https://rider/estimate?${point('Pickup')}&${point('Dropoff')}&serviceId=${serviceId}`;
  const [listener] = jest.mocked(links.subscribe).mock.lastCall!;
  listener({ url: `https://go.example/?link=${encodeURIComponent(trip)}` });
};

test('of two linked trips the newer one opens, and none once the rider has gone on', async () => {
  const { unmount } = await renderHook(() => useHomeUpdates(openTrip));
  // Only now, so that there was nothing to refresh.
  AuthenticatorHelper.setUserOrgToken('token');
  hearLink('older');
  hearLink('newer');
  await act(async () => findPlaces.reverse().forEach((find) => find()));
  expect(openTrip.mock.calls).toMatchObject([[{ serviceId: 'newer' }]]);

  hearLink('late');
  await unmount();
  await act(async () => findPlaces.forEach((find) => find()));
  expect(openTrip).toHaveBeenCalledTimes(1);
});

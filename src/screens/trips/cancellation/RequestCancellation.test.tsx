/*
 * Renders the cancellation screen for a ride in RequestStore and replaces that ride under it, to
 * see when the screen closes. Navigation is mocked, so closing shows as a call of goBack.
 */
import { act, render } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { RequestStore } from '@/app/rides/RequestStore';
import type { Request } from '@/domain/records/Request';
import { mappedRequest } from '../../../../test/mappedRequest';
import { RequestCancellation } from './RequestCancellation';

const mockGoBack = jest.fn();
// Jest lifts this call above the imports. The factory may name mockGoBack because of its "mock"
// prefix, and reads it only once useNavigation is called.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: () => ({ isFocused: () => true, goBack: mockGoBack }),
  useRoute: () => ({ params: { requestId: 'ride' } }),
}));

const endBy = (cancelledBy: string): Partial<Request> => ({
  status: 'cancelled',
  cancellationDetails: { cancelledBy } as Request['cancellationDetails'],
});
/**
 * Replaces the whole ride, so nothing carries over from an earlier call. The awaited act lets
 * effects finish before the next expectation.
 */
const hold = (fields: Partial<Request>) =>
  act(async () =>
    runInAction(() =>
      RequestStore.requestMap.set('ride', mappedRequest({ id: 'ride', ...fields })),
    ),
  );

test('closes when the ride fails, not while it confirms what the rider has cancelled', async () => {
  await hold({ status: 'accepted' });
  await render(<RequestCancellation />);
  // Both endings have the same status. Only cancelledBy tells them apart.
  await hold(endBy('rider'));
  expect(mockGoBack).not.toHaveBeenCalled();
  await hold(endBy('admin'));
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});

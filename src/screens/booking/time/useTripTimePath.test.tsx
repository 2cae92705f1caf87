import { act, renderHook } from '@testing-library/react-native';
import { useLocation, useNavigate } from 'react-router';
import { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { EstimateStore } from '@/app/booking/EstimateStore';
import { HomeRouter } from '@/app/navigation/HomeRouter';
import { useTripTimePath } from './useTripTimePath';

test('a rider who comes back for another time changes nothing else that they have chosen since', async () => {
  const stores = {
    estimateStore: new EstimateStore(),
    estimateInputStore: new EstimateInputStore(),
  };
  const { result } = renderHook(
    () => ({ ...useTripTimePath(stores), location: useLocation(), navigate: useNavigate() }),
    { wrapper: HomeRouter },
  );
  const submit = (ts: number) => act(async () => result.current.onSubmit(ts, 'leave'));
  const getInput = () => result.current.location.state.estimateInput;

  const state = { estimateInput: { paymentMethodId: 'visa' } };
  await act(async () => result.current.navigate('/schedule', { state }));
  await submit(100);
  expect(getInput()).toEqual({ paymentMethodId: 'visa', estimatedPickupTime: 100 });
  await act(async () => result.current.navigate(-1));
  await submit(200);
  expect(getInput()).toEqual({ estimatedPickupTime: 200 });
});

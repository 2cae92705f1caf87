import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { deletePaymentMethod, setDefaultPaymentMethod } from '@/app/requests/paymentMethods';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import { PaymentMethodControls } from './PaymentMethodControls';

jest.mock('@/app/requests/paymentMethods');
jest.mock('@/ui/confirmation/useConfirmAndLeave', () => ({ useConfirmAndLeave: jest.fn() }));

test('a card is not made the default while it is being removed', async () => {
  AuthenticatorHelper.setUserOrgToken('token');
  runInAction(() => (PaymentMethodStore.paymentMethods = [{ id: 'card' } as PaymentMethod]));
  jest.mocked(deletePaymentMethod).mockReturnValue(new Promise(() => {}));
  await render(<PaymentMethodControls paymentMethodId="card" />);

  await act(async () => fireEvent.press(screen.getByTestId('removePaymentMethod')));
  await act(async () => fireEvent.press(screen.getByTestId('makeDefaultPaymentMethod')));
  expect(deletePaymentMethod).toHaveBeenCalledTimes(1);
  expect(setDefaultPaymentMethod).not.toHaveBeenCalled();
});

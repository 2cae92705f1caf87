import { fireEvent, render, screen } from '@testing-library/react-native';
import { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { EstimateStore } from '@/app/booking/EstimateStore';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { PaymentMethodType } from '@/domain/records/PaymentMethodType';
import type { Rider } from '@/domain/records/Rider';
import { PaymentControl } from './PaymentControl';

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}));

test.each([
  ['cash', [{ id: 'cash', isDefault: true } as PaymentMethodType]],
  [null, []],
])(
  'who has chosen to pay in the vehicle (type: %s) does so to another destination, too',
  async (typeId, types) => {
    AuthenticatorHelper.optimisticallyUpdateRider({} as Rider);
    PaymentMethodTypeStore.paymentMethodTypes = types;
    const card = { paymentMethodId: 'visa', paymentMethodTypeId: null };
    const store = new EstimateInputStore();
    store.setEstimateInput(card);
    await render(
      <PaymentControl
        estimateStore={new EstimateStore()}
        estimateInputStore={store}
        estimatesUserInput={card}
        selectedService={null}
        isJourneySelected={false}
        isDisabled={false}
      />,
    );
    await fireEvent.press(screen.getByTestId('paymentMethodIconAction'));
    mockNavigate.mock.lastCall[1].onPaymentMethodPress(null);
    store.changePlaces(card);
    expect(store.estimateInput).toMatchObject({
      paymentMethodId: null,
      paymentMethodTypeId: typeId,
    });
  },
);

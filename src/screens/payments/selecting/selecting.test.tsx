import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { ScreenName } from '@/app/navigation/ScreenName';
import { links } from '@/device/links';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { PaymentMethodType } from '@/domain/records/PaymentMethodType';
import { SelectRequestPaymentMethodView } from './SelectRequestPaymentMethodView';
import { SelectRiderPaymentMethodView } from './SelectRiderPaymentMethodView';

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}));
jest.mock('@/device/links', () => ({ links: { open: jest.fn(async () => {}) } }));
const track = jest.spyOn(AnalyticsHelper, 'track').mockImplementation();

const types = [
  {
    id: 'cards',
    paymentProvider: { type: 'stripe', config: { clientSafe: {} } },
    configType: 'none',
  },
  { id: 'ticket', name: 'Ticket', paymentProvider: null, configType: 'ticket' },
  {
    id: 'pass',
    name: 'Regional pass',
    paymentProvider: null,
    configType: 'none',
    purchaseButtonEnabled: true,
    purchaseButtonText: 'Buy a pass',
    purchaseButtonLink: 'https://passes.example/',
  },
];
const card = {
  id: 'card',
  connectedAccountType: 'stripe',
  paymentMethodTypeId: 'cards',
  brand: 'visa',
  last4Digits: '4242',
};

const handleDismiss = jest.fn();
const handleNavigateAddPaymentMethod = jest.fn();
const navigation = { handleDismiss, handleNavigateAddPaymentMethod };

beforeAll(() => {
  PaymentMethodTypeStore.paymentMethodTypes = types as unknown as PaymentMethodType[];
});
beforeEach(() => {
  jest.clearAllMocks();
  PaymentMethodStore.clear();
  PaymentMethodStore.create(card as PaymentMethod);
});

const press = (text: string | RegExp) => act(async () => fireEvent.press(screen.getByText(text)));

test('a rider chooses how to pay for a ride', async () => {
  const store = new EstimateInputStore();
  store.setEstimateInput({});
  await render(
    <SelectRequestPaymentMethodView
      {...navigation}
      estimateInputStore={store}
      selectedService={null}
      onPaymentMethodPress={(selection) => store.setEstimateInput(selection)}
    />,
  );
  expect(screen.queryByText('Buy a pass')).toBeNull();
  await press('Regional pass');
  await press('Buy a pass');
  expect(links.open).toHaveBeenCalledWith('https://passes.example/');
  await press('My Tickets');
  expect(mockNavigate).toHaveBeenCalledWith(ScreenName.GroupAccount, {
    screen: ScreenName.ViewTickets,
  });

  await press('Visa • 4242');
  expect(store.estimateInput).toEqual({ paymentMethodId: 'card', paymentMethodTypeId: 'cards' });
  expect(screen.getByRole('menuitem', { selected: true })).toHaveTextContent(/Visa/);
  expect(handleDismiss).not.toHaveBeenCalled();
  await press('Confirm Payment Method');
  expect(handleDismiss).toHaveBeenCalledTimes(1);
  // No digits of a card.
  expect(track.mock.calls[0]?.[1]).toEqual({ paymentType: 'Visa' });

  await press('Add Payment Method');
  const [{ onPaymentMethodSuccessfullyAdded }] = handleNavigateAddPaymentMethod.mock.calls[0];
  await act(async () => onPaymentMethodSuccessfullyAdded('new'));
  expect(store.estimateInput).toEqual({ paymentMethodId: 'new', paymentMethodTypeId: null });
});

test('the picker of the rider’s methods closes once the choice is taken over', async () => {
  let takeOver = () => {};
  const onPaymentMethodPress = jest.fn(() => new Promise<void>((resolve) => (takeOver = resolve)));
  await render(
    <SelectRiderPaymentMethodView
      {...navigation}
      isCashEnabled={false}
      selectedPaymentMethodId={null}
      onPaymentMethodPress={onPaymentMethodPress}
    />,
  );
  await press('Visa • 4242');
  expect(onPaymentMethodPress).toHaveBeenCalledWith('card');
  expect(handleDismiss).not.toHaveBeenCalled();
  await act(async () => takeOver());
  expect(handleDismiss).toHaveBeenCalledTimes(1);
});

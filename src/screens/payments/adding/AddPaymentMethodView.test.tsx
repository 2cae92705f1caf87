import { render, screen } from '@testing-library/react-native';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import type { PaymentMethodType } from '@/domain/records/PaymentMethodType';
import { AddPaymentMethodView } from './AddPaymentMethodView';

test('a card provider that names no kinds takes cards', () => {
  const paymentProvider = { type: 'stripe', config: { clientSafe: { enabledMethods: null } } };
  PaymentMethodTypeStore.paymentMethodTypes = [{ paymentProvider } as PaymentMethodType];
  render(
    <AddPaymentMethodView
      handleDismiss={jest.fn()}
      handleDismissStack={jest.fn()}
      handleNavigateAddKavelo={jest.fn()}
      handleNavigateAddStripePaymentMethodSession={jest.fn()}
    />,
  );
  screen.getByText('Card');
});

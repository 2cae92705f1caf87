import { render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Organization } from '@/domain/records/Organization';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { PaymentMethodType } from '@/domain/records/PaymentMethodType';
import type { WalletTransaction } from '@/domain/records/WalletTransaction';
import { Time } from '@/domain/time/Time';
import { ViewWalletView } from './ViewWalletView';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));

const NOON = Date.UTC(2026, 2, 10, 12) / 1000;
const HOUR = 3600;
const wallet = { id: 'own', connectedAccountType: 'wallet', balance: 1250 } as PaymentMethod;

function show(
  transactions: Partial<WalletTransaction>[],
  canTopUpFromRider = true,
  transactionsWalletId = wallet.id,
): void {
  const paymentProvider = { type: 'wallet', config: { clientSafe: { canTopUpFromRider } } };
  jest.spyOn(Time, 'getNowTs').mockReturnValue(NOON);
  runInAction(() => {
    AuthenticatorHelper.organization = { currency: 'usd', timezone: 'UTC' } as Organization;
    PaymentMethodTypeStore.paymentMethodTypes = [{ paymentProvider } as PaymentMethodType];
    PaymentMethodStore.paymentMethods = transactions.length > 0 ? [wallet] : [];
    PaymentMethodStore.transactionsWalletId = transactionsWalletId;
    PaymentMethodStore.walletTransactions = transactions.map(
      (fields, at) => ({ id: `${at}`, createdAt: NOON - HOUR, ...fields }) as WalletTransaction,
    );
  });
  render(
    <ViewWalletView
      hasFailed={transactionsWalletId !== wallet.id}
      handleRetry={jest.fn()}
      handleNavigateViewAddBalance={jest.fn()}
      handleNavigateViewSetupAutoLoad={jest.fn()}
    />,
  );
}

test('trips to come are pending, and what a trip cost shows the trip’s time', () => {
  show([
    { type: 'spend', amountChanged: -250, tripRequestedPickupTs: NOON + HOUR },
    { type: 'spend', amountChanged: -100, tripRequestedPickupTs: NOON + 2 * HOUR },
    { type: 'spend', amountChanged: -300, tripRequestedPickupTs: NOON - 2 * HOUR },
    { type: 'spend', amountChanged: 40, tripRequestedPickupTs: NOON - 3 * HOUR },
    { type: 'topUp', amountChanged: 1000, tripRequestedPickupTs: null },
  ]);
  screen.getByText('$12.50');
  screen.getByText('Pending $3.50');
  screen.getByText('+$0.40');
  const times = screen.getAllByText(/^Tue, March 10, 2026/).map(({ children }) => children.join());
  expect(times.map((time) => /(\d+):00/.exec(time)?.[1])).toEqual(['13', '14', '10', '11', '11']);
});

test('what is pending stays open when the activity couldn’t be had', () => {
  const anotherWallet = 'another';
  show([{ type: 'spend', amountChanged: -250 }], true, anotherWallet);
  screen.getByText('$12.50');
  screen.getByText('Retry');
  expect(screen.queryByText(/Pending|Activity/)).toBeNull();
});

test.each([true, false])('a rider without a wallet can fill one if riders may: %s', (can) => {
  show([], can);
  screen.getByText('Pending $0.00');
  expect(screen.queryAllByRole('button')).toHaveLength(can ? 2 : 0);
  expect(screen.queryByText('Activity')).toBeNull();
});

import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { LegacyApiClient } from '@/app/requests/LegacyApiClient';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { ConnectedAccountType } from '@/domain/enumerations/ConnectedAccountType';
import { PaymentMethodBrand } from '@/domain/enumerations/PaymentMethodBrand';
import type { Organization } from '@/domain/records/Organization';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { PaymentMethodType } from '@/domain/records/PaymentMethodType';
import type { RequiredProviderTypes } from './PaymentMethodRow';
import { RiderPaymentMethodList } from './RiderPaymentMethodList';

jest.mock('@/app/requests/getApi', () => ({ getReadingApi: () => ({}) }));

const { Stripe, Kavelo, Wallet } = ConnectedAccountType;

const type = (id: string, provider: string | null, fields: object = {}) =>
  ({
    id,
    name: id,
    paymentProvider: provider && { type: provider },
    ...fields,
  }) as PaymentMethodType;
const method = (id: string, account: ConnectedAccountType, fields: Partial<PaymentMethod>) =>
  ({ id, connectedAccountType: account, paymentMethodTypeId: account, ...fields }) as PaymentMethod;

const topUp = { type: 'wallet', config: { clientSafe: { canTopUpFromRider: true } } };
const types = [
  type('Cash', null, { isDefault: true }),
  type('stripe', 'stripe'),
  type('kavelo', 'kavelo'),
  type('Travel wallet', 'wallet', { paymentProvider: topUp }),
];
const card = method('card', Stripe, { brand: PaymentMethodBrand.Unionpay, last4Digits: '4242' });
const transitCard = method('ic', Kavelo, { brand: PaymentMethodBrand.Kavelo, last4Digits: '2345' });
const wallet = method('own', Wallet, { brand: PaymentMethodBrand.Wallet, balance: 1250 });

const handleSelect = jest.fn();
const answer = jest.spyOn(LegacyApiClient, 'get');
beforeEach(() => answer.mockReturnValue(new Promise(() => {})));

function show(
  paymentMethods: PaymentMethod[],
  props: Partial<React.ComponentProps<typeof RiderPaymentMethodList>> = {},
) {
  runInAction(() => {
    AuthenticatorHelper.userOrgToken = 'token';
    AuthenticatorHelper.organization = { currency: 'cad' } as Organization;
    PaymentMethodStore.paymentMethods = paymentMethods;
    PaymentMethodTypeStore.paymentMethodTypes = types;
  });
  render(
    <RiderPaymentMethodList
      handleAddPaymentMethod={jest.fn()}
      onSelectPaymentMethod={handleSelect}
      {...props}
    />,
  );
}

const readRows = () =>
  screen.queryAllByRole('menuitem').map((row) => {
    const texts: string[] = [];
    const collect = (node: unknown) => {
      if (typeof node === 'string') texts.push(node);
      else for (const child of (node as { children?: unknown[] }).children ?? []) collect(child);
    };
    collect(row);
    return texts.join(', ');
  });

const noCard = ['Cash, Default', 'Travel wallet • $0.00'];

test.each<{ methods: PaymentMethod[]; required?: RequiredProviderTypes; rows: string[] }>([
  { methods: [], rows: noCard },
  {
    methods: [{ ...card, default: true }, transitCard, wallet],
    rows: ['Cash', 'UnionPay • 4242, Default', 'kavelo • 2345', 'Travel wallet • $12.50'],
  },
  { methods: [card, wallet], required: ['stripe'], rows: ['UnionPay • 4242'] },
  { methods: [card], required: ['default', 'wallet'], rows: noCard },
  { methods: [], required: ['kavelo'], rows: [] },
])(
  'of $methods.length methods, limited to $required, shows $rows',
  ({ methods, required, rows }) => {
    show(methods, { paymentMethodTypeRequired: required });
    expect(readRows()).toEqual(rows);
    const isEmpty = rows.length === 0;
    expect(screen.queryByText('No payment methods found') !== null).toBe(isEmpty);
    screen.getByTestId('addPaymentMethod');
  },
);

test('marks the chosen row, and takes no press on cash where it isn’t accepted', () => {
  show([card], { showSelected: true, selectedPaymentMethodId: null });
  expect(screen.getAllByRole('menuitem', { selected: true })).toHaveLength(1);

  screen.unmount();
  show([card], { showSelected: true, selectedPaymentMethodId: null, isCashEnabled: false });
  expect(screen.queryByTestId('selectedMethod')).toBeNull();
  fireEvent.press(screen.getByText('Cash'));
  expect(handleSelect).not.toHaveBeenCalled();
});

test('a wallet that waits for its first top-up can be opened, but not chosen to pay with', () => {
  show([card]);
  fireEvent.press(screen.getByText('Travel wallet • $0.00'));
  expect(handleSelect).toHaveBeenLastCalledWith(null, 'wallet');

  screen.unmount();
  handleSelect.mockClear();
  show([card], { showSelected: true });
  screen.getByText('Not Available');
  fireEvent.press(screen.getByText('Travel wallet • $0.00'));
  expect(handleSelect).not.toHaveBeenCalled();
});

test('offers a retry when the methods can’t be had, and none are known', async () => {
  answer.mockResolvedValue(undefined);
  show([]);
  const retry = await screen.findByTestId('retryButton');
  await waitFor(() => expect(retry).toBeEnabled());
  answer.mockResolvedValue({ status: 200, text: '', body: { data: [card], total: 1 } });
  fireEvent.press(retry);
  await screen.findByText('UnionPay • 4242');
  expect(screen.queryByTestId('retryButton')).toBeNull();
});

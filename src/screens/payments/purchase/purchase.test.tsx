import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { SelectRiderPaymentMethodParams } from '../selecting/SelectRiderPaymentMethod';
import { ConfirmPurchaseView } from './ConfirmPurchaseView';
import { ConfirmStripePaymentView } from './ConfirmStripePaymentView';
import { stripeConfirmIntentRedirectHTML } from './stripeConfirmIntentRedirectHTML';

/** The page in the web view, as the phone tells of it. */
const mockPage: { leadTo: (url: string) => void } = { leadTo: () => {} };
jest.mock('react-native-webview', () => ({
  WebView: (props: { onLoadStart: (event: object) => void }) => {
    mockPage.leadTo = (url) => props.onLoadStart({ nativeEvent: { url } });
    return null;
  },
}));

describe('the rider’s bank', () => {
  const SUCCESS = 'https://ride.example/success?stripe_confirm=success';
  const CANCEL = 'https://ride.example/cancel?stripe_confirm=cancel';

  test.each([
    { addresses: ['https://bank.example/', SUCCESS, CANCEL], outcome: true, isLeft: 1 },
    { addresses: [CANCEL, SUCCESS], outcome: false, isLeft: 1 },
    { addresses: ['https://bank.example/'], outcome: false, isLeft: 0 },
  ])('leads to $addresses: $outcome, told once', async ({ addresses, outcome, isLeft }) => {
    const onConfirmComplete = jest.fn();
    const handleDismiss = jest.fn();
    const view = await render(
      <ConfirmStripePaymentView
        stripePublicKey="key"
        clientSecret="secret"
        onConfirmComplete={onConfirmComplete}
        handleDismiss={handleDismiss}
      />,
    );
    await act(async () => addresses.forEach((address) => mockPage.leadTo(address)));
    await view.unmount();
    expect(onConfirmComplete.mock.calls).toEqual([[outcome]]);
    expect(handleDismiss).toHaveBeenCalledTimes(isLeft);
  });

  test('no key or secret can end the script of its page', () => {
    const html = stripeConfirmIntentRedirectHTML('</script>"', 'a\u2028b', 'account');
    expect(html.match(/<\/script>/g)).toHaveLength(2);
    expect(html).toContain(String.raw`Stripe("\u003c/script>\"", { stripeAccount: "account" })`);
    expect(html).toContain(String.raw`confirmCardPayment("a\u2028b")`);
  });
});

describe('the purchase sheet', () => {
  const card = { id: 'card', connectedAccountType: 'stripe', brand: 'visa', last4Digits: '4242' };
  const wallet = { id: 'wallet', connectedAccountType: 'wallet', brand: 'wallet' };
  const handleNavigateSelectPaymentMethod = jest.fn<void, [SelectRiderPaymentMethodParams]>();
  const handleDismiss = jest.fn();

  beforeEach(() => {
    jest.clearAllMocks();
    jest.useFakeTimers();
  });

  const open = async (defaultMethod: object, onPressPurchase: () => Promise<boolean>) => {
    PaymentMethodStore.clear();
    for (const method of [card, wallet]) {
      PaymentMethodStore.create({ ...method, default: method === defaultMethod } as PaymentMethod);
    }
    await render(
      <ConfirmPurchaseView
        title="A week"
        getPriceSubtitle={() => '$25.00'}
        terms="Seven days"
        confirmationText="Purchased"
        onPressPurchase={onPressPurchase}
        handleDismiss={handleDismiss}
        handleNavigateSelectPaymentMethod={handleNavigateSelectPaymentMethod}
        handleNavigateWebView={jest.fn()}
      />,
    );
  };
  const pressBuy = () => act(async () => fireEvent.press(screen.getByTestId('confirmPurchase')));

  test('takes only a card, and buys once however often the rider presses', async () => {
    let finish = (_hasBought: boolean) => {};
    const onPressPurchase = jest.fn(() => new Promise<boolean>((resolve) => (finish = resolve)));
    await open(wallet, onPressPurchase);
    await pressBuy();
    expect(onPressPurchase).not.toHaveBeenCalled();

    fireEvent.press(screen.getByText('Add Payment Method'));
    const [picker] = handleNavigateSelectPaymentMethod.mock.calls[0]!;
    expect(picker).toMatchObject({ isCashEnabled: false, paymentMethodTypeRequired: ['stripe'] });
    await act(async () => picker.onPaymentMethodPress('card'));
    screen.getByText('Visa • 4242');

    await act(async () => {
      fireEvent.press(screen.getByTestId('confirmPurchase'));
      fireEvent.press(screen.getByTestId('confirmPurchase'));
    });
    await pressBuy();
    expect(onPressPurchase.mock.calls).toEqual([['card']]);
    await act(async () => finish(true));
    expect(handleDismiss).not.toHaveBeenCalled();
    await act(async () => jest.advanceTimersByTimeAsync(1500));
    expect(handleDismiss).toHaveBeenCalledTimes(1);
  });

  test('stays open for another try when nothing was bought', async () => {
    const onPressPurchase = jest.fn(async () => false);
    await open(card, onPressPurchase);
    await pressBuy();
    await act(async () => jest.advanceTimersByTimeAsync(3000));
    expect(handleDismiss).not.toHaveBeenCalled();
    await pressBuy();
    expect(onPressPurchase).toHaveBeenCalledTimes(2);
  });

  test('takes the card that comes after it, and keeps it when another becomes the default', async () => {
    const onPressPurchase = jest.fn(async () => false);
    await open({}, onPressPurchase);
    screen.getByText('Add Payment Method');
    await act(async () => PaymentMethodStore.updateDefaultPaymentMethod('card'));
    screen.getByText('Visa • 4242');
    await act(async () => PaymentMethodStore.updateDefaultPaymentMethod('wallet'));
    await pressBuy();
    expect(onPressPurchase.mock.calls).toEqual([['card']]);
  });

  test('asks for another card when the chosen one was removed meanwhile', async () => {
    const onPressPurchase = jest.fn(async () => false);
    await open(card, onPressPurchase);
    await act(async () => PaymentMethodStore.delete('card'));
    screen.getByText('Add Payment Method');
    await pressBuy();
    expect(onPressPurchase).not.toHaveBeenCalled();
  });
});

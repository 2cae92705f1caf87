/*
 * Keeps a rider's wallet as a payment method with a balance, next to a list of the movements that
 * changed it. Top-ups, spending and refunds all go through move, which writes the balance and the
 * movement together; only seeding writes them by itself. The wallet is looked up anew for each
 * step, and made when a movement or an automatic top-up needs one. The automatic top-up is kept on
 * the wallet record, where spend reads it after taking the money.
 */
import { ConnectedAccountType } from '@/domain/enumerations/ConnectedAccountType';
import { PaymentFlow } from '@/domain/enumerations/PaymentFlow';
import { PaymentMethodBrand } from '@/domain/enumerations/PaymentMethodBrand';
import { PaymentMethodStatus } from '@/domain/enumerations/PaymentMethodStatus';
import { WalletTransactionType } from '@/domain/enumerations/WalletTransactionType';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { WalletAutoTopUp } from '@/domain/records/WalletAutoTopUp';
import type { WalletTransaction } from '@/domain/records/WalletTransaction';
import { cities, type City } from '../cities';
import type { RiderCall } from '../frame/Call';
import { flag, object, text, whole } from '../frame/checks';
import { fail } from '../frame/Failure';
import { newId } from '../frame/ids';
import { defineRecords, type Fresh, type Owner } from '../frame/Records';
import { route, type Family } from '../frame/route';
import type { World } from '../frame/World';
import { amountIn } from '../money';
import { cityOf } from './organizations';
import { addMethod, paymentMethods, refuseBadCard } from './payments';
import { paymentMethodTypes, paymentTypeId } from './paymentTypes';
import { seededOwner } from './riders';

const walletTransactions = defineRecords<WalletTransaction>({
  name: 'walletTransactions',
  word: 'movement',
  belongsTo: 'rider',
});

const autoTopUp = {
  paymentMethodId: text,
  amount: whole,
  triggerAmount: whole,
  hasRiderAgreed: flag,
};

/** The money that an organisation keeps for a rider. */
export const walletFamily: Family = {
  records: [walletTransactions],
  routes: [
    route('POST paymentMethods/wallet/addBalance', (call) => {
      const { amountToAdd, chargePaymentMethodId } = call.body(
        object({ amountToAdd: whole, chargePaymentMethodId: text }),
      );
      // The payment method must be one of the rider's own. This check and the limits below come
      // before move, so a refusal leaves the balance as it was.
      refuseBadCard(call.world, call.record(paymentMethods, chargePaymentMethodId));

      const owner = ownerOf(call);
      const before = findWallet(call.world, owner)?.balance ?? 0;
      const { minTopUp = 0, maxBalance = 0 } = limitsOf(call);
      // At least 1 is needed even without a minimum, which keeps out zero and negative amounts. A
      // maxBalance of 0 means no upper limit. With 800 in the wallet and a maximum of 1000, 200 is
      // accepted and 201 refused.
      if (amountToAdd < Math.max(1, minTopUp)) fail('ValidationError', 'This is too little.');
      if (maxBalance > 0 && before + amountToAdd > maxBalance) {
        fail('ValidationError', 'This is more than your wallet can hold.');
      }
      return { balance: move(call.world, owner, WalletTransactionType.TopUp, amountToAdd) };
    }),
    route('GET paymentMethods/{id}/walletTransactions', (call) => {
      // The result isn't used: movements belong to the rider and not to one payment method, so the
      // id serves only for this lookup.
      call.records(paymentMethods).get(call.params.id);
      return call.page(call.records(walletTransactions).all().reverse());
    }),
    route('POST paymentMethods/wallet/autoTopUp', (call) => {
      const { paymentMethodId, amount, triggerAmount, hasRiderAgreed } = call.body(
        object(autoTopUp),
      );
      if (!hasRiderAgreed) fail('ValidationError', 'Please agree to the automatic top-up.');
      call.records(paymentMethods).get(paymentMethodId);
      const created = { id: newId(), paymentMethodId, amount, triggerAmount, hasRiderAgreed };
      return setAutoTopUp(call, created);
    }),
    route('PATCH paymentMethods/wallet/autoTopUp/{id}', (call) => {
      const { paymentMethodId, amount, triggerAmount, hasRiderAgreed } = call.body(
        object(autoTopUp),
      );
      // The id is taken over from the present setting, so it stays valid after the change.
      const { id } = getAutoTopUp(call, call.params.id);
      return setAutoTopUp(call, { id, paymentMethodId, amount, triggerAmount, hasRiderAgreed });
    }),
    route('DELETE paymentMethods/wallet/autoTopUp/{id}', (call) => {
      // Called for its check: an id other than the present one fails before anything is cleared.
      getAutoTopUp(call, call.params.id);
      setAutoTopUp(call, null);
    }),
  ],
  seed(world, size) {
    if (size === 'empty') return;
    for (const city of cities) {
      const owner = seededOwner(city);
      const createdAt = world.clock.now - 60 * 86_400;
      const wallet = paymentMethods(world)
        .of(owner)
        .add({ ...emptyWallet(city), createdAt });

      // A top-up pays for the seven rides after it.
      const count = size === 'large' ? 120 : 12;
      // Adds up the movements, so that the balance written after the loop matches the list. Before
      // conversion by amountIn, eight movements leave 2500 - 7 * 350 = 50, and twelve leave 1500.
      let balance = 0;
      for (let at = 0; at < count; at++) {
        const isTopUp = at % 8 === 0;
        // Spreads the movements over 59 of the 60 days since the wallet was made, so none lies in
        // the future.
        const ts = createdAt + Math.round((at / count) * 59 * 86_400);
        const amountChanged = amountIn(city, isTopUp ? 2500 : -350);
        balance += amountChanged;
        walletTransactions(world)
          .of(owner)
          .add({
            type: isTopUp ? WalletTransactionType.TopUp : WalletTransactionType.Spend,
            amountChanged,
            createdAt: ts,
            tripRequestedPickupTs: isTopUp ? null : ts,
          });
      }
      paymentMethods(world).of(owner).change(wallet.id, { balance });
    }
  },
};

/**
 * Takes the amount, then tops up if what is left is at or below the trigger. With a balance of
 * 1000, an amount of 700, a trigger of 300 and a top-up of 2000, 300 is left and the wallet ends
 * at 2300. A rider without a wallet counts as having 0.
 */
export function spend(
  world: World,
  owner: Required<Owner>,
  amount: number,
  tripTs: number | null,
): void {
  const balance = findWallet(world, owner)?.balance ?? 0;
  if (balance < amount) fail('PaymentMethodError', 'There is not enough money in your wallet.');

  const left = move(world, owner, WalletTransactionType.Spend, -amount, tripTs);
  const top = findWallet(world, owner)?.walletAutoTopUp;
  // Tops up once for each spend, so a small top-up may leave the balance at or below the trigger
  // until the next one.
  if (top && left <= top.triggerAmount) {
    move(world, owner, WalletTransactionType.AutoTopUp, top.amount);
  }
}

/**
 * The amount is given as a positive number, since move adds it with the sign it has.
 */
export const refundToWallet = (world: World, owner: Required<Owner>, amount: number) =>
  move(world, owner, WalletTransactionType.Refund, amount);

/** Makes the wallet when there is none, and tells its new balance. */
function move(
  world: World,
  owner: Required<Owner>,
  type: WalletTransactionType,
  amountChanged: number,
  tripRequestedPickupTs: number | null = null,
): number {
  const own = paymentMethods(world).of(owner);
  const wallet =
    findWallet(world, owner) ?? addMethod(own, emptyWallet(cityOf(owner.organizationId)));
  // The signed amount is added without a floor or a limit; spend and the top-up route check theirs
  // before they call.
  const balance = (wallet.balance ?? 0) + amountChanged;
  own.change(wallet.id, { balance });
  walletTransactions(world).of(owner).add({ type, amountChanged, tripRequestedPickupTs });
  return balance;
}

/**
 * A wallet that is no longer valid is passed over, so the next movement makes a new one beside it.
 */
const findWallet = (world: World, owner: Required<Owner>) =>
  paymentMethods(world)
    .of(owner)
    .all()
    .find((method) => method.connectedAccountType === 'wallet' && method.status === 'valid');

function limitsOf(call: RiderCall) {
  const type = call.record(
    paymentMethodTypes,
    paymentTypeId({ organizationId: call.organizationId }, 'wallet'),
  );
  const provider = type.paymentProvider;
  // The limits come from the organisation's wallet payment type. With another kind of provider
  // this throws, and no balance is added.
  return provider?.type === 'wallet'
    ? provider.config.clientSafe
    : fail('NotFoundError', 'There is no wallet here.');
}

function getAutoTopUp(call: RiderCall, id: string): WalletAutoTopUp {
  const found = findWallet(call.world, ownerOf(call))?.walletAutoTopUp;
  // One answer covers no wallet, no setting and a different id, since a missing setting has no id
  // that could match.
  return found?.id === id ? found : fail('NotFoundError', 'There is no automatic top-up.');
}

/**
 * Replaces the whole setting, or clears it with null. It is stored on the wallet, so a rider
 * without one gets an empty wallet first.
 */
function setAutoTopUp<T extends WalletAutoTopUp | null>(call: RiderCall, walletAutoTopUp: T): T {
  const wallet =
    findWallet(call.world, ownerOf(call)) ??
    addMethod(call.records(paymentMethods), emptyWallet(cityOf(call.organizationId)));
  call.records(paymentMethods).change(wallet.id, { walletAutoTopUp });
  return walletAutoTopUp;
}

const ownerOf = ({ organizationId, riderId }: RiderCall) => ({ organizationId, riderId });

/**
 * Its account type and status are the ones findWallet looks for; if they differed, a new wallet
 * would not be found again.
 */
const emptyWallet = (city: City): Fresh<PaymentMethod> => ({
  default: false,
  status: PaymentMethodStatus.Valid,
  connectedAccountType: ConnectedAccountType.Wallet,
  brand: PaymentMethodBrand.Wallet,
  paymentMethodTypeId: paymentTypeId(city, 'wallet'),
  supportedPaymentFlows: [PaymentFlow.ServerHandled],
  balance: 0,
  walletAutoTopUp: null,
});

/*
 * Settles a paid action with an earlier charge, with a stored payment method, or not at all when
 * neither is named. pay returns when the payment is accepted and refuses through fail. A charge is
 * marked as used and a wallet goes through spend, while a card is only checked.
 */
import { ChargeStatus } from '@/domain/enumerations/ChargeStatus';
import { PaymentMethodStatus } from '@/domain/enumerations/PaymentMethodStatus';
import { charges, confirmedDigits, paymentMethods, refuseBadCard } from './families/payments';
import { spend } from './families/wallet';
import { nullable, optional, text } from './frame/checks';
import { fail } from './frame/Failure';
import type { Owner } from './frame/Records';
import type { World } from './frame/World';

/** A paid action names one of the two. */
export const payment = { paymentMethodId: optional(nullable(text)), chargeId: optional(text) };
type Payment = { paymentMethodId?: string | null; chargeId?: string };

/** Takes the money for something that the rider buys, or refuses. Without a method the driver takes it. */
export function pay(
  world: World,
  owner: Required<Owner>,
  { paymentMethodId, chargeId }: Payment,
  { amount, tripTs = null }: { amount: number; tripTs?: number | null },
): void {
  if (chargeId) return payWithCharge(world, owner, chargeId, amount);
  // Stands before the lookup, so something free passes even if the method named is gone.
  if (!paymentMethodId || amount === 0) return;

  const method = paymentMethods(world).of(owner).find(paymentMethodId);
  if (method?.status !== PaymentMethodStatus.Valid) {
    return fail('PaymentMethodError', 'This payment method is no longer there.');
  }
  // A wallet is done here; the checks that follow are for cards.
  if (method.connectedAccountType === 'wallet') return spend(world, owner, amount, tripTs);
  refuseBadCard(world, method);
  if (method.last4Digits === confirmedDigits) {
    fail('PaymentMethodError', 'Your bank wants you to confirm this payment.');
  }
}

/** What is paid with a charge keeps the method that was charged. */
export const methodOf = (
  world: World,
  owner: Required<Owner>,
  { paymentMethodId, chargeId }: Payment,
): string | null =>
  paymentMethodId ?? (chargeId && charges(world).of(owner).find(chargeId)?.paymentMethodId) ?? null;

function payWithCharge(
  world: World,
  owner: Required<Owner>,
  chargeId: string,
  amount: number,
): void {
  const own = charges(world).of(owner);
  const charge = own.find(chargeId);
  if (!charge || charge.isUsed || charge.status !== ChargeStatus.Succeeded) {
    return fail('PaymentMethodError', 'This payment can’t be used.');
  }
  // A charge may be larger than the price: one of 500 pays for 450 and is then used up as a whole.
  if (charge.amount < amount) {
    fail('InsufficientChargeError', 'The price has changed in the meantime.');
  }
  // Comes last so that a refused charge stays unused. This relies on fail not returning.
  own.change(chargeId, { isUsed: true });
}

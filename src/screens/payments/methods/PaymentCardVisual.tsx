import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import { CreditCardView } from './CreditCardView';

/** The rider's card, as it looks in their hand. */
export const PaymentCardVisual = ({ paymentMethod }: { paymentMethod: PaymentMethod }) => (
  <CreditCardView
    lastFourCardDigits={paymentMethod.last4Digits ?? '****'}
    paymentMethod={paymentMethod}
    expiryDate={getExpiryDate(paymentMethod)}
  />
);

/** As on the card: "03/27". */
function getExpiryDate({ expiryMonth, expiryYear }: PaymentMethod): string {
  if (!expiryMonth || !expiryYear) return '';
  return `${String(expiryMonth).padStart(2, '0')}/${String(expiryYear).slice(2, 4)}`;
}

import { PaymentMethodBrand } from '@/domain/enumerations/PaymentMethodBrand';

/** A tip is charged after the ride, which only the card provider and the rider's wallet allow. */
const WITHOUT_TIPS: readonly PaymentMethodBrand[] = [
  PaymentMethodBrand.Kavelo,
  PaymentMethodBrand.Vemmo,
];

export class PaymentMethodUtils {
  static isTippingSupported(brand: PaymentMethodBrand): boolean {
    return !WITHOUT_TIPS.includes(brand);
  }
}

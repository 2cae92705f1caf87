import { st } from '@/app/texts/st';
import { DiscountType } from '@/domain/enumerations/DiscountType';

export class DiscountNameRenderer {
  static getDiscountName(type: DiscountType): string {
    const { promo, timeBasedPass, storedValuePass, discount } = st.screens.discountDetails;
    switch (type) {
      case DiscountType.Promo:
        return promo();
      case DiscountType.TimeBased:
        return timeBasedPass();
      case DiscountType.StoredValue:
        return storedValuePass();
      default:
        // The platform may know kinds that this app doesn't.
        return `${discount()} • ${toCapitalCase(type)}`;
    }
  }
}

/** "loyaltyBonus2026Extra" becomes "Loyalty Bonus2026 Extra". */
const toCapitalCase = (value: string): string =>
  value
    .replace(/([a-z\d])(?=[A-Z])/g, '$1 ')
    .split(/[^A-Za-z\d]+/)
    .filter(Boolean)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');

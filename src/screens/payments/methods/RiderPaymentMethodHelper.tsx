import type { ReactElement } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import { ConnectedAccountType } from '@/domain/enumerations/ConnectedAccountType';
import { PaymentMethodBrand } from '@/domain/enumerations/PaymentMethodBrand';
import { Images } from '@/ui/pictures/Images';
import { SvgIcon } from '@/ui/pictures/SvgIcon';
import { SvgIconWrapper } from '@/ui/pictures/SvgIconWrapper';
import type { PaymentMethodRow, PaymentMethodRowBrand } from './PaymentMethodRow';
import { VirtualConnectedAccountType } from './VirtualConnectedAccountType';

interface BrandRow {
  name: string;
  /** Under which a drawn card finds its logo. */
  cardViewKey?: string;
  image?: ImageSourcePropType;
  icon?: SvgIcon;
}

/** How riders know the kinds of payment methods. */
export const RiderPaymentMethodHelperBrandTable: Record<PaymentMethodRowBrand, BrandRow> = {
  // Named after the organisation's own way to pay.
  [VirtualConnectedAccountType.Default]: { name: '', image: Images.wallet },
  [PaymentMethodBrand.Wallet]: { name: 'Wallet', image: Images.wallet },
  [PaymentMethodBrand.Unknown]: { name: 'Unknown', image: Images.creditCard },
  [PaymentMethodBrand.Visa]: { name: 'Visa', cardViewKey: 'visa', image: Images.creditCard },
  [PaymentMethodBrand.MasterCard]: {
    name: 'Mastercard',
    cardViewKey: 'master-card',
    image: Images.creditCard,
  },
  [PaymentMethodBrand.Amex]: {
    name: 'Amex',
    cardViewKey: 'american-express',
    image: Images.creditCard,
  },
  [PaymentMethodBrand.Discover]: {
    name: 'Discover',
    cardViewKey: 'discover',
    image: Images.creditCard,
  },
  [PaymentMethodBrand.Jcb]: { name: 'JCB', cardViewKey: 'jcb', image: Images.creditCard },
  [PaymentMethodBrand.Diners]: {
    name: 'Diners Club',
    cardViewKey: 'diners-club',
    image: Images.creditCard,
  },
  [PaymentMethodBrand.Unionpay]: { name: 'UnionPay', image: Images.creditCard },
  [PaymentMethodBrand.Sepa]: { name: 'SEPA', cardViewKey: 'sepa', icon: SvgIcon.SepaIcon },
  [PaymentMethodBrand.Kavelo]: {
    name: st.screens.addPaymentMethod.kavelo(),
    cardViewKey: 'kavelo',
    icon: SvgIcon.KaveloIcon,
  },
  [PaymentMethodBrand.Vemmo]: { name: 'Vemmo', image: Images.creditCard },
};

export class RiderPaymentMethodHelper {
  /** The brand and the last digits, as in "Visa • 4242"; the wallet's name and what is in it. */
  static getShortPaymentMethodName(method: PaymentMethodRow): string {
    const { connectedAccountType, brand, last4Digits, balance } = method;
    if (connectedAccountType === VirtualConnectedAccountType.Default) {
      return (
        PaymentMethodTypeStore.defaultPaymentMethodType?.name ??
        st.screens.selectPaymentMethod.cashTitle()
      );
    }

    const { name } = findBrand(brand);
    if (connectedAccountType !== ConnectedAccountType.Wallet) {
      return `${name} • ${last4Digits ?? ''}`;
    }

    const { currency } = AuthenticatorHelper.getOrganization();
    const walletName = PaymentMethodTypeStore.walletPaymentMethodType?.name ?? name;
    return `${walletName} • ${CurrencyHelper.format(balance || 0, currency)}`;
  }

  static getCardViewIconKey({ brand }: Pick<PaymentMethodRow, 'brand'>): string | undefined {
    return findBrand(brand).cardViewKey;
  }

  static getIconForPaymentMethod({
    brand,
  }: Pick<PaymentMethodRow, 'brand'>): ImageSourcePropType | undefined {
    return findBrand(brand).image;
  }

  static getIconComponentForPaymentMethod({
    brand,
  }: Pick<PaymentMethodRow, 'brand'>): ReactElement | undefined {
    const { icon } = findBrand(brand);
    return icon === undefined ? undefined : (
      <SvgIconWrapper icon={icon} widthFixed={50} heightFixed={30} />
    );
  }

  /** The row that stands for the organisation's default way to pay. */
  static buildDefaultPaymentMethod(isDefault: boolean): PaymentMethodRow {
    return {
      id: null,
      default: isDefault,
      connectedAccountType: VirtualConnectedAccountType.Default,
      brand: VirtualConnectedAccountType.Default,
      last4Digits: '',
    };
  }
}

/** A later version of the platform may know more brands. */
const findBrand = (brand: PaymentMethodRowBrand): BrandRow =>
  RiderPaymentMethodHelperBrandTable[brand] ??
  RiderPaymentMethodHelperBrandTable[PaymentMethodBrand.Unknown];

import { observer } from 'mobx-react-lite';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { ServiceStore } from '@/app/services/ServiceStore';
import type { ConnectedAccountType } from '@/domain/enumerations/ConnectedAccountType';
import { PaymentMethodBrand } from '@/domain/enumerations/PaymentMethodBrand';
import type { AddPaymentMethodParams } from '../adding/AddPaymentMethod';
import { useAddPaymentMethod } from '../adding/useAddPaymentMethod';
import type { PaymentMethodRowBrand } from './PaymentMethodRow';
import type { PaymentMethodParams } from './PaymentMethodParams';
import { RiderPaymentMethodList } from './RiderPaymentMethodList';

interface Props {
  handleNavigateViewDefaultPaymentMethod: () => void;
  handleNavigateViewCreditCard: (params: PaymentMethodParams) => void;
  handleNavigateViewSepa: (params: PaymentMethodParams) => void;
  handleNavigateViewKavelo: (params: PaymentMethodParams) => void;
  handleNavigateViewWallet: () => void;
  handleNavigateAddPaymentMethod: (params: AddPaymentMethodParams) => void;
}

export const RiderPaymentMethodsView = observer((props: Props) => {
  const { handleNavigateAddPaymentMethod } = props;
  const adding = useAddPaymentMethod({ handleNavigateAddPaymentMethod });

  const handleSelect = (id: string | null, brand: PaymentMethodRowBrand) => {
    if (brand === PaymentMethodBrand.Wallet) props.handleNavigateViewWallet();
    else if (id === null) props.handleNavigateViewDefaultPaymentMethod();
    else openMethod(id);
  };

  const openMethod = (paymentMethodId: string) => {
    const method = PaymentMethodStore.getPaymentMethodById(paymentMethodId);
    if (!method) return;

    const isBankAccount = method.brand === PaymentMethodBrand.Sepa;
    const screens: Record<ConnectedAccountType, ((params: PaymentMethodParams) => void) | null> = {
      stripe: isBankAccount ? props.handleNavigateViewSepa : props.handleNavigateViewCreditCard,
      kavelo: props.handleNavigateViewKavelo,
      vemmo: null,
      wallet: props.handleNavigateViewWallet,
    };
    screens[method.connectedAccountType]?.({ paymentMethodId });
  };

  return (
    <RiderPaymentMethodList
      {...adding}
      onSelectPaymentMethod={handleSelect}
      isCashEnabled={!ServiceStore.isRiderPaymentMethodRequired}
    />
  );
});

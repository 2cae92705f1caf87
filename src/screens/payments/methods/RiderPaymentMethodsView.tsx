import { observer } from 'mobx-react-lite';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { ServiceStore } from '@/app/services/ServiceStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { ConnectedAccountType } from '@/domain/enumerations/ConnectedAccountType';
import { PaymentMethodBrand } from '@/domain/enumerations/PaymentMethodBrand';
import { PaymentProviderType } from '@/domain/enumerations/PaymentProviderType';
import type { AddPaymentMethodParams } from '../adding/AddPaymentMethod';
import { useMobileStripePayment } from '../adding/useMobileStripePayment';
import type { PaymentMethodRowBrand } from './PaymentMethodRow';
import type { PaymentMethodParams } from './PaymentMethodParams';
import { RiderPaymentMethodList } from './RiderPaymentMethodList';
import { showSetDefaultPaymentMethodModal } from './showSetDefaultPaymentMethodModal';

interface Props {
  handleNavigateViewDefaultPaymentMethod: () => void;
  handleNavigateViewCreditCard: (params: PaymentMethodParams) => void;
  handleNavigateViewSepa: (params: PaymentMethodParams) => void;
  handleNavigateViewKavelo: (params: PaymentMethodParams) => void;
  handleNavigateViewWallet: () => void;
  handleNavigateAddPaymentMethod: (params: AddPaymentMethodParams) => void;
}

export const RiderPaymentMethodsView = observer((props: Props) => {
  const { loading, openPaymentSheet } = useMobileStripePayment({
    onSuccess: showSetDefaultPaymentMethodModal,
  });

  const handleSelect = (id: string | null, brand: PaymentMethodRowBrand) => {
    if (brand === PaymentMethodBrand.Wallet) props.handleNavigateViewWallet();
    else if (id === null) props.handleNavigateViewDefaultPaymentMethod();
    else openMethod(id);
  };

  const openMethod = (paymentMethodId: string) => {
    const method = PaymentMethodStore.getPaymentMethodById(paymentMethodId);
    if (method?.connectedAccountType === ConnectedAccountType.Kavelo) {
      props.handleNavigateViewKavelo({ paymentMethodId });
    } else if (method?.connectedAccountType === ConnectedAccountType.Stripe) {
      const isAccount = method.brand === PaymentMethodBrand.Sepa;
      const open = isAccount ? props.handleNavigateViewSepa : props.handleNavigateViewCreditCard;
      open({ paymentMethodId });
    }
  };

  const handleAdd = () => {
    const providers = PaymentMethodTypeStore.getAllPaymentProvidersType();
    const isStripeAlone = providers.length === 1 && providers[0] === PaymentProviderType.Stripe;
    const hasSheet = AuthenticatorHelper.hasFeatureFlag(FeatureFlag.RiderStripePaymentSDK);
    if (isStripeAlone && hasSheet && !loading) void openPaymentSheet();
    else props.handleNavigateAddPaymentMethod({});
  };

  return (
    <RiderPaymentMethodList
      handleAddPaymentMethod={handleAdd}
      onSelectPaymentMethod={handleSelect}
      isCashEnabled={!ServiceStore.isRiderPaymentMethodRequired}
    />
  );
});

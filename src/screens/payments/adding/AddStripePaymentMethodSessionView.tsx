import { observer } from 'mobx-react-lite';
import { PaymentFlowHelper } from '@/app/payments/PaymentFlowHelper';
import type { AddStripePaymentMethodSessionParams } from './AddStripePaymentMethodSession';
import { ErrorView } from './ErrorView';
import { fetchAddedStripeMethod } from './fetchAddedStripeMethod';
import { StripeSessionView } from './StripeSessionView';

type Props = AddStripePaymentMethodSessionParams & { handleDismiss: () => void };

/** Adds a card or an account on the card provider's own page. */
export const AddStripePaymentMethodSessionView = observer(
  ({ stripeMethodType, onPaymentMethodSuccessfullyAdded, handleDismiss }: Props) => {
    const publishableKey = PaymentFlowHelper.getStripePublishableKey();
    if (!publishableKey) return <ErrorView />;

    const handleSuccess = async () => {
      const added = await fetchAddedStripeMethod();
      // What follows is a question, and whoever dismisses it must not find an empty screen.
      handleDismiss();
      if (added) await onPaymentMethodSuccessfullyAdded(added.id);
    };

    return (
      <StripeSessionView
        stripeMethodType={stripeMethodType}
        publishableKey={publishableKey}
        stripeAccountId={PaymentFlowHelper.getStripeAccountId()}
        onSuccess={handleSuccess}
        onCancel={handleDismiss}
      />
    );
  },
);

import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { PaymentFlowHelper } from '@/app/payments/PaymentFlowHelper';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import type { AddStripePaymentMethodSessionParams } from './AddStripePaymentMethodSession';
import { ErrorView } from './ErrorView';
import { fetchAddedStripeMethod } from './fetchAddedStripeMethod';
import { StripeSessionView } from './StripeSessionView';

type Props = AddStripePaymentMethodSessionParams & { handleDismiss: () => void };

/** Adds a card or an account on the card provider's own page. */
export const AddStripePaymentMethodSessionView = observer(
  ({ stripeMethodType, onPaymentMethodSuccessfullyAdded, handleDismiss }: Props) => {
    const [formerMethods] = useState(() => PaymentMethodStore.paymentMethods);
    const publishableKey = PaymentFlowHelper.getStripePublishableKey();
    if (!publishableKey) return <ErrorView />;

    const handleSuccess = async () => {
      const added = await fetchAddedStripeMethod(formerMethods);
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

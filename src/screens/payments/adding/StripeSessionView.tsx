import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { handleSilently } from '@/app/errors/handleSilently';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import type { StripePaymentMethodType } from '@/domain/enumerations/StripePaymentMethodType';
import { ErrorView } from './ErrorView';
import { StripeCheckout } from './StripeCheckout';
import { StripeSessionLoadingIndicator } from './StripeSessionLoadingIndicator';

interface Props {
  stripeMethodType: StripePaymentMethodType;
  publishableKey: string;
  stripeAccountId: string | null;
  onSuccess: () => unknown;
  onCancel: () => unknown;
}

/** Opens one session of the card provider's page for each visit. */
export const StripeSessionView = ({
  stripeMethodType,
  publishableKey,
  stripeAccountId,
  onSuccess,
  onCancel,
}: Props) => {
  const [sessionId, setSessionId] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    PaymentMethodStore.createStripeSession(stripeMethodType).then(
      setSessionId,
      (error: unknown) => {
        handleSilently(error);
        setHasFailed(true);
      },
    );
    // eslint-disable-next-line react-hooks/exhaustive-deps -- A second session would start the rider over.
  }, []);

  if (hasFailed) return <ErrorView />;
  if (!sessionId) return <StripeSessionLoadingIndicator />;

  return (
    <View style={styles.page}>
      <StripeCheckout
        stripePublicKey={publishableKey}
        checkoutSessionInput={{ sessionId }}
        options={{ stripeAccount: stripeAccountId }}
        onSuccess={onSuccess}
        onCancel={onCancel}
        // The rider waits here for the list that holds the new method.
        renderOnComplete={() => <StripeSessionLoadingIndicator />}
      />
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, paddingTop: 20 } });

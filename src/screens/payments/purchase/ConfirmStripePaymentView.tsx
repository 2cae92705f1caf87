import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ConfirmStripePaymentParams } from '@/app/navigation/RootNavigation';
import { StripeConfirmIntentWebView } from './StripeConfirmIntentWebView';

type Props = ConfirmStripePaymentParams & { handleDismiss: () => void };

export const ConfirmStripePaymentView = ({ onConfirmComplete, handleDismiss, ...page }: Props) => {
  const isReported = useRef(false);

  const report = (isConfirmed: boolean) => {
    if (isReported.current) return;
    isReported.current = true;
    onConfirmComplete(isConfirmed);
  };
  const end = (isConfirmed: boolean) => {
    // The page may tell its end more than once; going back twice would close another screen.
    if (isReported.current) return;
    report(isConfirmed);
    handleDismiss();
  };

  // However the screen goes away, whoever waits for the payment hears of it.
  // eslint-disable-next-line react-hooks/exhaustive-deps -- Only the end of the screen counts.
  useEffect(() => () => report(false), []);

  return (
    <View style={styles.screen}>
      <StripeConfirmIntentWebView
        {...page}
        onSuccess={() => end(true)}
        onCancel={() => end(false)}
      />
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });

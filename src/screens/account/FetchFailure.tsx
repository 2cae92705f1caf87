import { StyleSheet, View } from 'react-native';
import { readServerError } from '@/app/errors/readFailure';
import { RetryButton } from '@/ui/buttons/RetryButton';

/** Where there would be something to read, had it been fetched. */
export const FetchFailure = ({
  error,
  onRetry,
}: {
  error?: unknown;
  onRetry: () => Promise<void>;
}) => (
  <View style={styles.padded}>
    <RetryButton
      onRetryPress={onRetry}
      isLoading={false}
      message={readServerError(error).message}
    />
  </View>
);

const styles = StyleSheet.create({ padded: { padding: 16 } });

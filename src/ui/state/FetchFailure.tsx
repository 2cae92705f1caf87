import { StyleSheet, View } from 'react-native';
import { readServerError } from '@/app/errors/readFailure';
import { RetryButton } from '@/ui/buttons/RetryButton';
import type { Fetched } from './useFetched';

type Props = Partial<Pick<Fetched<unknown>, 'error' | 'isRetrying'>> &
  Pick<Fetched<unknown>, 'refresh'> & {
    /** For a server that said nothing. Without it the rider reads that there is no connection. */
    message?: string;
  };

/** Where there would be something to read, had it been fetched. */
export const FetchFailure = ({ error, isRetrying = false, refresh, message }: Props) => (
  <View style={styles.padded}>
    <RetryButton
      onRetryPress={refresh}
      isLoading={isRetrying}
      message={readServerError(error).message ?? message}
    />
  </View>
);

const styles = StyleSheet.create({ padded: { padding: 16 } });

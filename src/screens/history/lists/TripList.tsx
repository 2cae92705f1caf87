import { type ReactElement, useCallback } from 'react';
import { ActivityIndicator, FlatList, type NativeScrollEvent, StyleSheet } from 'react-native';
import { FetchFailure } from '@/ui/state/FetchFailure';
import { colors } from '@/ui/theme/colors';
import { lightColors } from '@/ui/theme/lightColors';
import { TripListItem } from './TripListItem';
import type { Trip } from './useFetchTrips';

interface Props {
  data: readonly Trip[];
  /** Asked for the next page, or again for one that failed. */
  onEndReached: () => Promise<void>;
  refreshing: boolean;
  hasFailed: boolean;
  onItemPress: (trip: Trip) => void;
  /** What shows when there are no rows. */
  renderEmptyList?: () => ReactElement | null;
  testID?: string;
}

export const TripList = ({
  data,
  onEndReached,
  refreshing,
  hasFailed,
  onItemPress,
  renderEmptyList,
  testID,
}: Props) => {
  const renderItem = useCallback(
    ({ item }: { item: Trip }) => <TripListItem trip={item} onPress={onItemPress} />,
    [onItemPress],
  );

  return (
    <FlatList
      data={data}
      keyExtractor={({ id }) => id}
      renderItem={renderItem}
      // The end is also reported when the height changes, as it does after a failed page: asking
      // again then would go on for ever.
      onEndReached={() => {
        if (!hasFailed) void onEndReached();
      }}
      onScrollEndDrag={({ nativeEvent }) => {
        if (hasFailed && isNearEnd(nativeEvent)) void onEndReached();
      }}
      onEndReachedThreshold={END_DISTANCE}
      ListEmptyComponent={renderEmptyList?.()}
      ListFooterComponent={
        <>
          {refreshing && <ActivityIndicator color={lightColors.spinner} style={styles.spinner} />}
          {hasFailed && <FetchFailure refresh={onEndReached} />}
        </>
      }
      testID={testID}
      style={styles.list}
    />
  );
};

/** The next page is fetched this far from the end, as a share of the list's height. */
const END_DISTANCE = 0.7;

const isNearEnd = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentSize.height - contentOffset.y - layoutMeasurement.height <=
  END_DISTANCE * layoutMeasurement.height;

const styles = StyleSheet.create({
  list: { backgroundColor: colors.gray4 },
  spinner: { marginVertical: 25 },
});

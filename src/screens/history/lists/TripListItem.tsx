import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Images } from '@/ui/pictures/Images';
import { TouchableListItemWrapper } from '@/ui/settings/TouchableListItemWrapper';
import { colors } from '@/ui/theme/colors';
import { describeTrip } from './describeTrip';
import { TripArrivalText } from './TripArrivalText';
import type { Trip } from './useFetchTrips';

interface Props {
  trip: Trip;
  onPress: (trip: Trip) => void;
}

/** A long list is drawn anew with every page: rows that show already stay as they are. */
export const TripListItem = memo(({ trip, onPress }: Props) => (
  <TouchableListItemWrapper onPress={() => onPress(trip)} style={styles.row}>
    <View style={styles.trip}>
      <TripArrivalText {...describeTrip(trip)} />
    </View>
    <Image aria-hidden source={Images.rightArrow} />
  </TouchableListItemWrapper>
));
TripListItem.displayName = 'TripListItem';

const styles = StyleSheet.create({
  trip: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGray,
  },
});

import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ONGOING_REQUEST_STATUS } from '@/app/rides/requestStatuses';
import { st } from '@/app/texts/st';
import { ListJourneyType } from '@/domain/enumerations/ListJourneyType';
import { OrderDirection } from '@/domain/enumerations/OrderDirection';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { lightColors } from '@/ui/theme/lightColors';
import { TripList } from './TripList';
import { type Trip, useFetchTrips } from './useFetchTrips';

interface Props {
  handleNavigateTrip: (trip: Trip) => void;
  handleBookTrip: () => void;
}

export const ScheduledTripsListView = observer(({ handleNavigateTrip, handleBookTrip }: Props) => {
  const { data, fetchMore, isLoading, hasFailed, hasMoreData } = useFetchTrips(SCHEDULED_TRIPS);
  useEffect(() => void fetchMore(), [fetchMore]);

  const isBeginning = data.length === 0 && hasMoreData && !hasFailed;
  if (isLoading || isBeginning) {
    return <ActivityIndicator color={colors.black} style={styles.spinner} />;
  }

  return (
    <TripList
      data={data}
      onEndReached={fetchMore}
      refreshing={false}
      hasFailed={hasFailed}
      onItemPress={handleNavigateTrip}
      // A rider who reads that there are none may book the same ride again.
      renderEmptyList={() => (hasFailed ? null : <NoTrips onBookPress={handleBookTrip} />)}
    />
  );
});

const SCHEDULED_TRIPS = {
  journeyQueryParams: {
    orderBy: 'scheduledStartTs',
    orderDirection: OrderDirection.Ascending,
    listType: ListJourneyType.SCHEDULED,
  },
  requestQueryParams: {
    orderBy: 'requestedPickupTs',
    orderDirection: OrderDirection.Ascending,
    status: ONGOING_REQUEST_STATUS,
  },
};

const texts = st.screens.scheduledTrips;

const NoTrips = ({ onBookPress }: { onBookPress: () => void }) => (
  <View style={styles.noTrips}>
    <FontAwesomeIconWrapper icon="calendar-alt" size={50} color={lightColors.interactivePrimary} />
    <Text textCenter>{texts.noScheduledTrips()}</Text>
    <SecondaryButton title={texts.bookAReturnTrip()} onPress={onBookPress} />
  </View>
);

const styles = StyleSheet.create({
  spinner: { marginTop: 50, marginBottom: 25 },
  noTrips: { alignItems: 'center', gap: 20, marginTop: 50, marginHorizontal: 16 },
});

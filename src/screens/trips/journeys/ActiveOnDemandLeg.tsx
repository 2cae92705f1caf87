import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { getStatusText, isOnDemandLeg } from '@/app/journeys/JourneyLegHelpers';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { RequestStore } from '@/app/rides/RequestStore';
import { withPassingTime } from '@/app/time/passingTime';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import { ServicePhoto } from '@/screens/booking/services/ServicePhoto';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { STATUSES_WITH_VEHICLE } from '@/app/rides/requestStatuses';
import { useVehicle } from '../ride/useVehicle';
import { describeVehicleAndPlate } from './describeVehicleAndPlate';

/** The ride of the moment: how it stands, and which vehicle to look out for. */
export const ActiveOnDemandLeg = observer(() => {
  const estimateId = RequestStore.activeRequest?.estimateId;
  const leg = JourneyStore.activeJourney?.legs
    .filter(isOnDemandLeg)
    .find((each) => !!estimateId && each.estimateId === estimateId);
  const vehicle = useVehicle(leg?.vehicleId);
  if (!leg?.status || !STATUSES_WITH_VEHICLE.includes(leg.status)) return null;

  return (
    <View accessible testID="activeOnDemandLeg" style={styles.box}>
      <ServicePhoto uri={leg.serviceBrand?.photoUrl} diameter={32} />
      <View style={styles.texts}>
        <Text fontBold>{withPassingTime(() => getStatusText(leg))}</Text>
        {vehicle && leg.status !== RequestStatus.InProgress && (
          <Text variant="smSecondary">{describeVehicleAndPlate(vehicle)}</Text>
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.borderColor,
    borderRadius: 12,
  },
  texts: { flex: 1 },
});

import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PRE_PICKUP_REQUEST_STATUSES } from '@/app/rides/requestStatuses';
import { st } from '@/app/texts/st';
import { roundSecondsToMinutesMinOne } from '@/app/time/timeTexts';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Request } from '@/domain/records/Request';
import { MapMarkerHelper } from '@/map/MapMarkerHelper';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { BaseCardHeader } from './BaseCardHeader';

/** Tells where to walk: to the vehicle, or from it to the destination. */
export const WalkingDirections = observer(({ request }: { request: Request }) => {
  const walk = getWalk(request);
  if (!walk) return null;

  const walkingDuration = roundSecondsToMinutesMinOne(walk.seconds ?? 0);
  return (
    <BaseCardHeader>
      <View accessible style={styles.row}>
        <View style={styles.texts}>
          <Text variant="secondary">
            {st.components.walkingDirections.info({ walkingDuration })}
          </Text>
          <Text s18 fontBold>
            {walk.address}
          </Text>
        </View>
        <FontAwesomeIconWrapper icon="walking" size={32} color={colors.gray50} />
      </View>
    </BaseCardHeader>
  );
});

function getWalk(request: Request): { seconds: number | null; address: string } | null {
  const { status, scheduledPickupAddress, requestedDropoffAddress } = request;
  const isBeforePickup = PRE_PICKUP_REQUEST_STATUSES.includes(status);
  if (isBeforePickup && !MapMarkerHelper.showPickupRadius(request) && scheduledPickupAddress) {
    return { seconds: request.pickupWalkingDuration, address: scheduledPickupAddress };
  }
  const isAfterDropoff = status === RequestStatus.Completed;
  if (isAfterDropoff && MapMarkerHelper.showEndLocation(request) && requestedDropoffAddress) {
    return { seconds: request.dropoffWalkingDuration, address: requestedDropoffAddress };
  }
  return null;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  texts: { flex: 1, gap: 2 },
});

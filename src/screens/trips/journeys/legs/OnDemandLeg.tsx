import { StyleSheet, View } from 'react-native';
import { getLegFailure, getModeIcon } from '@/app/journeys/JourneyLegHelpers';
import { st } from '@/app/texts/st';
import { LegMode } from '@/domain/enumerations/LegMode';
import type { OnDemandLeg as Leg } from '@/domain/records/Journey';
import type { Vehicle } from '@/domain/records/Vehicle';
import { MINUTE } from '@/domain/time/units';
import { ServicePhoto } from '@/screens/booking/services/ServicePhoto';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { lightColors } from '@/ui/theme/lightColors';
import { describeVehicleAndPlate } from '../describeVehicleAndPlate';
import { BoardingInfo } from './BoardingInfo';
import { ExitInfo } from './ExitInfo';
import { LegInfo } from './LegInfo';
import { baseLegStyles, ICON_CIRCLE_SIZE } from './legLayout';
import { LegLine } from './LegLine';
import { RequestInfo } from './RequestInfo';

interface Props {
  leg: Leg;
  vehicleInformation: Vehicle | null;
  /** How the ride stands; empty while there is nothing to say. */
  requestStatus: string;
}

const RIDE_COLOR = lightColors.backgroundTertiary;

/** A ride with one of the organisation's services. */
export const OnDemandLeg = ({ leg, vehicleInformation, requestStatus }: Props) => {
  const { estimatedPickupTime, estimatedDropoffTime, serviceBrand, fare, paymentMethodId } = leg;
  const failure = getLegFailure(leg);
  const seconds = estimatedDropoffTime.ts - estimatedPickupTime.ts;
  return (
    <View style={baseLegStyles.leg}>
      <BoardingInfo
        startAddress={leg.scheduledPickupAddress || leg.requestedPickupAddress}
        startTs={estimatedPickupTime.ts}
        latestStartTs={estimatedPickupTime.maxTs}
        routeColor={colors.black}
        legColor={RIDE_COLOR}
        icon={
          <View style={[baseLegStyles.circle, styles.circle]}>
            {serviceBrand?.photoUrl ? (
              <ServicePhoto uri={serviceBrand.photoUrl} diameter={ICON_CIRCLE_SIZE} />
            ) : (
              <FontAwesomeIconWrapper icon={getModeIcon(LegMode.OnDemand)} color={colors.gray90} />
            )}
          </View>
        }
        title={<Text s14>{serviceBrand?.name ?? leg.serviceName}</Text>}
        detail={
          <>
            {!!failure && <Text variant="smNegative">{failure}</Text>}
            {!!requestStatus && (
              <Text variant="positive" s14>
                {requestStatus}
              </Text>
            )}
            {vehicleInformation && (
              <Text variant="smSecondary">{describeVehicleAndPlate(vehicleInformation)}</Text>
            )}
          </>
        }
      />
      <LegInfo
        infoText={st.components.journey.rideDuration({ duration: Math.ceil(seconds / MINUTE) })}
        routeColor={colors.black}
        legColor={RIDE_COLOR}
      />
      <View style={baseLegStyles.row}>
        <View style={baseLegStyles.rail}>
          <LegLine minHeight={41} color={RIDE_COLOR} />
        </View>
        <View style={baseLegStyles.texts}>
          <RequestInfo
            riders={leg.riders}
            accessibilityFeatures={leg.accessibilityFeatures}
            paymentInfo={fare && paymentMethodId ? { fare, paymentMethodId } : undefined}
          />
        </View>
      </View>
      <ExitInfo
        endAddress={leg.requestedDropoffAddress}
        endTs={estimatedDropoffTime.ts}
        latestEndTs={estimatedDropoffTime.maxTs}
        routeColor={colors.black}
        legColor={RIDE_COLOR}
      />
    </View>
  );
};

const styles = StyleSheet.create({ circle: { backgroundColor: lightColors.backgroundSecondary } });

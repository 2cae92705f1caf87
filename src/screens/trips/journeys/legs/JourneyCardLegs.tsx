import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { getStatusText, isOnDemandLeg } from '@/app/journeys/JourneyLegHelpers';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { withPassingTime } from '@/app/time/passingTime';
import { LegMode } from '@/domain/enumerations/LegMode';
import type { JourneyLeg, OnDemandLeg as Ride } from '@/domain/records/Journey';
import { useAnnouncement } from '@/ui/state/useAnnouncement';
import { useVehicle } from '../../ride/useVehicle';
import { FixedLeg } from './FixedLeg';
import { getWaitMinutes } from './getWaitMinutes';
import { OnDemandLeg } from './OnDemandLeg';
import { WalkingLeg } from './WalkingLeg';

/** Gets the place of a leg in the list, and how far down it begins. */
export type LegLayoutHandler = (at: number, top: number) => void;

interface Props {
  journeyId: string;
  legs: readonly JourneyLeg[];
  onLegLayout?: LegLayoutHandler;
}

/** Each leg from top to bottom. */
export const JourneyCardLegs = ({ journeyId, legs, onLegLayout }: Props) => (
  <>
    {legs.map((leg, at) => (
      // A refresh changes the times of legs, never their order.
      <View
        key={at}
        style={styles.leg}
        onLayout={({ nativeEvent }) => onLegLayout?.(at, nativeEvent.layout.y)}
      >
        {leg.mode === LegMode.Walk ? (
          <WalkingLeg walkMinutes={leg.duration} waitMinutes={getWaitMinutes(legs, at)} />
        ) : isOnDemandLeg(leg) ? (
          <RideItem journeyId={journeyId} leg={leg} />
        ) : (
          <FixedLeg leg={leg} />
        )}
      </View>
    ))}
  </>
);

/** Tells how the ride stands while the journey is under way. */
const RideItem = observer(({ journeyId, leg }: { journeyId: string; leg: Ride }) => {
  const vehicle = useVehicle(leg.vehicleId);
  const { activeJourney } = JourneyStore;
  const activeLeg =
    activeJourney?.id === journeyId
      ? activeJourney.legs.filter(isOnDemandLeg).find(({ id }) => id === leg.id)
      : undefined;
  const status = withPassingTime(() => (activeLeg ? getStatusText(activeLeg) : ''));
  useAnnouncement(status);

  return <OnDemandLeg leg={leg} vehicleInformation={vehicle} requestStatus={status} />;
});

const styles = StyleSheet.create({ leg: { marginTop: 4 } });

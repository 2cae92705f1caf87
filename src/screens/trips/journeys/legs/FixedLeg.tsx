import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { getModeIcon, getRouteName } from '@/app/journeys/JourneyLegHelpers';
import { st } from '@/app/texts/st';
import { withPassingTime } from '@/app/time/passingTime';
import type { TransitLeg } from '@/domain/records/Journey';
import { Time } from '@/domain/time/Time';
import { MINUTE } from '@/domain/time/units';
import { describeLeg } from '@/screens/booking/journeys/describeJourney';
import { MINUTES_AHEAD } from '@/screens/booking/journeys/journeyTexts';
import { getRouteColour, getRouteTextColour } from '@/map/journeyRoute';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';
import { BoardingInfo } from './BoardingInfo';
import { ExitInfo } from './ExitInfo';
import { baseLegStyles } from './legLayout';
import { LegLine } from './LegLine';
import { StopsInfo } from './StopsInfo';

const texts = st.components.journey;

/** A ride by bus, tram or train. */
export const FixedLeg = ({ leg }: { leg: TransitLeg }) => {
  const routeColor = getRouteColour(leg.routeColor);
  const stopBefore = getStopBeforeExit(leg);
  return (
    <View style={baseLegStyles.leg}>
      <BoardingInfo
        startAddress={leg.pickupAddress}
        startTs={leg.startTs}
        latestStartTs={leg.startMaxTs}
        routeColor={routeColor}
        icon={
          <View style={[baseLegStyles.circle, { backgroundColor: routeColor }]}>
            <FontAwesomeIconWrapper
              icon={getModeIcon(leg.mode)}
              color={getRouteTextColour(leg.routeTextColor)}
            />
          </View>
        }
        title={<Route leg={leg} />}
        detail={<Departures leg={leg} />}
      />
      <StopsInfo
        startTs={leg.startTs}
        endTs={leg.endTs}
        stepNumber={leg.steps?.length ?? 0}
        routeColor={routeColor}
      />
      <View style={baseLegStyles.rail}>
        <LegLine color={routeColor} />
      </View>
      <ExitInfo
        endAddress={leg.dropoffAddress}
        endTs={leg.endTs}
        latestEndTs={leg.endMaxTs}
        routeColor={routeColor}
      >
        {stopBefore && (
          <Text variant="smSecondary">
            {texts.previousStopDescription({ stopName: stopBefore })}
          </Text>
        )}
      </ExitInfo>
    </View>
  );
};

/** What stands on the front of the vehicle. */
const Route = ({ leg }: { leg: TransitLeg }) => (
  <>
    <View style={[styles.label, { backgroundColor: getRouteColour(leg.routeColor) }]}>
      <Text
        s14
        aria-label={describeLeg(leg)}
        style={{ color: getRouteTextColour(leg.routeTextColor) }}
      >
        {getRouteName(leg)}
      </Text>
    </View>
    {!!leg.headsign && (
      <>
        <FontAwesomeIconWrapper icon="arrow-right" size={14} color={lightColors.textSecondary} />
        <Text variant="smSecondary" flexShrink1>
          {leg.headsign}
        </Text>
      </>
    )}
  </>
);

/** The next departures as the platform sees them live. */
const Departures = observer(({ leg }: { leg: TransitLeg }) => {
  const minutes = withPassingTime(() => getMinutesToDepartures(leg));
  if (!minutes) return null;
  return (
    <View style={styles.departures}>
      <Text variant="smSecondary" flexShrink1>
        {texts.departureInfo({ departureInfo: minutes })}
      </Text>
      <FontAwesomeIconWrapper
        icon="wifi"
        size={16}
        color={lightColors.positivePrimary}
        style={styles.live}
      />
    </View>
  );
});

/**
 * "3, 18, 33": without those that have left. Empty while the next one is far ahead: the clock time
 * beside it tells more then.
 */
const getMinutesToDepartures = ({ nextDepartures }: TransitLeg): string => {
  const now = Time.getNowTs();
  const coming = nextDepartures?.filter(({ ts }) => ts >= now) ?? [];
  const minutes = coming.map(({ ts }) => Math.floor((ts - now) / MINUTE));
  return Math.min(...minutes) <= MINUTES_AHEAD ? minutes.join(', ') : '';
};

/** Some planners end the list with the stop where the rider gets off. */
function getStopBeforeExit({ steps, dropoffAddress }: TransitLeg): string | undefined {
  if (!steps || steps.length < 2) return undefined;
  return steps.filter(({ name }) => name !== dropoffAddress).at(-1)?.name;
}

const styles = StyleSheet.create({
  label: { paddingVertical: 2, paddingHorizontal: 6, borderRadius: 4 },
  departures: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  live: { transform: [{ rotate: '50deg' }] },
});

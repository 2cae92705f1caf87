import { StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import { formatDayAccordingToOrg, formatTimeAccordingToOrg } from '@/app/time/organizationTime';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { TimeWindow } from '@/domain/records/TimeWindow';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { WebColors } from '@/ui/theme/WebColors';

interface Props {
  /** A ride that found no vehicle may have none. */
  estimatedDropoffTime?: TimeWindow | null;
  showPickupDropoffWindows: boolean;
  status?: RequestStatus;
  /** Why the trip can't be made as planned, which counts more than its status. */
  failure?: string;
  originAddress?: string;
  destinationAddress?: string;
}

/** When a trip arrives, from where to where, and what is special about it. */
export const TripArrivalText = ({
  estimatedDropoffTime,
  showPickupDropoffWindows,
  status,
  failure,
  originAddress,
  destinationAddress,
}: Props) => (
  <View style={styles.lines}>
    {estimatedDropoffTime && (
      <>
        <Text s16 fontBold>
          {formatDayAccordingToOrg(estimatedDropoffTime.ts, 'ddd, LL')}
        </Text>
        <Text s14>{describeArrival(estimatedDropoffTime, showPickupDropoffWindows)}</Text>
      </>
    )}
    <Place
      address={originAddress}
      label={st.request.fromAddress}
      color={WebColors.accentBluePrimary}
    />
    <Place
      address={destinationAddress}
      label={st.request.toAddress}
      color={WebColors.accentRedPrimary}
    />
    {failure ? <Badge look={WARNING} text={failure} /> : <StatusBadge status={status} />}
  </View>
);

const texts = st.screens;

function describeArrival({ ts, maxTs }: TimeWindow, showsLatest: boolean): string {
  const time = formatTimeAccordingToOrg({ value: ts });
  if (!showsLatest || ts === maxTs) return texts.scheduledTrips.arrivalTime({ time });
  const latestTime = formatTimeAccordingToOrg({ value: maxTs });
  return texts.scheduledTrips.arrivalTimeWithLatest({ time, latestTime });
}

interface PlaceProps {
  address?: string;
  /** Tells a screen reader what the colour of the dot tells the others. */
  label: (values: { address: string }) => string;
  color: string;
}

const Place = ({ address, label, color }: PlaceProps) => (
  <View style={styles.place}>
    <View style={[styles.dot, { backgroundColor: color }]} />
    <Text s14 flex1 aria-label={address && label({ address })}>
      {address}
    </Text>
  </View>
);

const StatusBadge = ({ status }: { status?: RequestStatus }) => {
  const badge = status && BADGES[status];
  return badge ? <Badge look={badge.look} text={badge.getText()} /> : null;
};

type Look = typeof WARNING | typeof INFORMATION;

const Badge = ({ look, text }: { look: Look; text: string }) => (
  <View style={[styles.badge, { backgroundColor: look.backgroundColor }]}>
    <FontAwesomeIconWrapper icon={look.icon} color={look.color} scaleWithFont />
    <Text variant={look.variant} flexShrink1>
      {text}
    </Text>
  </View>
);

const WARNING = {
  icon: 'exclamation-triangle',
  color: colors.red70,
  backgroundColor: colors.red10,
  variant: 'negativeHighContrast',
} as const;
const INFORMATION = {
  icon: 'bus',
  color: colors.green70,
  backgroundColor: colors.green10,
  variant: 'positive',
} as const;

const BADGES: Record<RequestStatus, { look: Look; getText: () => string } | null> = {
  [RequestStatus.Processing]: null,
  [RequestStatus.NoDriversAvailable]: {
    look: INFORMATION,
    getText: texts.pastTrips.noDriversAvailable,
  },
  [RequestStatus.ServiceDisruption]: null,
  [RequestStatus.Accepted]: null,
  [RequestStatus.Arriving]: { look: INFORMATION, getText: texts.scheduledTrip.arriving },
  [RequestStatus.InProgress]: { look: INFORMATION, getText: texts.scheduledTrip.inprogress },
  [RequestStatus.Cancelled]: { look: WARNING, getText: texts.pastTrips.cancelled },
  [RequestStatus.Completed]: null,
};

const styles = StyleSheet.create({
  lines: { gap: 8 },
  place: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  badge: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingLeft: 12,
    paddingRight: 16,
    borderRadius: 8,
  },
});

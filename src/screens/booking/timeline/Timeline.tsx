import { observer } from 'mobx-react-lite';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { ServiceStore } from '@/app/services/ServiceStore';
import { st } from '@/app/texts/st';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import { LocationNoteType } from '@/screens/search/notes/LocationNoteType';
import { SvgIcon } from '@/ui/pictures/SvgIcon';
import { LocationNote } from './LocationNote';
import { LineType, TimelineEntry } from './TimelineEntry';

export interface TimelineProps {
  requestedPickupAddress?: string;
  requestedDropoffAddress?: string;
  scheduledPickupAddress?: string;
  scheduledDropoffAddress?: string;
  /** What is shown for the four places. */
  requestedPickupAddressText?: string;
  requestedDropoffAddressText?: string;
  scheduledPickupAddressText?: string;
  scheduledDropoffAddressText?: string;
  isPickupDifferentFromStart?: boolean;
  isDropoffDifferentFromEnd?: boolean;
  /** Headlines. Without one, the entry says "Pickup" and the like. */
  startEta?: string;
  pickupEta?: string;
  dropoffEta?: string;
  endEta?: string;
  /** Stands beside the drop-off's headline. */
  latestDropoffEta?: string;
  pickupNotes?: string | null;
  dropoffNotes?: string | null;
  requestStatus?: RequestStatus;
  /** When given, the rider can edit the notes. */
  estimateInputStore?: EstimateInputStore;
  pickupStopId?: string;
  dropoffStopId?: string;
  customStyles?: StyleProp<ViewStyle>;
}

/** The places of one ride from top to bottom, with the walks before and after it. */
export const Timeline = observer((props: TimelineProps) => (
  <View style={props.customStyles} testID="timeline">
    <PickupSide {...props} />
    <DropoffSide {...props} />
  </View>
));

const PickupSide = observer((props: TimelineProps) => {
  const { scheduledPickupAddress, scheduledPickupAddressText } = props;
  const isWalk =
    !!scheduledPickupAddress && !!scheduledPickupAddressText && !!props.isPickupDifferentFromStart;
  const isHere = props.requestStatus === RequestStatus.Arriving && props.isPickupDifferentFromStart;
  const place = isWalk ? scheduledPickupAddressText : props.requestedPickupAddressText;

  return (
    <>
      {isWalk && (
        <TimelineEntry
          lineIcon={SvgIcon.WalkPin}
          lineType={LineType.Dotted}
          time={props.startEta ?? texts.leave()}
          addressText={props.requestedPickupAddressText}
        />
      )}
      <TimelineEntry
        lineIcon={isHere ? SvgIcon.CurrentAddressPin : SvgIcon.PickupPin}
        lineType={LineType.GrayLine}
        time={props.pickupEta ?? texts.pickup()}
        addressText={(place ?? '') + describeStop(props.pickupStopId)}
      >
        <LocationNote
          note={props.pickupNotes}
          type={LocationNoteType.Pickup}
          estimateInputStore={props.estimateInputStore}
          address={isWalk ? scheduledPickupAddress : props.requestedPickupAddress}
        />
      </TimelineEntry>
    </>
  );
});

const DropoffSide = observer((props: TimelineProps) => {
  const { scheduledDropoffAddress, scheduledDropoffAddressText } = props;
  const isWalk =
    !!scheduledDropoffAddress && !!scheduledDropoffAddressText && !!props.isDropoffDifferentFromEnd;
  const isNext =
    props.requestStatus === RequestStatus.InProgress && props.isDropoffDifferentFromEnd;
  const place = isWalk ? scheduledDropoffAddressText : props.requestedDropoffAddressText;

  return (
    <>
      <TimelineEntry
        lineIcon={isNext ? SvgIcon.CurrentAddressPin : SvgIcon.DropoffPin}
        lineType={isWalk ? LineType.Dotted : undefined}
        time={props.dropoffEta ?? texts.dropoff()}
        latestDropoffEta={props.latestDropoffEta}
        addressText={(place ?? '') + describeStop(props.dropoffStopId)}
      >
        <LocationNote
          note={props.dropoffNotes}
          type={LocationNoteType.Dropoff}
          estimateInputStore={props.estimateInputStore}
          address={isWalk ? scheduledDropoffAddress : props.requestedDropoffAddress}
        />
      </TimelineEntry>
      {isWalk && (
        <TimelineEntry
          lineIcon={SvgIcon.WalkPin}
          time={props.endEta ?? texts.arrive()}
          addressText={props.requestedDropoffAddressText}
        />
      )}
    </>
  );
});

const texts = st.request;

/** A single character describes nothing. */
function describeStop(stopId: string | undefined): string {
  const description = stopId && ServiceStore.getStopById(stopId)?.description;
  return description && description.length > 1 ? ` - ${description}` : '';
}

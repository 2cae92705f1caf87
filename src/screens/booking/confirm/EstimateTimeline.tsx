import { observer } from 'mobx-react-lite';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { st } from '@/app/texts/st';
import type { Estimate } from '@/domain/records/Estimate';
import type { EstimateService } from '@/domain/records/EstimateService';
import type { TimeWindow } from '@/domain/records/TimeWindow';
import { describeWalk } from '../timeline/describeWalk';
import { Timeline } from '../timeline/Timeline';
import { getFormattedTimeString } from '../time/estimateTimes';

interface Props {
  estimate: Estimate;
  estimateInputStore: EstimateInputStore;
  service: EstimateService;
}

const texts = st.request;

/** The ride as it is offered, with notes that the rider can still edit. */
export const EstimateTimeline = observer(({ estimate, estimateInputStore, service }: Props) => {
  const {
    requestedPickupAddress: start,
    requestedDropoffAddress: end,
    scheduledPickupAddress: pickup,
    scheduledDropoffAddress: dropoff,
  } = estimate;
  const { pickupNotes, dropoffNotes } = estimateInputStore.estimateInput ?? {};
  const isDropoffDifferentFromEnd = !!dropoff && dropoff !== end;

  const tellTime = ({ minTs, maxTs, ts }: TimeWindow, place: 'Pickup' | 'Dropoff') =>
    getFormattedTimeString(minTs, maxTs, ts, service.serviceShowPickupDropoffWindows, place);

  return (
    <Timeline
      requestedPickupAddress={start}
      requestedPickupAddressText={texts.fromAddress({ address: start })}
      scheduledPickupAddress={pickup ?? undefined}
      scheduledPickupAddressText={texts.atAddress({ address: pickup ?? start })}
      isPickupDifferentFromStart={!!pickup && pickup !== start}
      requestedDropoffAddress={end}
      requestedDropoffAddressText={
        isDropoffDifferentFromEnd
          ? texts.toAddress({ address: end })
          : texts.atAddress({ address: end })
      }
      scheduledDropoffAddress={dropoff ?? undefined}
      scheduledDropoffAddressText={texts.atAddress({ address: dropoff ?? end })}
      isDropoffDifferentFromEnd={isDropoffDifferentFromEnd}
      startEta={describeWalk(estimate.pickupWalkingDuration)}
      endEta={describeWalk(estimate.dropoffWalkingDuration)}
      pickupEta={tellTime(estimate.estimatedPickupTime, 'Pickup')}
      dropoffEta={tellTime(estimate.estimatedDropoffTime, 'Dropoff')}
      pickupNotes={pickupNotes}
      dropoffNotes={dropoffNotes}
      estimateInputStore={estimateInputStore}
      pickupStopId={estimate.scheduledPickupStopId ?? undefined}
      dropoffStopId={estimate.scheduledDropoffStopId ?? undefined}
    />
  );
});

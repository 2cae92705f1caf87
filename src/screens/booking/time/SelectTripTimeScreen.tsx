import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ServiceStore } from '@/app/services/ServiceStore';
import { st } from '@/app/texts/st';
import { toOrganizationTime } from '@/app/time/organizationTime';
import { withPassingTime } from '@/app/time/passingTime';
import { MinAdvanceBookingType } from '@/domain/enumerations/MinAdvanceBookingType';
import { HOUR, MINUTE } from '@/domain/time/units';
import { type BookingBound, getDateError, getEarliestBookingTime } from './bookingBounds';
import { SelectTripTime } from './SelectTripTime';
import { scheduleOptions, TripType } from './TripType';
import { type TimeScreenProps, useConfirmTime } from './useConfirmTime';
import { useDSTCheck } from './useDSTCheck';

const texts = st.screens.selectTripTime;

/** The newer screen on which a rider says when they want to travel. */
export const SelectTripTimeScreen = observer(
  ({ isBusy, ...props }: TimeScreenProps & { isBusy?: boolean }) => {
    const confirmTime = useConfirmTime(props);
    const [requested] = useState(() => getRequestedTime(props));
    const checkDST = useDSTCheck();
    const earliest = withPassingTime(getEarliestBookingTime);

    return (
      <SelectTripTime
        segments={getSegments()}
        selectedSegment={requested?.segment}
        forcedTs={requested?.ts}
        minDate={toOrganizationTime(earliest.ts)}
        subtitle={getSubtitle(earliest)}
        getDateError={(ts) => checkDST(ts) ?? getDateError(ts)}
        isBusy={isBusy}
        onConfirm={(ts, segment) => confirmTime(ts, scheduleOptions[segment])}
      />
    );
  },
);

function getRequestedTime({ estimateInputStore, forcedPickupTs }: TimeScreenProps) {
  const { requestedDropoffTs, requestedPickupTs } = estimateInputStore.estimateInput ?? {};
  if (requestedDropoffTs) return { ts: requestedDropoffTs, segment: TripType.ArriveBy };
  const pickupTs = requestedPickupTs ?? forcedPickupTs;
  return pickupTs ? { ts: pickupTs, segment: TripType.LeaveAt } : undefined;
}

const getSegments = () => [
  ...(ServiceStore.isLeaveNowAllowed ? [{ key: TripType.LeaveNow, label: texts.now() }] : []),
  ...(ServiceStore.isLeaveAtAllowed ? [{ key: TripType.LeaveAt, label: texts.leaveAt() }] : []),
  ...(ServiceStore.isArriveByAllowed ? [{ key: TripType.ArriveBy, label: texts.arriveBy() }] : []),
];

/** How early a trip has to be booked. */
function getSubtitle({ type, earliestTime = 0 }: BookingBound): string | undefined {
  if (type === MinAdvanceBookingType.FixedOffset) {
    return earliestTime >= HOUR
      ? texts.earliestAvailableTextInHours({ hours: Math.ceil(earliestTime / HOUR) })
      : texts.earliestAvailableTextInMinutes({ minutes: Math.ceil(earliestTime / MINUTE) });
  }
  if (type === MinAdvanceBookingType.TimeOfDay) {
    const minutes = String(Math.floor((earliestTime % HOUR) / MINUTE)).padStart(2, '0');
    return texts.bookByTimeText({ time: `${Math.floor(earliestTime / HOUR)}:${minutes}` });
  }
  return undefined;
}

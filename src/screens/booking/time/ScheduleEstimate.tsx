import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { EstimateScheduleOptions } from '@/app/booking/EstimateScheduleOptions';
import type { EstimateStore } from '@/app/booking/EstimateStore';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { ServiceStore } from '@/app/services/ServiceStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { toOrganizationTime } from '@/app/time/organizationTime';
import { withPassingTime } from '@/app/time/passingTime';
import { getCurrentMinute, getDateError, getEarliestBookingTime } from './bookingBounds';
import { getEstimateOptions } from './getEstimateOptions';
import { ScheduleEstimateView } from './ScheduleEstimateView';
import { useBeforeRemove } from './useBeforeRemove';
import { type TimeScreenProps, useConfirmTime } from './useConfirmTime';

const { Now, Leave, Arrive } = EstimateScheduleOptions;

export interface ScheduleEstimateProps extends TimeScreenProps {
  estimateStore: EstimateStore;
  /** Whether the rider chooses the places after the time. */
  isTimeFirst?: boolean;
  /** Told when the screen goes: whether the rider chose a time. */
  onRemove?: (isConfirmed: boolean) => void;
}

/** The older screen on which a rider says when they want to travel. */
export const ScheduleEstimate = observer(
  ({ isBusy, ...props }: ScheduleEstimateProps & { isBusy?: boolean }) => {
    const { onRemove } = props;
    const confirmTime = useConfirmTime(props);
    const [{ ts, option }] = useState(() => getRequestedTime(props));
    const isConfirmed = useRef(false);
    useBeforeRemove(() => onRemove?.(isConfirmed.current), [onRemove]);

    const handleConfirm = (chosenTs: number, chosenOption: EstimateScheduleOptions) => {
      isConfirmed.current = true;
      confirmTime(chosenTs, chosenOption);
    };

    const areBusesOffered = AuthenticatorHelper.hasFeatureFlag(FeatureFlag.Multimodal);
    const earliestTs = withPassingTime(
      areBusesOffered ? getCurrentMinute : () => getEarliestBookingTime().ts,
    );
    return (
      <ScheduleEstimateView
        initialTs={ts}
        initialOption={option}
        options={getOptions(props, areBusesOffered)}
        minDate={toOrganizationTime(earliestTs)}
        // Buses also run when no on-demand service takes a booking.
        getDateError={(pickedTs) =>
          areBusesOffered && pickedTs >= earliestTs ? '' : getDateError(pickedTs)
        }
        isBusy={isBusy}
        onConfirm={handleConfirm}
      />
    );
  },
);

function getRequestedTime({ estimateInputStore, forcedPickupTs }: TimeScreenProps) {
  const { requestedDropoffTs, requestedPickupTs } = estimateInputStore.estimateInput ?? {};
  const ts = forcedPickupTs || requestedDropoffTs || requestedPickupTs || undefined;
  if (requestedDropoffTs) return { ts, option: Arrive };
  return { ts, option: requestedPickupTs || forcedPickupTs ? Leave : Now };
}

/**
 * Before the rider chooses the places, no service can say whether it takes the trip: all count. What is
 * held then are the services of the last one.
 */
function getOptions(
  { estimateStore: { estimateServices }, isTimeFirst }: ScheduleEstimateProps,
  areBusesOffered: boolean,
) {
  const { isLeaveNowAllowed, isLeaveAtAllowed, isArriveByAllowed } = ServiceStore;
  if (areBusesOffered) return getEstimateOptions(isLeaveNowAllowed, true, true);
  if (!estimateServices || isTimeFirst) {
    return getEstimateOptions(isLeaveNowAllowed, isLeaveAtAllowed, isArriveByAllowed);
  }
  return getEstimateOptions(
    isLeaveNowAllowed && estimateServices.length > 0,
    estimateServices.some((service) => service.serviceAllowScheduledLeaveAtBooking),
    estimateServices.some((service) => service.serviceAllowScheduledArriveByBooking),
  );
}

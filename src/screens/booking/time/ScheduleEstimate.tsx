import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { EstimateScheduleOptions } from '@/app/booking/EstimateScheduleOptions';
import type { EstimateStore } from '@/app/booking/EstimateStore';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { ServiceStore } from '@/app/services/ServiceStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { Time } from '@/domain/time/Time';
import { getEstimateOptions } from './getEstimateOptions';
import { ScheduleEstimateView } from './ScheduleEstimateView';
import { useBeforeRemove } from './useBeforeRemove';
import { type TimeScreenProps, useConfirmTime } from './useConfirmTime';

const { Now, Leave, Arrive } = EstimateScheduleOptions;

export interface ScheduleEstimateProps extends TimeScreenProps {
  estimateStore: EstimateStore;
  /** Told when the screen goes: whether the rider chose a time. */
  onRemove?: (isConfirmed: boolean) => void;
}

/** The older screen on which a rider says when they want to travel. */
export const ScheduleEstimate = observer(
  ({ isBusy, ...props }: ScheduleEstimateProps & { isBusy?: boolean }) => {
    const { estimateStore, onRemove } = props;
    const confirmTime = useConfirmTime(props);
    const [{ ts, option }] = useState(() => getRequestedTime(props));
    const isConfirmed = useRef(false);
    useBeforeRemove(() => onRemove?.(isConfirmed.current), [onRemove]);

    const handleConfirm = (chosenTs: number, chosenOption: EstimateScheduleOptions) => {
      isConfirmed.current = true;
      confirmTime(chosenTs, chosenOption);
    };

    const { isLeaveNowAllowed } = ServiceStore;
    const { leaveAt, arriveBy } = getScheduling(estimateStore);
    return (
      <ScheduleEstimateView
        initialTs={ts}
        initialOption={option}
        options={getEstimateOptions(isLeaveNowAllowed, leaveAt, arriveBy)}
        isBusy={isBusy}
        onConfirm={handleConfirm}
      />
    );
  },
);

function getRequestedTime({ estimateInputStore, forcedPickupTs }: TimeScreenProps) {
  const { requestedDropoffTs, requestedPickupTs } = estimateInputStore.estimateInput ?? {};
  const ts = forcedPickupTs || requestedDropoffTs || requestedPickupTs || Time.getNowTs();
  if (requestedDropoffTs) return { ts, option: Arrive };
  return { ts, option: requestedPickupTs || forcedPickupTs ? Leave : Now };
}

/** Before the places are known, no service has been asked whether it takes the trip: all count. */
function getScheduling({ estimateServices }: EstimateStore) {
  if (AuthenticatorHelper.hasFeatureFlag(FeatureFlag.Multimodal)) {
    return { leaveAt: true, arriveBy: true };
  }
  return {
    leaveAt:
      estimateServices?.some((service) => service.serviceAllowScheduledLeaveAtBooking) ??
      ServiceStore.isLeaveAtAllowed,
    arriveBy:
      estimateServices?.some((service) => service.serviceAllowScheduledArriveByBooking) ??
      ServiceStore.isArriveByAllowed,
  };
}

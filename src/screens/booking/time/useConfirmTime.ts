import { useNavigation } from '@react-navigation/native';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import type { EstimateScheduleOptions } from '@/app/booking/EstimateScheduleOptions';
import { updateEstimateInput } from '@/app/booking/updateEstimateInput';
import { ScreenName } from '@/app/navigation/ScreenName';
import { getTimezones } from '@/app/time/organizationTime';
import { DateTime } from '@/domain/time/DateTime';
import { dateFormat, timeFormat } from '@/domain/time/formats';
import { getRepeatedTimes } from './daylightSaving';

export interface TimeScreenProps {
  estimateInputStore: EstimateInputStore;
  /** A time to begin with, unless the booking has one already. */
  forcedPickupTs?: number;
  /** Called with the time once the booking has it. */
  onSubmit?: (ts: number, option: EstimateScheduleOptions) => void;
  handleDismiss?: () => void;
}

/** Writes the time into the booking. One that the clocks show twice is first made clear. */
export function useConfirmTime({ estimateInputStore, onSubmit, handleDismiss }: TimeScreenProps) {
  const navigation = useNavigation();

  return (ts: number, option: EstimateScheduleOptions): void => {
    const leave = (chosenTs: number) => {
      onSubmit?.(chosenTs, option);
      handleDismiss?.();
    };

    if (getRepeatedTimes(ts, getTimezones().orgTimezone)) {
      navigation.navigate(ScreenName.DstFallBackChoice, {
        date: ts,
        estimateInputStore,
        selectedEstimateType: option,
        onRemove: (isConfirmed, chosenTs) => {
          // The stack must have taken that screen away before it can leave this one.
          if (isConfirmed) setTimeout(() => leave(chosenTs));
        },
      });
      return;
    }

    const time = DateTime.unix(ts);
    AnalyticsHelper.track(EventName.RideOptionsEventTimeConfirm, {
      intentType: option,
      date: time.format(dateFormat),
      time: time.format(timeFormat),
    });
    updateEstimateInput(ts, estimateInputStore, option, () => leave(ts));
  };
}

import { useNavigation, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import type { EstimateScheduleOptions } from '@/app/booking/EstimateScheduleOptions';
import { updateEstimateInput } from '@/app/booking/updateEstimateInput';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { getTimezones } from '@/app/time/organizationTime';
import { getRepeatedTimes } from './daylightSaving';
import { DstFallBackChoiceView } from './DstFallBackChoiceView';
import { useBeforeRemove } from './useBeforeRemove';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.DstFallBackChoice]: {
        /** In Unix seconds: one of the two moments. */
        date: number;
        estimateInputStore: EstimateInputStore;
        selectedEstimateType: EstimateScheduleOptions;
        onRemove: (isConfirmed: boolean, chosenTs: number) => void;
      };
    }
  }
}

/** Asks which one is meant of two moments at which the clocks show the same time. */
export const DstFallBackChoice = () => {
  const navigation = useNavigation();
  const { date, estimateInputStore, selectedEstimateType, onRemove } =
    useRoute<RouteOf<typeof ScreenName.DstFallBackChoice>>().params;
  const timezone = getTimezones().orgTimezone;
  const [chosenTs, setChosenTs] = useState(date);
  const isConfirmed = useRef(false);

  useBeforeRemove(() => onRemove(isConfirmed.current, chosenTs), [onRemove, chosenTs]);

  const handleConfirm = () => {
    isConfirmed.current = true;
    updateEstimateInput(chosenTs, estimateInputStore, selectedEstimateType, navigation.goBack);
  };

  return (
    <DstFallBackChoiceView
      moments={getRepeatedTimes(date, timezone) ?? [date]}
      timezone={timezone}
      chosenTs={chosenTs}
      onChange={setChosenTs}
      onConfirm={handleConfirm}
    />
  );
};

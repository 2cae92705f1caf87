import { EstimateScheduleOptions } from '@/app/booking/EstimateScheduleOptions';
import { st } from '@/app/texts/st';

const texts = st.components.scheduleEstimate;

export interface EstimateOption {
  key: EstimateScheduleOptions;
  label: string;
}

/** The choices that are open to the rider. */
export const getEstimateOptions = (
  leaveNow: boolean,
  leaveAt: boolean,
  arriveBy: boolean,
): EstimateOption[] => [
  ...(leaveNow ? [{ key: EstimateScheduleOptions.Now, label: texts.now() }] : []),
  ...(leaveAt ? [{ key: EstimateScheduleOptions.Leave, label: texts.leave() }] : []),
  ...(arriveBy ? [{ key: EstimateScheduleOptions.Arrive, label: texts.arrive() }] : []),
];

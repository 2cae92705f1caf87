import { EstimateScheduleOptions } from '@/app/booking/EstimateScheduleOptions';

/** What a rider can mean by a time, as the newer time screen offers it. */
export const TripType = {
  LeaveNow: 'leaveNow',
  LeaveAt: 'leaveAt',
  ArriveBy: 'arriveBy',
} as const;
export type TripType = (typeof TripType)[keyof typeof TripType];

export const scheduleOptions: Readonly<Record<TripType, EstimateScheduleOptions>> = {
  [TripType.LeaveNow]: EstimateScheduleOptions.Now,
  [TripType.LeaveAt]: EstimateScheduleOptions.Leave,
  [TripType.ArriveBy]: EstimateScheduleOptions.Arrive,
};

import { ScheduleEstimate } from './ScheduleEstimate';
import { TripTimePath } from './TripTimePath';
import { type BookingStores, useTripTimePath } from './useTripTimePath';

/** The title is the same in every language. */
export const ScheduleEstimateRouterScreen = (stores: BookingStores) => (
  <TripTimePath title="Booking Time">
    <ScheduleEstimate {...useTripTimePath(stores)} estimateStore={stores.estimateStore} />
  </TripTimePath>
);

import type { TripFields } from './TripFields';

export type Estimate = TripFields & {
  id: string;
  serviceId: string;
  serviceName: string;
  lockedToDutyId: string | null;
};

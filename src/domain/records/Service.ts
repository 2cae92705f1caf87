import type { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import type { CreatedInterface } from '@/domain/enumerations/CreatedInterface';
import type { MinAdvanceBookingType } from '@/domain/enumerations/MinAdvanceBookingType';
import type { RiderType } from '@/domain/enumerations/RiderType';
import type { ServiceStatus } from '@/domain/enumerations/ServiceStatus';
import type { ServiceType } from '@/domain/enumerations/ServiceType';
import type { Fleet } from './Fleet';
import type { TimeRule } from './TimeRule';

export type Service = {
  id: string;
  name: string;
  description: string | null;
  type: ServiceType;
  status: ServiceStatus;
  /** YYYY-MM-DD, as the end. */
  startDate: string;
  endDate: string;
  /** Booking limits are reckoned in this zone. */
  timezone: string;
  timeRules: TimeRule[];
  riderTypes: RiderType[];
  accessibilityFeatures: { type: AccessibilityFeature; defaultExtraBoardingTime: number }[];
  maxRiders: number | null;
  isAvailableToRiderInterface: boolean;
  availableToInterfaces: CreatedInterface[];
  allowScheduledLeaveAtBooking: boolean;
  allowScheduledArriveByBooking: boolean;
  /** Missing: a ride can be booked for now. */
  minAdvanceBookingType?: MinAdvanceBookingType;
  /** For a fixed offset. */
  minAdvanceBookingSeconds: number;
  /** For a time of day: seconds after local midnight. */
  minAdvanceBookingTimeOfDay: number;
  /** 0: no limit. */
  maxAdvanceBookingDays: number;
  enablePooling: boolean;
  showPickupDropoffWindows: boolean;
  showDriverProfileToRiders: boolean;
  enableTipping: boolean;
  tipPolicyId: string | null;
  isCashEnabled: boolean;
  /** Ids of payment method types. Missing: no method is required; an empty list: one is. */
  enabledPaymentMethodTypes?: string[];
  brandImageUrl: string | null;
  linkedFleets: Fleet[];
};

export type ServiceBrand = { name: string; photoUrl: string };

import type { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import type { RiderType } from '@/domain/enumerations/RiderType';
import type { Fleet } from './Fleet';
import type { ServiceBrand } from './Service';
import type { TimeRule } from './TimeRule';

/** A service that can take the trip the rider asks about. */
export type EstimateService = {
  serviceId: string;
  serviceName: string;
  serviceBrand: Pick<ServiceBrand, 'photoUrl'>;
  serviceDescription?: string;
  serviceShowPickupDropoffWindows: boolean;
  serviceAllowScheduledLeaveAtBooking: boolean;
  serviceAllowScheduledArriveByBooking: boolean;
  serviceRiderTypes: RiderType[];
  serviceAccessibilityFeatures: { type: AccessibilityFeature }[];
  /** 0: no limit. */
  serviceMaxRiders: number;
  serviceIsTippingEnabled: boolean;
  serviceIsCashEnabled: boolean;
  serviceEnabledPaymentMethodTypes?: string[];
  serviceTimeRules: TimeRule[];
  serviceLinkedFleets: Fleet[];
};

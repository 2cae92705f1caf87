import type { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import type { ApprovalType } from '@/domain/enumerations/ApprovalType';
import type { BookingOptionResultType } from '@/domain/enumerations/BookingOptionResultType';
import type { RiderType } from '@/domain/enumerations/RiderType';
import type { Estimate } from './Estimate';

export type BookingOptions = {
  bookingOptions: BookingOption[];
  conditionalEligibility: ConditionalEligibility;
};

export type BookingOption = { timeWindow: { requestedTs: number; isDesiredWindow: boolean } } & (
  | { resultType: typeof BookingOptionResultType.SuccessfulEstimate; payload: Estimate }
  | {
      resultType: typeof BookingOptionResultType.NoDriversAvailable;
      payload: { canCreateUnmatched: boolean; theoreticalEstimate?: Estimate };
    }
  | { resultType: typeof BookingOptionResultType.OutsideOfServiceHours; payload: object }
);

export type ConditionalEligibility = {
  approvals: GroupApproval[];
  /** One of them must hold. */
  groupConditions: {
    isMet: boolean;
    requiresValidation: boolean;
    condition: { name: string };
  }[];
};

export type GroupApproval = {
  isMet: boolean;
  groupId: string;
  approvalDetails:
    | ApprovalLimit<typeof ApprovalType.AccessibilityFeature, AccessibilityFeature>
    | ApprovalLimit<typeof ApprovalType.RiderType, RiderType>;
};

/** Both bounds 0: not approved. A minimum above 0: required. */
type ApprovalLimit<Kind, Subject> = {
  type: Kind;
  fields: { type: Subject; min: number; max: number };
};

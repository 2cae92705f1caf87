/**
 * Words of dispatch and operations that this app never uses, for the other users of this package.
 * What the app comes to use gets a file of its own, as its neighbours have.
 */

/** Who overrode riders' time constraints to fit a ride in. */
export const ConstraintOverrideActionActorType = {
  Engine: 'engine',
  User: 'user',
} as const;
/**
 * The object and this type share one name, which TypeScript allows because values and types live
 * in separate namespaces, so one import brings both. The type works out to 'engine' | 'user' and
 * follows the object when an entry is added. Without `as const` the values would widen to string,
 * and so would this type.
 */
export type ConstraintOverrideActionActorType =
  (typeof ConstraintOverrideActionActorType)[keyof typeof ConstraintOverrideActionActorType];

/** `Deadheading` is driving without riders. */
export const DriverActivity = {
  Boarding: 'boarding',
  Transporting: 'transporting',
  Deadheading: 'deadheading',
  OnBreak: 'onBreak',
  Idle: 'idle',
} as const;
/**
 * A union of string literals, not an enum: DriverActivity.OnBreak and the bare string 'onBreak'
 * are equally accepted.
 */
export type DriverActivity = (typeof DriverActivity)[keyof typeof DriverActivity];

/**
 * The office side is 'dispatch' here but 'dispatcher' in MessageAuthor, so a value can't be passed
 * from one to the other without mapping it.
 */
export const DutyConversationAuthorType = {
  Driver: 'driver',
  Dispatch: 'dispatch',
} as const;
export type DutyConversationAuthorType =
  (typeof DutyConversationAuthorType)[keyof typeof DutyConversationAuthorType];

/**
 * Close to DriverActivity but not the same set. 'boarding', 'transporting' and 'idle' are common
 * to both, while a break is 'break' here and 'onBreak' there, and 'moving' and 'offline' exist
 * only here. Converting between the two needs an explicit map.
 */
export const DutyLegType = {
  Boarding: 'boarding',
  Transporting: 'transporting',
  Moving: 'moving',
  Break: 'break',
  Idle: 'idle',
  Offline: 'offline',
} as const;
export type DutyLegType = (typeof DutyLegType)[keyof typeof DutyLegType];

/** Whether the driver is asked before a request is matched to the duty. */
export const DutyMatchingLogic = {
  AutoAccept: 'autoAccept',
  AcceptReject: 'acceptReject',
} as const;
/**
 * Both values also occur in FleetType, so this type is assignable to that one. The reverse fails
 * until 'external' has been ruled out.
 */
export type DutyMatchingLogic = (typeof DutyMatchingLogic)[keyof typeof DutyMatchingLogic];

/**
 * Holds the same strings as VehicleOwner. TypeScript compares unions by their members, so it won't
 * notice when one is used for the other.
 */
export const DutyOwnerType = {
  Organization: 'organization',
  User: 'user',
} as const;
export type DutyOwnerType = (typeof DutyOwnerType)[keyof typeof DutyOwnerType];

/**
 * Only the words are fixed here. Nothing in the type stops a step back from 'accepted' to 'seen',
 * so the order of statuses has to be kept by the code that sets them.
 */
export const DutyRequestOfferStatus = {
  Sent: 'sent',
  Seen: 'seen',
  Accepted: 'accepted',
  Rejected: 'rejected',
} as const;
export type DutyRequestOfferStatus =
  (typeof DutyRequestOfferStatus)[keyof typeof DutyRequestOfferStatus];

/**
 * The same four strings as SlotStatus in another order. Order has no effect on a union, so the two
 * types are interchangeable to the compiler.
 */
export const DutyStatus = {
  Scheduled: 'scheduled',
  InProgress: 'inProgress',
  Completed: 'completed',
  Cancelled: 'cancelled',
} as const;
export type DutyStatus = (typeof DutyStatus)[keyof typeof DutyStatus];

/**
 * The keys start in lower case, unlike those of the neighbouring objects, and equal their values.
 * 'rejected' and 'rejectedByProvider' are separate reasons, so a check for one misses the other.
 */
export const ExternalDispatchCancelledReason = {
  riderNoShow: 'riderNoShow',
  driverNoShow: 'driverNoShow',
  rideReassigned: 'rideReassigned',
  riderCancelled: 'riderCancelled',
  driverCancelled: 'driverCancelled',
  rejected: 'rejected',
  rejectedByProvider: 'rejectedByProvider',
  other: 'other',
} as const;
export type ExternalDispatchCancelledReason =
  (typeof ExternalDispatchCancelledReason)[keyof typeof ExternalDispatchCancelledReason];

/**
 * Has to stay above the list of unsupported providers, which reads Lyft from it while the module
 * loads; a const read before its own line has run throws.
 */
export const FleetExternalDispatchProvider = {
  Lyft: 'lyft',
  Uzurv: 'uzurv',
  Uber: 'uber',
  Mti: 'mti',
  Jagwire: 'jagwire',
} as const;
/**
 * The list below is typed with this whole union and not as a tuple of 'lyft'. That lets `includes`
 * take any provider: asking for 'uber' compiles and gives false.
 */
export type FleetExternalDispatchProvider =
  (typeof FleetExternalDispatchProvider)[keyof typeof FleetExternalDispatchProvider];

/** Those that the first version of the open-fleet integration can't serve. */
export const UNSUPPORTED_OPEN_FLEET_V1_PROVIDERS: readonly FleetExternalDispatchProvider[] = [
  FleetExternalDispatchProvider.Lyft,
];

/**
 * Several other statuses, such as VehicleStatus and GroupStatus, are also 'active' | 'archived',
 * so the compiler can't tell them apart.
 */
export const FleetStatus = {
  Active: 'active',
  Archived: 'archived',
} as const;
export type FleetStatus = (typeof FleetStatus)[keyof typeof FleetStatus];

/** How trips reach the drivers of a fleet. */
export const FleetType = {
  AutoAccept: 'autoAccept',
  AcceptReject: 'acceptReject',
  External: 'external',
} as const;
export type FleetType = (typeof FleetType)[keyof typeof FleetType];

/**
 * The side that isn't a user is 'system' here, but 'engine' in ConstraintOverrideActionActorType.
 */
export const ForceMatchDutySource = {
  User: 'user',
  System: 'system',
} as const;
export type ForceMatchDutySource = (typeof ForceMatchDutySource)[keyof typeof ForceMatchDutySource];

/** A duty may cross a soft end of the window, never a hard one. */
export const GlobalOptimizationWindowBoundaryType = {
  Hard: 'hard',
  Soft: 'soft',
} as const;
export type GlobalOptimizationWindowBoundaryType =
  (typeof GlobalOptimizationWindowBoundaryType)[keyof typeof GlobalOptimizationWindowBoundaryType];

/**
 * Identical in its strings to MtiEnvironment, so passing one provider's setting to the other still
 * compiles.
 */
export const LyftEnvironment = {
  Sandbox: 'sandbox',
  Production: 'production',
} as const;
export type LyftEnvironment = (typeof LyftEnvironment)[keyof typeof LyftEnvironment];

export const MtiEnvironment = {
  Sandbox: 'sandbox',
  Production: 'production',
} as const;
export type MtiEnvironment = (typeof MtiEnvironment)[keyof typeof MtiEnvironment];

export const RouteOptimizationDutyModificationsType = {
  Patch: 'patch',
  Route: 'route',
  Slot: 'slot',
  Vehicle: 'vehicle',
  Request: 'request',
} as const;
export type RouteOptimizationDutyModificationsType =
  (typeof RouteOptimizationDutyModificationsType)[keyof typeof RouteOptimizationDutyModificationsType];

/**
 * Shares 'estimate' with RouteOptimizationRequestOverrideType and 'request' with
 * RouteOptimizationDutyModificationsType. The bare string doesn't tell which of them it came from,
 * so keep that known when storing or logging it.
 */
export const RouteOptimizationDutyOverrideType = {
  Estimate: 'estimate',
  Request: 'request',
} as const;
export type RouteOptimizationDutyOverrideType =
  (typeof RouteOptimizationDutyOverrideType)[keyof typeof RouteOptimizationDutyOverrideType];

/** "Filo": what boards first must leave last. */
export const RouteOptimizationInvalidReasonCode = {
  TravelTimeViolation: 'TRAVEL_TIME_VIOLATION',
  AbsoluteTimeConstraintViolation: 'ABSOLUTE_TIME_CONSTRAINT_VIOLATION',
  RelativeTimeConstraintViolation: 'RELATIVE_TIME_CONSTRAINT_VIOLATION',
  PassengerSeatViolation: 'PASSENGER_SEAT_VIOLATION',
  AccessibilityFeatureViolation: 'ACCESSIBILITY_FEATURE_VIOLATION',
  FiloAccessibilityFeatureViolation: 'FILO_ACCESSIBILITY_FEATURE_VIOLATION',
  NoReturnToPickupOrDropoffViolation: 'NO_RETURN_TO_PICKUP_OR_DROPOFF_VIOLATION',
  SlotOrderingViolation: 'SLOT_ORDERING_VIOLATION',
  ServiceConstraintViolation: 'SERVICE_CONSTRAINT_VIOLATION',
  ScheduledTimeViolation: 'SCHEDULED_TIME_VIOLATION',
} as const;
/**
 * Made of the values, not the keys: 'SLOT_ORDERING_VIOLATION' belongs to it and
 * 'SlotOrderingViolation' doesn't. Indexing the object with a code therefore finds nothing;
 * compare the code with the values instead.
 */
export type RouteOptimizationInvalidReasonCode =
  (typeof RouteOptimizationInvalidReasonCode)[keyof typeof RouteOptimizationInvalidReasonCode];

export const RouteOptimizationRequestOverrideType = {
  Estimate: 'estimate',
  Absolute: 'absolute',
  Relative: 'relative',
  DutyEnd: 'dutyEnd',
} as const;
export type RouteOptimizationRequestOverrideType =
  (typeof RouteOptimizationRequestOverrideType)[keyof typeof RouteOptimizationRequestOverrideType];

/**
 * 'disabled' and 'archived' are different states. A test for "not enabled" catches both, while a
 * test for 'disabled' lets archived routes through.
 */
export const RouteStatus = {
  Enabled: 'enabled',
  Disabled: 'disabled',
  Archived: 'archived',
} as const;
export type RouteStatus = (typeof RouteStatus)[keyof typeof RouteStatus];

export const VehicleFuelType = {
  Gas: 'gas',
  Electric: 'electric',
  Hybrid: 'hybrid',
} as const;
export type VehicleFuelType = (typeof VehicleFuelType)[keyof typeof VehicleFuelType];

export const VehicleInspectionTemplateStatus = {
  Active: 'active',
  Archived: 'archived',
} as const;
export type VehicleInspectionTemplateStatus =
  (typeof VehicleInspectionTemplateStatus)[keyof typeof VehicleInspectionTemplateStatus];

export const VehicleInspectionType = {
  PreDuty: 'preDuty',
  PostDuty: 'postDuty',
} as const;
export type VehicleInspectionType =
  (typeof VehicleInspectionType)[keyof typeof VehicleInspectionType];

export const VehicleOwner = {
  Organization: 'organization',
  User: 'user',
} as const;
export type VehicleOwner = (typeof VehicleOwner)[keyof typeof VehicleOwner];

export const VehicleStatus = {
  Active: 'active',
  Archived: 'archived',
} as const;
export type VehicleStatus = (typeof VehicleStatus)[keyof typeof VehicleStatus];

/**
 * Has no member for an unknown kind. The type is gone at run time, so a string from outside the
 * program must be checked against these values before it is treated as a VehicleType.
 */
export const VehicleType = {
  Sedan: 'sedan',
  Minivan: 'minivan',
  PassengerVan: 'passengerVan',
  Bus: 'bus',
} as const;
export type VehicleType = (typeof VehicleType)[keyof typeof VehicleType];

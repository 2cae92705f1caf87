/*
 * Describes the ridership report, the widest of the reports, with columns spread over eighteen
 * models from the request to the charge. Each model has a constant object of column names and a
 * union type derived from it. One table joins the objects to their models, and the model and
 * column lists are both derived from that table. Column names end up side by side without their
 * model, so a name must be unique across the whole report, not just within its own object.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { AllReportsModels } from './AllReportsModels';
import { listColumns, listModels } from './reportLists';

/**
 * Times come in original, requested and scheduled variants for both pickup and dropoff, so check
 * the full name before using one. Units are written as S, Seconds or M, while
 * EstimatedTravelDuration and FixedRouteTravelDuration state none. Generic strings such as 'id',
 * 'status' and 'notes' belong to the request, which is why columns of other models need a more
 * specific name.
 */
export const RidershipReportRequestColumns = {
  Id: 'id',
  CreatedBy: 'createdBy',
  RecurrenceId: 'recurrenceId',
  CreatedAtTime: 'createdAtTime',
  OriginalRequestedPickupTime: 'originalRequestedPickupTime',
  RequestedPickupTime: 'requestedPickupTime',
  OriginalScheduledPickupTime: 'originalScheduledPickupTime',
  OriginalScheduledDropoffTime: 'originalScheduledDropoffTime',
  ScheduledPickupTime: 'scheduledPickupTime',
  RequestedPickupAddress: 'requestedPickupAddress',
  RequestedPickupLat: 'requestedPickupLat',
  RequestedPickupLong: 'requestedPickupLong',
  ScheduledPickupAddress: 'scheduledPickupAddress',
  ScheduledPickupLat: 'scheduledPickupLat',
  ScheduledPickupLong: 'scheduledPickupLong',
  PickupWalkingDurationS: 'pickupWalkingDurationS',
  OriginalRequestedDropoffTime: 'originalRequestedDropoffTime',
  RequestedDropoffTime: 'requestedDropoffTime',
  ScheduledDropoffTime: 'scheduledDropoffTime',
  RequestedDropoffAddress: 'requestedDropoffAddress',
  RequestedDropoffLat: 'requestedDropoffLat',
  RequestedDropoffLong: 'requestedDropoffLong',
  ScheduledDropoffAddress: 'scheduledDropoffAddress',
  ScheduledDropoffLat: 'scheduledDropoffLat',
  ScheduledDropoffLong: 'scheduledDropoffLong',
  DropoffWalkingDurationS: 'dropoffWalkingDurationS',
  Notes: 'notes',
  PickupNotes: 'pickupNotes',
  DropoffNotes: 'dropoffNotes',
  AcceptedTime: 'acceptedTime',
  EstimatedTravelDistanceM: 'estimatedTravelDistanceM',
  InVehicleTripDistanceM: 'inVehicleTripDistanceM',
  EstimatedTravelDuration: 'estimatedTravelDuration',
  FixedRouteTravelDuration: 'fixedRouteTravelDuration',
  TripDurationSeconds: 'tripDurationSeconds',
  TripWaitSeconds: 'tripWaitSeconds',
  PickupLatenessSeconds: 'pickupLatenessSeconds',
  DropoffLatenessSeconds: 'dropoffLatenessSeconds',
  RelevantLatenessSeconds: 'relevantLatenessSeconds',
  Status: 'status',
  StatusChangeArrivingTime: 'statusChangeArrivingTime',
  PickupArrivedTime: 'pickupArrivedTime',
  StatusChangeInProgressTime: 'statusChangeInProgressTime',
  DropoffArrivedTime: 'dropoffArrivedTime',
  StatusChangeCompletedTime: 'statusChangeCompletedTime',
  StatusChangeCancelledTime: 'statusChangeCancelledTime',
  CancellationCancelledBy: 'cancellationCancelledBy',
  CancellationFault: 'cancellationFault',
  CancellationReason: 'cancellationReason',
  CancellationNotes: 'cancellationNotes',
  DeadheadToPickupM: 'deadheadToPickupM',
} as const;
/**
 * A union of the string values, not of the keys: 'createdBy' is a member and 'CreatedBy' is not.
 */
export type RidershipReportRequestColumns =
  (typeof RidershipReportRequestColumns)[keyof typeof RidershipReportRequestColumns];

/**
 * Passenger counts by category sit under the Rider model together with the rider's identity
 * columns. There is no total among them.
 */
export const RidershipReportRiderColumns = {
  RiderId: 'riderId',
  RiderExternalNumericId: 'riderExternalNumericId',
  RiderName: 'riderName',
  NumRidersAdult: 'numRidersAdult',
  NumRidersInfant: 'numRidersInfant',
  NumRidersChild: 'numRidersChild',
  NumRidersYouth: 'numRidersYouth',
  NumRidersSenior: 'numRidersSenior',
  NumRidersStudent: 'numRidersStudent',
  NumRidersDisabled: 'numRidersDisabled',
  NumRidersVeteran: 'numRidersVeteran',
  NumRidersReduced: 'numRidersReduced',
  NumRidersPersonalCareAttendant: 'numRidersPersonalCareAttendant',
  NumRidersOther: 'numRidersOther',
} as const;
export type RidershipReportRiderColumns =
  (typeof RidershipReportRiderColumns)[keyof typeof RidershipReportRiderColumns];

/**
 * All 22 values start with accessibility and end with Count, which sets them apart from the
 * NumRiders columns once both are in one list. Related kinds have columns of their own, for
 * example walker, oversized walker and only-car walker, so a new variant is a new column and not a
 * change to an existing one.
 */
export const RidershipReportAccessibilityFeaturesColumns = {
  AccessibilityBikeCount: 'accessibilityBikeCount',
  AccessibilityActualDoorToDoorCount: 'accessibilityActualDoorToDoorCount',
  AccessibilityChildSeatBabyCount: 'accessibilityChildSeatBabyCount',
  AccessibilityChildSeatYoungCount: 'accessibilityChildSeatYoungCount',
  AccessibilityLiftCount: 'accessibilityLiftCount',
  AccessibilityServiceAnimalCount: 'accessibilityServiceAnimalCount',
  AccessibilityStretcherCount: 'accessibilityStretcherCount',
  AccessibilityStrollerCount: 'accessibilityStrollerCount',
  AccessibilityWheelchairCount: 'accessibilityWheelchairCount',
  AccessibilityFoldingWheelchairCount: 'accessibilityFoldingWheelchairCount',
  AccessibilityOversizedWheelchairCount: 'accessibilityOversizedWheelchairCount',
  AccessibilityWalkerCount: 'accessibilityWalkerCount',
  AccessibilityWhiteCaneCount: 'accessibilityWhiteCaneCount',
  AccessibilityOnlyCarRiderCount: 'accessibilityOnlyCarRiderCount',
  AccessibilityExtraSpaceAmbulantCount: 'accessibilityExtraSpaceAmbulantCount',
  AccessibilityOversizedItemCount: 'accessibilityOversizedItemCount',
  AccessibilityOxygenTankCount: 'accessibilityOxygenTankCount',
  AccessibilityPoweredWheelchairCount: 'accessibilityPoweredWheelchairCount',
  AccessibilityOversizedScooterCount: 'accessibilityOversizedScooterCount',
  AccessibilityScooterCount: 'accessibilityScooterCount',
  AccessibilityOnlyCarWalkerCount: 'accessibilityOnlyCarWalkerCount',
  AccessibilityOversizedWalkerCount: 'accessibilityOversizedWalkerCount',
} as const;
export type RidershipReportAccessibilityFeaturesColumns =
  (typeof RidershipReportAccessibilityFeaturesColumns)[keyof typeof RidershipReportAccessibilityFeaturesColumns];

/**
 * Holds just the two identifying columns. The driver report uses the same strings but declares
 * them in its much longer duty object.
 */
export const RidershipReportDutyColumns = {
  DutyId: 'dutyId',
  DutyIdentifier: 'dutyIdentifier',
} as const;
export type RidershipReportDutyColumns =
  (typeof RidershipReportDutyColumns)[keyof typeof RidershipReportDutyColumns];

/**
 * The match location takes two columns, latitude and longitude, which are meaningful only as a
 * pair.
 */
export const RidershipReportDriverColumns = {
  DriverId: 'driverId',
  DriverName: 'driverName',
  DriverLocationOnMatchLat: 'driverLocationOnMatchLat',
  DriverLocationOnMatchLong: 'driverLocationOnMatchLong',
} as const;
export type RidershipReportDriverColumns =
  (typeof RidershipReportDriverColumns)[keyof typeof RidershipReportDriverColumns];

/**
 * Lists the same strings as the vehicle object of the driver report, but in the opposite order.
 * The two objects are independent, so a rename has to be made in both.
 */
export const RidershipReportVehicleColumns = {
  VehicleLicensePlate: 'vehicleLicensePlate',
  VehicleIdentifier: 'vehicleIdentifier',
} as const;
export type RidershipReportVehicleColumns =
  (typeof RidershipReportVehicleColumns)[keyof typeof RidershipReportVehicleColumns];

/**
 * Includes the fleet id, which the fleet columns of the driver report leave out.
 */
export const RidershipReportFleetColumns = {
  FleetId: 'fleetId',
  FleetName: 'fleetName',
  FleetType: 'fleetType',
} as const;
export type RidershipReportFleetColumns =
  (typeof RidershipReportFleetColumns)[keyof typeof RidershipReportFleetColumns];

/**
 * EstimateCreatedAtTime needs its prefix because the request object already uses 'createdAtTime'.
 * CreatedInterface has no such prefix even though it is filed under Estimate.
 */
export const RidershipReportEstimateColumns = {
  CreatedInterface: 'createdInterface',
  EstimateCreatedAtTime: 'estimateCreatedAtTime',
  EstimateIntentType: 'estimateIntentType',
  EstimateEndpoint: 'estimateEndpoint',
} as const;
export type RidershipReportEstimateColumns =
  (typeof RidershipReportEstimateColumns)[keyof typeof RidershipReportEstimateColumns];

export const RidershipReportServiceColumns = {
  ServiceName: 'serviceName',
} as const;
export type RidershipReportServiceColumns =
  (typeof RidershipReportServiceColumns)[keyof typeof RidershipReportServiceColumns];

/**
 * Pickup and dropoff have separate zone columns, so a trip between two zones can show both names.
 */
export const RidershipReportZoneColumns = {
  PickupZoneName: 'pickupZoneName',
  DropoffZoneName: 'dropoffZoneName',
} as const;
export type RidershipReportZoneColumns =
  (typeof RidershipReportZoneColumns)[keyof typeof RidershipReportZoneColumns];

/**
 * These deviations are distances, as the M suffix tells, unlike the lateness columns of the
 * request, which are in seconds.
 */
export const RidershipReportSlotColumns = {
  PickupCompletedDistanceDeviationM: 'pickupCompletedDistanceDeviationM',
  DropoffCompletedDistanceDeviationM: 'dropoffCompletedDistanceDeviationM',
} as const;
export type RidershipReportSlotColumns =
  (typeof RidershipReportSlotColumns)[keyof typeof RidershipReportSlotColumns];

/**
 * FareDiscount is a separate column from the fare pass and promotion discounts, which have their
 * own objects.
 */
export const RidershipReportFareColumns = {
  FareCost: 'fareCost',
  FareDiscount: 'fareDiscount',
} as const;
export type RidershipReportFareColumns =
  (typeof RidershipReportFareColumns)[keyof typeof RidershipReportFareColumns];

/**
 * Names and discounts are two plural columns, not one column per fare pass, so the column count
 * stays fixed.
 */
export const RidershipReportFarePassColumns = {
  FarePassNames: 'farePassNames',
  FarePassDiscounts: 'farePassDiscounts',
} as const;
export type RidershipReportFarePassColumns =
  (typeof RidershipReportFarePassColumns)[keyof typeof RidershipReportFarePassColumns];

/**
 * Follows the same two-column shape as the fare passes. The promo prefix keeps the discounts
 * distinct from 'farePassDiscounts'.
 */
export const RidershipReportPromotionColumns = {
  PromoNames: 'promoNames',
  PromoDiscounts: 'promoDiscounts',
} as const;
export type RidershipReportPromotionColumns =
  (typeof RidershipReportPromotionColumns)[keyof typeof RidershipReportPromotionColumns];

/**
 * The creation time carries the tip prefix so that it cannot be confused with the request's own
 * creation time.
 */
export const RidershipReportTipColumns = {
  Tip: 'tip',
  TipCreatedTime: 'tipCreatedTime',
} as const;
export type RidershipReportTipColumns =
  (typeof RidershipReportTipColumns)[keyof typeof RidershipReportTipColumns];

/**
 * Keys are case-sensitive, and paymentMethodLast4Digits starts in lower case, so it must be
 * accessed with exactly that spelling.
 */
export const RidershipReportPaymentMethodColumns = {
  PaymentMethodId: 'paymentMethodId',
  PaymentMethodBrand: 'paymentMethodBrand',
  paymentMethodLast4Digits: 'paymentMethodLast4Digits',
  PaymentMethodType: 'paymentMethodType',
} as const;
export type RidershipReportPaymentMethodColumns =
  (typeof RidershipReportPaymentMethodColumns)[keyof typeof RidershipReportPaymentMethodColumns];

/**
 * The values start with rider, yet they belong to the Review model. The table decides a column's
 * model, not its prefix.
 */
export const RidershipReportReviewColumns = {
  RiderRating: 'riderRating',
  RiderReviewTags: 'riderReviewTags',
  RiderComment: 'riderComment',
} as const;
export type RidershipReportReviewColumns =
  (typeof RidershipReportReviewColumns)[keyof typeof RidershipReportReviewColumns];

/**
 * The plural name gives external ids one shared column, and no other charge data is included.
 */
export const RidershipReportChargeColumns = {
  ChargeExternalIds: 'chargeExternalIds',
} as const;
export type RidershipReportChargeColumns =
  (typeof RidershipReportChargeColumns)[keyof typeof RidershipReportChargeColumns];

/**
 * This is the one place where a column object is attached to a model. An object declared above but
 * left out here would appear in neither the model list nor the column list. Each model can occur
 * once, since a repeated key in an object literal replaces the earlier entry.
 */
export const RidershipReportModelAndColumns = lookupTable({
  [AllReportsModels.Request]: RidershipReportRequestColumns,
  [AllReportsModels.Rider]: RidershipReportRiderColumns,
  [AllReportsModels.AccessibilityFeatures]: RidershipReportAccessibilityFeaturesColumns,
  [AllReportsModels.Duty]: RidershipReportDutyColumns,
  [AllReportsModels.Driver]: RidershipReportDriverColumns,
  [AllReportsModels.Vehicle]: RidershipReportVehicleColumns,
  [AllReportsModels.Fleet]: RidershipReportFleetColumns,
  [AllReportsModels.Estimate]: RidershipReportEstimateColumns,
  [AllReportsModels.Service]: RidershipReportServiceColumns,
  [AllReportsModels.Zone]: RidershipReportZoneColumns,
  [AllReportsModels.Slot]: RidershipReportSlotColumns,
  [AllReportsModels.Fare]: RidershipReportFareColumns,
  [AllReportsModels.FarePass]: RidershipReportFarePassColumns,
  [AllReportsModels.Promotion]: RidershipReportPromotionColumns,
  [AllReportsModels.Tip]: RidershipReportTipColumns,
  [AllReportsModels.PaymentMethod]: RidershipReportPaymentMethodColumns,
  [AllReportsModels.Review]: RidershipReportReviewColumns,
  [AllReportsModels.Charge]: RidershipReportChargeColumns,
});

/**
 * Receives the whole table, because the model names are its keys.
 */
export const RidershipReportModelNamesArray = listModels(RidershipReportModelAndColumns);

/**
 * Receives the column objects without their keys, in the order Object.values returns them.
 * ReportType.ts registers the result as the column list of the ridership type.
 */
export const RidershipReportColumnNames = listColumns(
  Object.values(RidershipReportModelAndColumns),
);

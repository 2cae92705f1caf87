/**
 * Words of administration and reporting that this app never uses, for the other users of this
 * package. What the app comes to use gets a file of its own, as its neighbours have.
 */

export const CallCentreMetricType = {
  Ivr: 'ivr',
} as const;
/**
 * With a single member the union comes down to the literal `ivr`; a member added to the object
 * widens it without a change here.
 */
export type CallCentreMetricType = (typeof CallCentreMetricType)[keyof typeof CallCentreMetricType];

/**
 * What daily request counts are broken down by; `Summary` stands beside the real dimensions as a
 * choice of its own.
 */
export const DailyRequestCountsGroupBy = {
  Summary: 'summary',
  Hour: 'hour',
  Service: 'service',
  Driver: 'driver',
  Fleet: 'fleet',
} as const;
export type DailyRequestCountsGroupBy =
  (typeof DailyRequestCountsGroupBy)[keyof typeof DailyRequestCountsGroupBy];

/**
 * Splits the counts into those of the past and those still to come.
 */
export const DailyRequestCountsSummaryStatus = {
  Past: 'past',
  Upcoming: 'upcoming',
} as const;
export type DailyRequestCountsSummaryStatus =
  (typeof DailyRequestCountsSummaryStatus)[keyof typeof DailyRequestCountsSummaryStatus];

/**
 * Kinds of record that a data migration deals with, from vehicles and drivers to settings and
 * announcements.
 */
export const DataMigrationModel = {
  Vehicle: 'vehicle',
  VehicleType: 'vehicleType',
  Driver: 'driver',
  FarePass: 'farePass',
  PaymentMethodType: 'paymentMethodType',
  NotificationSetting: 'notificationSetting',
  Announcement: 'announcement',
} as const;
export type DataMigrationModel = (typeof DataMigrationModel)[keyof typeof DataMigrationModel];

/**
 * Unit that a retention period is counted in; nothing finer than a month can be expressed.
 */
export const DataRetentionSchedulePeriodUnit = {
  Year: 'year',
  Month: 'month',
} as const;
export type DataRetentionSchedulePeriodUnit =
  (typeof DataRetentionSchedulePeriodUnit)[keyof typeof DataRetentionSchedulePeriodUnit];

/**
 * Rounding in a retention schedule; `None` leaves it out.
 */
export const DataRetentionScheduleRounding = {
  End: 'end',
  None: 'none',
} as const;
export type DataRetentionScheduleRounding =
  (typeof DataRetentionScheduleRounding)[keyof typeof DataRetentionScheduleRounding];

/**
 * Moment that a retention period is counted from. `FromCustomFieldDate` takes it from a custom
 * field, while the others name a fixed point such as creation or expiry.
 */
export const DataRetentionScheduleStartAt = {
  Created: 'created',
  FromCustomFieldDate: 'fromCustomFieldDate',
  Pickup: 'pickup',
  Start: 'start',
  End: 'end',
  Expiry: 'expiry',
} as const;
export type DataRetentionScheduleStartAt =
  (typeof DataRetentionScheduleStartAt)[keyof typeof DataRetentionScheduleStartAt];

/**
 * State of the schedule itself, not of the data it covers.
 */
export const DataRetentionScheduleStatus = {
  Active: 'active',
  Archived: 'archived',
} as const;
export type DataRetentionScheduleStatus =
  (typeof DataRetentionScheduleStatus)[keyof typeof DataRetentionScheduleStatus];

/**
 * Which fleets a metric takes in. `AllInternalAndShared` is a value apart from `All`, so a check
 * for one doesn't catch the other.
 */
export const FleetMetricScope = {
  All: 'all',
  Active: 'active',
  Archived: 'archived',
  AllInternalAndShared: 'allInternalAndShared',
} as const;
export type FleetMetricScope = (typeof FleetMetricScope)[keyof typeof FleetMetricScope];

/**
 * What is measured about a fleet; lateness of duties is separate from on-time performance.
 */
export const FleetMetricType = {
  Duty: 'duty',
  OnTimePerformance: 'onTimePerformance',
  DutyLateness: 'dutyLateness',
} as const;
export type FleetMetricType = (typeof FleetMetricType)[keyof typeof FleetMetricType];

/**
 * What the cells of an imported column are read as. `Integer` is apart from `Number`, and the key
 * `UUID` is in capitals while its value is `uuid`.
 */
export const ImportColumnType = {
  Text: 'text',
  Number: 'number',
  Integer: 'integer',
  UUID: 'uuid',
  Date: 'date',
  Time: 'time',
  Phone: 'phone',
  Boolean: 'boolean',
} as const;
export type ImportColumnType = (typeof ImportColumnType)[keyof typeof ImportColumnType];

/** A fault in a value; one of the whole file is an `ImportFatalErrorCategory`. */
export const ImportErrorCategory = {
  NumberFormatting: 'numberFormatting',
  DateFormatting: 'dateFormatting',
  TimeFormatting: 'timeFormatting',
  PhoneNumberFormatting: 'phoneNumberFormatting',
  UUIDFormatting: 'uuidFormatting',
  BooleanFormatting: 'booleanFormatting',
  RiderIdFormatting: 'riderIdFormatting',
  UnknownEnumValue: 'unknownEnumValue',
  ValueOutsideLimit: 'valueOutsideLimit',
  MissingRequiredValue: 'missingRequiredValue',
  FeatureDisabled: 'featureDisabled',
  EntityNotFound: 'entityNotFound',
  EntityValidation: 'entityValidation',
  GeocodeConversion: 'geocodeConversion',
  IncompatibleWithExistingData: 'incompatibleWithExistingData',
  UnknownPersistenceError: 'unknownPersistenceError',
  FileMissingFromTemporaryBucket: 'fileMissingFromTemporaryBucket',
  FileColumnValidation: 'fileColumnValidation',
  FileColumnUnexpectedError: 'fileColumnUnexpectedError',
  AddressColumnValidation: 'addressColumnValidation',
} as const;
/**
 * Built from the values, not the keys: `uuidFormatting` belongs to the type, but the key's
 * spelling `UUIDFormatting` doesn't.
 */
export type ImportErrorCategory = (typeof ImportErrorCategory)[keyof typeof ImportErrorCategory];

/**
 * No string here occurs in `ImportErrorCategory`, so a value alone tells which of the two sets it
 * comes from. A new member should keep it that way.
 */
export const ImportFatalErrorCategory = {
  NoColumns: 'noColumns',
  NoRows: 'noRows',
  MissingRequiredColumn: 'missingRequiredColumn',
  InvalidMetadataColumn: 'invalidMetadataColumn',
  InactiveMetadataColumn: 'inactiveMetadataColumn',
  InvalidCsv: 'invalidCsv',
} as const;
export type ImportFatalErrorCategory =
  (typeof ImportFatalErrorCategory)[keyof typeof ImportFatalErrorCategory];

/**
 * Outcome of an import with no cause attached; causes are named by the two error categories.
 */
export const ImportResultType = {
  Success: 'success',
  Fail: 'fail',
} as const;
export type ImportResultType = (typeof ImportResultType)[keyof typeof ImportResultType];

/**
 * Tells AI voice calls from the rest; `ivr` is the same string as in `CallCentreMetricType`.
 */
export const IvrCallMetricType = {
  Ivr: 'ivr',
  AiVoice: 'aiVoice',
} as const;
export type IvrCallMetricType = (typeof IvrCallMetricType)[keyof typeof IvrCallMetricType];

/**
 * Format of a report file; the values match the usual file extensions, without the dot.
 */
export const ReportFileFormat = {
  Csv: 'csv',
  Xlsx: 'xlsx',
} as const;
export type ReportFileFormat = (typeof ReportFileFormat)[keyof typeof ReportFileFormat];

/**
 * How often a report comes out, in weeks or days.
 */
export const ReportFrequency = {
  Weekly: 'weekly',
  Daily: 'daily',
} as const;
export type ReportFrequency = (typeof ReportFrequency)[keyof typeof ReportFrequency];

/**
 * A report job is in progress until it completes or fails. `PayCallStatus` has the same strings,
 * so the compiler won't notice if the two are mixed up.
 */
export const ReportJobStatus = {
  InProgress: 'inProgress',
  Completed: 'completed',
  Failed: 'failed',
} as const;
export type ReportJobStatus = (typeof ReportJobStatus)[keyof typeof ReportJobStatus];

/**
 * What is measured about riders; these strings all occur in `ServiceMetricType` as well.
 */
export const RiderMetricType = {
  Request: 'request',
  Charge: 'charge',
  Estimate: 'estimate',
  Review: 'review',
  OnTimePerformance: 'onTimePerformance',
} as const;
export type RiderMetricType = (typeof RiderMetricType)[keyof typeof RiderMetricType];

/**
 * Which services a metric takes in. `FleetMetricScope` has these three strings and one more, so a
 * value of this type fits there but not the other way round.
 */
export const ServiceMetricScope = {
  All: 'all',
  Active: 'active',
  Archived: 'archived',
} as const;
export type ServiceMetricScope = (typeof ServiceMetricScope)[keyof typeof ServiceMetricScope];

/**
 * What is measured about a service. Two pairs are easily confused: `Request` and `AllTimeRequest`,
 * and `Rider` and `RiderCount`.
 */
export const ServiceMetricType = {
  Request: 'request',
  AllTimeRequest: 'allTimeRequest',
  Rider: 'rider',
  RiderCount: 'riderCount',
  Charge: 'charge',
  Service: 'service',
  Estimate: 'estimate',
  Review: 'review',
  OnTimePerformance: 'onTimePerformance',
  OpenFleetRequest: 'openFleetRequest',
} as const;
export type ServiceMetricType = (typeof ServiceMetricType)[keyof typeof ServiceMetricType];

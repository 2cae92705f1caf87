/*
 * Describes one row of three exports: a duty, a record under data retention and the totals of a
 * date. For the two wide rows the fields are kept in a separate object that is used twice, once as
 * the properties and once to derive the required list by naming just the exceptions. This makes a
 * new field required unless it is added to those exceptions. The schemas are plain constants,
 * ready to be registered as components.
 */
import type { Properties, Schema } from '../documentTypes';
import {
  allBut,
  arrayOf,
  closedObject,
  described,
  nullable,
  number,
  oneOf,
  string,
  uuid,
} from '../schemaParts';

/**
 * Declared with satisfies instead of a type annotation, so the compiler checks each schema yet
 * still knows the exact field names; with an annotation of Properties, a misspelt exception for
 * allBut could pass unnoticed. Of the 36 fields, four are exceptions and 32 are required. Being
 * nullable is a different matter: driverName must be present but can be null, while
 * totalDurationNoRidersOnboardS can be null or missing. Units follow the end of the name, M for
 * metres and S for seconds, whereas totalDurationHours and totalScheduledHours are in hours. Keep
 * to this when adding a field, since the schema itself says just number.
 */
const dutyFields = {
  dutyId: described(uuid, 'The system-generated identifier of the duty'),
  dutyIdentifier: described(nullable(string), "The organisation's own identifier of the duty"),
  createdAtTime: described(string, 'When the duty was created'),
  driverName: described(nullable(string), 'Name of the driver assigned to the duty'),
  vehicleIdentifier: described(string, "The organisation's own identifier of the vehicle"),
  vehicleLicensePlate: described(string, "The vehicle's licence plate"),
  fleetName: described(string, 'The fleet of the duty'),
  fleetType: described(
    string,
    'The kind of the fleet: Auto Accept, Accept Reject or External Fleet',
  ),
  startRequestedTime: described(
    string,
    'Scheduled start, as the system or a dispatcher requested it',
  ),
  endRequestedTime: described(
    nullable(string),
    'Scheduled end, as the system or a dispatcher requested it',
  ),
  startCompletedTime: described(nullable(string), 'Actual start, when the driver began the shift'),
  endCompletedTime: described(nullable(string), 'Actual end, when the driver finished the shift'),
  cancelledTime: described(nullable(string), 'When the duty was cancelled, if it was'),
  firstSeenInServiceAreaTime: described(
    nullable(string),
    'When the duty first entered the service area, judged by the zone boundaries of the service',
  ),
  lastSeenInServiceAreaTime: described(
    nullable(string),
    'When the duty was last inside the service area, judged by the zone boundaries of the service',
  ),
  totalDurationHours: described(
    nullable(number),
    'Hours from actual start to actual end. For a cancelled duty the cancellation time counts as the actual end.',
  ),
  totalScheduledHours: described(nullable(number), 'Hours for which the duty was scheduled'),
  totalTravelDistanceM: described(number, 'Metres travelled during the duty'),
  totalRevenueDistanceM: described(
    number,
    'Metres travelled between the first pickup and the last dropoff',
  ),
  deadheadTravelDistanceM: described(number, 'Metres travelled with no passengers aboard'),
  totalDurationNoRidersOnboardS: described(
    nullable(number),
    'Seconds spent with no passengers aboard',
  ),
  totalBoardings: described(number, 'Number of riders who completed trips on the duty'),
  riderInterfaceBoardings: described(number, 'Boardings recorded through the rider interface'),
  riderWebInterfaceBoardings: described(
    number,
    'Boardings recorded through the rider web interface',
  ),
  driverInterfaceBoardings: described(number, 'Boardings recorded through the driver interface'),
  adminInterfaceBoardings: described(
    number,
    'Boardings recorded through the administration interface',
  ),
  ivrInterfaceBoardings: described(
    number,
    'Boardings recorded through the interactive voice response (IVR) system',
  ),
  status: described(
    { title: 'DutyStatus', ...oneOf('scheduled', 'inProgress', 'cancelled', 'completed') },
    'Status of the duty',
  ),
  driverMetadata: described({ type: 'object' }, "The driver's custom fields"),
  totalNumberOfBreaks: described(number, 'Number of breaks taken during the duty'),
  totalScheduledBreakLengthS: described(number, 'Total length of all scheduled breaks, seconds'),
  totalBreakLengthS: described(number, 'Total length of all breaks taken, seconds'),
  totalBreakDistanceM: described(number, 'Metres covered during breaks'),
  breaks: described(
    arrayOf({ type: 'object' }),
    'The breaks assigned to the duty: each gives the scheduled time, actual start, actual completion and, for a cancelled break, the cancellation time',
  ),
  totalInProgressPauseLengthS: described(
    number,
    'Total seconds of the pauses taken while the duty was in progress',
  ),
  dutyMetadata: described({ type: 'object' }, "The duty's custom fields"),
} satisfies Properties;

/** One duty. */
export const driverReportExport: Schema = {
  title: 'DriverReportExport',
  ...closedObject(
    dutyFields,
    allBut(
      dutyFields,
      'totalDurationNoRidersOnboardS',
      'riderWebInterfaceBoardings',
      'ivrInterfaceBoardings',
      'totalInProgressPauseLengthS',
    ),
  ),
};

/**
 * A calendar day without a time, in the form YYYY-MM-DD that the OpenAPI date format prescribes.
 * It serves the two dates of the retention row. The date field of the NTD row is a property that
 * happens to share the name and uses the plain string schema, so changing this constant does not
 * affect it.
 */
const date: Schema = { type: 'string', format: 'date' };

/**
 * The target takes one of eight fixed values, so a further kind of record has to be added to this
 * list before a row with it fits the schema. Unlike the two other rows, this one passes no
 * required names, so a consumer should not count on each field being there. The id has to be a
 * UUID, while identifier is free text.
 */
export const dataRetentionExport: Schema = {
  title: 'DataRetentionExport',
  ...closedObject({
    target: oneOf(
      'rider',
      'case',
      'driver',
      'groupMembership',
      'vehicle',
      'service',
      'request',
      'duty',
    ),
    id: uuid,
    identifier: string,
    triggerDate: date,
    retainUntilDate: date,
  }),
};

/**
 * Thirteen fields, of which allBut leaves out the two break totals, so eleven are required, the
 * date among them. None is nullable: a count with nothing to report has to be sent as a number
 * such as 0, and a break total that is not available is left out instead of being sent as null.
 */
const ntdFields = {
  date: string,
  scheduledVehicleHourS: number,
  actualVehicleHourS: number,
  actualVehicleDistanceM: number,
  revenueHourS: number,
  revenueDistanceM: number,
  numCompletedBoardings: number,
  numCompletedRequests: number,
  numCancelledRequests: number,
  numNoShowRequests: number,
  totalBreakLengthS: number,
  totalBreakDistanceM: number,
  passengerDistanceTraveledM: number,
} satisfies Properties;

/** The totals of one date. */
export const ntdExport: Schema = {
  title: 'NTDExport',
  ...closedObject(ntdFields, allBut(ntdFields, 'totalBreakLengthS', 'totalBreakDistanceM')),
};

/*
 * Describes one row of the ridership export: a trip request with its times, places, rider, driver,
 * vehicle, fare, payment and review. A single table holds the properties, and the exported schema
 * derives its required list from that table's keys, leaving out six exceptions. A property added
 * to the table is therefore required at once, unless its name is also passed to allBut. Being
 * nullable is a separate matter: riderName has to be present but may be null, while riderId may be
 * null or missing.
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
} from '../schemaParts';
import { requestStatus } from '../sharedParts';

/**
 * Kept apart from the table because it has a title and a fixed set of values. Each of the five
 * values appears twice, once in the description with its meaning and once in the enumeration, so a
 * new interface has to be added to both. The order differs between the two and carries no meaning
 * in an enumeration.
 */
const createdInterface: Schema = {
  title: 'Created Interface',
  description: `Created Interface - The interface through which the request was booked. It can affect which services are available to the request and how notifications reach the rider.

- adminInterface: the administration platform
- riderInterface: a mobile rider application
- driverInterface: a driver application, as for flag-down requests
- riderWebInterface: the web rider application. Reserved for Yarvo's internal analytics.
- ivrInterface: the interactive voice response system`,
  ...oneOf(
    'adminInterface',
    'riderInterface',
    'riderWebInterface',
    'driverInterface',
    'ivrInterface',
  ),
};

/**
 * Descriptions mostly start with a readable label and a dash. Check units individually:
 * estimatedTravelDuration is in seconds, fixedRouteTravelDuration in minutes. For
 * relevantLatenessSeconds, a pickup 120 seconds late and a dropoff 300 seconds late give 120 on a
 * leave-at trip and 300 on an arrive-by trip. Requested at 10:00 and picked up at 10:12, an
 * as-soon-as-possible trip has a tripWaitSeconds of 720. Card digits are a string, so 0042 keeps
 * its zeros. The closing satisfies checks the entries against Properties while keeping the exact
 * keys in the type.
 */
const fields = {
  id: described(string, 'ID - The system-generated identifier of the trip request'),
  createdAtTime: described(string, 'Created At Time - When the request was created'),
  originalRequestedPickupTime: described(
    nullable(string),
    'Original Requested Pickup Time - The pickup date and time first communicated to the rider when the request was created',
  ),
  requestedPickupTime: described(
    string,
    'Requested Pickup Time - The pickup date and time that the rider requested',
  ),
  requestedPickupAddress: described(
    string,
    'Requested Pickup Address - The pickup address that the rider requested',
  ),
  requestedPickupLong: described(
    number,
    'Requested Pickup Longitude - Longitude of the requested pickup',
  ),
  requestedPickupLat: described(
    number,
    'Requested Pickup Latitude - Latitude of the requested pickup',
  ),
  originalRequestedDropoffTime: described(
    nullable(string),
    'Original Requested Dropoff Time - The first requested dropoff time',
  ),
  requestedDropoffTime: described(
    string,
    'Requested Dropoff Time - The dropoff date and time that the rider requested',
  ),
  requestedDropoffAddress: described(
    string,
    'Requested Dropoff Address - The dropoff address that the rider requested',
  ),
  requestedDropoffLong: described(
    number,
    'Requested Dropoff Longitude - Longitude of the requested dropoff',
  ),
  requestedDropoffLat: described(
    number,
    'Requested Dropoff Latitude - Latitude of the requested dropoff',
  ),
  scheduledPickupTime: described(
    nullable(string),
    "Scheduled Pickup Time - The scheduled pickup date and time, which the platform's dispatch engine updates in real time",
  ),
  scheduledPickupAddress: described(
    nullable(string),
    'Scheduled Pickup Address - Where the vehicle picks the rider up. Differs from the requested address when that lies within a stop zone.',
  ),
  scheduledPickupLong: described(
    nullable(number),
    'Scheduled Pickup Longitude - Longitude of the scheduled pickup',
  ),
  scheduledPickupLat: described(
    nullable(number),
    'Scheduled Pickup Latitude - Latitude of the scheduled pickup',
  ),
  scheduledDropoffTime: described(
    nullable(string),
    "Scheduled Dropoff Time - The scheduled dropoff date and time, which the platform's dispatch engine updates in real time",
  ),
  scheduledDropoffAddress: described(
    nullable(string),
    'Scheduled Dropoff Address - Where the vehicle drops the rider off. Differs from the requested address when that lies within a stop zone.',
  ),
  scheduledDropoffLong: described(
    nullable(number),
    'Scheduled Dropoff Longitude - Longitude of the scheduled dropoff',
  ),
  scheduledDropoffLat: described(
    nullable(number),
    'Scheduled Dropoff Latitude - Latitude of the scheduled dropoff',
  ),
  pickupWalkingDurationS: described(
    number,
    'Pickup Walking Duration (s) - The estimated walk from the requested to the scheduled pickup location',
  ),
  dropoffWalkingDurationS: described(
    number,
    'Dropoff Walking Duration (s) - The estimated walk from the scheduled dropoff location to the requested destination',
  ),
  riderId: described(nullable(string), 'Rider ID - The system-generated identifier of the rider'),
  riderExternalNumericId: described(
    nullable(number),
    'Rider External Numeric ID - A short numeric identifier of the rider',
  ),
  riderName: described(nullable(string), "Rider Name - The rider's name"),
  accessibilityStrollerCount: described(
    number,
    'Accessibility Stroller Count - Strollers on the request',
  ),
  accessibilityWheelchairCount: described(
    number,
    'Accessibility Wheelchair Count - Wheelchairs on the request',
  ),
  accessibilityChildSeatBabyCount: described(
    number,
    'Accessibility Child Seat Baby Count - Child seats needed for children aged 0 to 3',
  ),
  accessibilityChildSeatYoungCount: described(
    number,
    'Accessibility Child Seat Young Count - Child seats needed for children aged 4 to 10',
  ),
  accessibilityServiceAnimalCount: described(
    number,
    'Accessibility Service Animal Count - Service animals',
  ),
  accessibilityBikeCount: described(number, 'Accessibility Bike Count - Bikes'),
  accessibilityOversizedWheelchairCount: described(
    number,
    'Accessibility Oversized Wheelchair Count - Oversized wheelchairs',
  ),
  accessibilityLiftCount: described(number, 'Accessibility Lift Count - Lifts'),
  accessibilityWalkerCount: described(number, 'Accessibility Walker Count - Walkers'),
  accessibilityWhiteCaneCount: described(number, 'Accessibility White Cane Count - White canes'),
  accessibilityActualDoorToDoorCount: described(
    number,
    'Accessibility Actual Door To Door Count - Door-to-door pickups and dropoffs that the driver actually made',
  ),
  accessibilityStretcherCount: described(
    number,
    'Accessibility Stretcher Count - Emergency and transport stretchers needed',
  ),
  accessibilityFoldingWheelchairCount: described(
    number,
    'Accessibility Folding Wheelchair Count - Folding wheelchairs',
  ),
  accessibilityOnlyCarRiderCount: described(
    number,
    'Accessibility Only Car Rider Count - Riders who can travel by car only',
  ),
  accessibilityExtraSpaceAmbulantCount: described(
    number,
    'Accessibility Extra Space Ambulant Count - Ambulant riders who need extra space',
  ),
  accessibilityOversizedItemCount: described(
    number,
    'Accessibility Oversized Item Count - Oversized items',
  ),
  accessibilityOxygenTankCount: described(number, 'Accessibility Oxygen Tank Count - Oxygen tanks'),
  accessibilityPoweredWheelchairCount: described(
    number,
    'Accessibility Powered Wheelchair Count - Powered wheelchairs',
  ),
  accessibilityOversizedScooterCount: described(
    number,
    'Accessibility Oversized Scooter Count - Oversized scooters',
  ),
  accessibilityScooterCount: described(number, 'Accessibility Scooter Count - Scooters'),
  accessibilityOnlyCarWalkerCount: described(
    number,
    'Accessibility Only Car Walker Count - Walkers who can travel by car only',
  ),
  accessibilityOversizedWalkerCount: described(
    number,
    'Accessibility Oversized Walker Count - Oversized walkers',
  ),
  dutyId: described(
    nullable(string),
    'Duty ID - The duty to which the request was matched, if it was matched',
  ),
  dutyIdentifier: described(
    nullable(string),
    'Duty Identifier - The identifier of the duty to which the request was matched',
  ),
  driverId: described(
    nullable(string),
    'Driver ID - The driver to whom the request was matched, if it was matched',
  ),
  driverName: described(
    nullable(string),
    'Driver Name - The name of the driver to whom the request was matched',
  ),
  vehicleLicensePlate: described(
    nullable(string),
    'Vehicle License Plate - Licence plate of the assigned vehicle',
  ),
  serviceName: described(nullable(string), "Service Name - Name of the request's service"),
  fleetId: described(
    nullable(string),
    'Fleet ID - The fleet to which the request was matched, if it was matched',
  ),
  fleetName: described(
    nullable(string),
    'Fleet Name - The name of the fleet to which the request was matched',
  ),
  fleetType: described(
    nullable(string),
    'Fleet Type - The type of the fleet to which the request was matched',
  ),
  notes: described(
    nullable(string),
    'Notes - The notes written on a request booked in the administration panel',
  ),
  pickupNotes: described(nullable(string), "Pickup Notes - The request's pickup notes"),
  dropoffNotes: described(nullable(string), "Dropoff Notes - The request's dropoff notes"),
  createdInterface,
  status: requestStatus,
  statusChangeArrivingTime: described(
    nullable(string),
    'Status Change Arriving Time - When the status changed to arriving',
  ),
  statusChangeInProgressTime: described(
    nullable(string),
    'Status Change In Progress Time - When the status changed to in progress',
  ),
  statusChangeCancelledTime: described(
    nullable(string),
    'Status Change Cancelled Time - When the status changed to cancelled',
  ),
  statusChangeCompletedTime: described(
    nullable(string),
    'Status Change Completed Time - When the status changed to completed',
  ),
  pickupArrivedTime: described(
    nullable(string),
    'Pickup Arrived Time - When the vehicle arrived at the pickup location',
  ),
  dropoffArrivedTime: described(
    nullable(string),
    'Dropoff Arrived Time - When the vehicle arrived at the dropoff location',
  ),
  pickupLatenessSeconds: described(
    number,
    'Pickup Lateness (s) - How late the vehicle was at the pickup',
  ),
  dropoffLatenessSeconds: described(
    number,
    'Dropoff Lateness (s) - How late the vehicle was at the dropoff',
  ),
  relevantLatenessSeconds: described(
    number,
    'Relevant Lateness (s) - The lateness that counts: that of the pickup for leave-at trips, that of the dropoff for arrive-by trips',
  ),
  pickupCompletedDistanceDeviationM: described(
    nullable(number),
    'Pickup Completed Distance Deviation (m) - The straight-line distance between the scheduled pickup location and where the pickup was completed',
  ),
  dropoffCompletedDistanceDeviationM: described(
    nullable(number),
    'Dropoff Completed Distance Deviation (m) - The straight-line distance between the scheduled dropoff location and where the dropoff was completed',
  ),
  cancellationCancelledBy: described(
    nullable(string),
    'Cancellation Cancelled By - Who cancelled the request: admin, rider or driver',
  ),
  cancellationFault: described(
    nullable(string),
    'Cancellation Fault - The fault logged with the cancellation: riderFault, noFault or driverFault',
  ),
  cancellationReason: described(
    nullable(string),
    'Cancellation Reason - The reason given for the cancellation, such as a no-show',
  ),
  cancellationNotes: described(
    nullable(string),
    'Cancellation Notes - The notes that the reservation agent or the rider, whoever cancelled, added to the cancellation',
  ),
  estimateCreatedAtTime: described(
    string,
    'Estimate Created At Time - Time of the last estimate that the rider obtained before booking',
  ),
  estimateIntentType: described(
    string,
    'Estimate Intent Type - Whether the request was booked as a leave-at or an arrive-by trip',
  ),
  estimateEndpoint: described(
    string,
    'Estimate Endpoint - Whether the request was booked as next available, scheduled (booked in advance) or flag-down',
  ),
  fareCost: described(
    number,
    "Fare Cost - The total fare in the organisation's currency, calculated before matching and so without pooling detours",
  ),
  fareDiscount: described(
    number,
    'Fare Discount - The total discount from the promotions and fare passes applied',
  ),
  paymentMethodId: described(
    nullable(string),
    'Payment Method ID - The system-generated identifier of the attached payment method',
  ),
  paymentMethodBrand: described(
    nullable(string),
    'Payment Method Brand - The brand of the attached payment method',
  ),
  paymentMethodLast4Digits: described(
    nullable(string),
    'Payment Method Last 4 Digits - The last four digits of the attached payment method',
  ),
  paymentMethodType: described(
    nullable(string),
    'Payment Method Type - The kind of payment method that the rider chose',
  ),
  riderRating: described(
    nullable(number),
    "Rider Rating - The rider's rating of the trip from 0 to 1: thumbs up counts as 1 (100 %), thumbs down as 0",
  ),
  riderReviewTags: described(
    arrayOf(string),
    'Rider Review Tags - The tags that the rider chose in the review',
  ),
  riderComment: described(
    nullable(string),
    "Rider Comment - The rider's comment on the trip in the rider application",
  ),
  promoNames: described(arrayOf(string), 'Promo Names - Names of the promotions applied'),
  promoDiscounts: described(
    arrayOf(number),
    'Promo Discounts - The discount amounts of the promotions applied',
  ),
  numRidersAdult: described(number, 'Num Riders Adult - Adults on the request'),
  numRidersInfant: described(number, 'Num Riders Infant - Infants, aged 0 to 3'),
  numRidersChild: described(number, 'Num Riders Child - Children, aged 4 to 10'),
  numRidersYouth: described(number, 'Num Riders Youth - Youths, aged 11 to 16'),
  numRidersSenior: described(number, 'Num Riders Senior - Seniors'),
  numRidersStudent: described(number, 'Num Riders Student - Students'),
  numRidersDisabled: described(number, 'Num Riders Disabled - Riders with a disability'),
  numRidersVeteran: described(number, 'Num Riders Veteran - Veterans'),
  numRidersReduced: described(number, 'Num Riders Reduced - Riders of the reduced rider type'),
  numRidersPersonalCareAttendant: described(
    number,
    'Num Riders Personal Care Attendant - The personal care attendants who join the rider. They count towards the boardings recorded for the vehicle and duty.',
  ),
  numRidersOther: described(number, 'Num Riders Other - Riders of the type other'),
  farePassNames: arrayOf(described(string, 'Fare Pass Names - Names of the fare passes applied')),
  farePassDiscounts: arrayOf(
    described(number, 'Fare Pass Discounts - The discount amounts of the fare passes applied'),
  ),
  chargeExternalIds: nullable(
    arrayOf(
      described(string, 'Charge External IDs - External identifiers of all charges of the request'),
    ),
  ),
  inVehicleTripDistanceM: described(
    nullable(number),
    'In Vehicle Trip Distance (m) - The distance that the rider actually travelled',
  ),
  tripDurationSeconds: described(
    nullable(number),
    'Trip Duration (s) - How long the rider actually travelled',
  ),
  tripWaitSeconds: described(
    nullable(number),
    'Trip Wait (s) - The time from the requested pickup time to the completed pickup. Computed only for requests for as soon as possible.',
  ),
  pickupZoneName: described(nullable(string), 'Pickup Zone Name - The zone of the pickup'),
  dropoffZoneName: described(nullable(string), 'Dropoff Zone Name - The zone of the dropoff'),
  estimatedTravelDistanceM: described(
    number,
    "Estimated Travel Distance (m) - The vehicle distance between pickup and dropoff, estimated at booking without pooling detours. The units follow the organisation's settings.",
  ),
  estimatedTravelDuration: described(
    number,
    'Estimated Travel Duration - The duration of the trip in seconds, estimated at booking without pooling detours or other factors of the day of travel',
  ),
  riderMetadata: described({ type: 'object' }, "Rider Metadata - The rider's custom fields"),
  driverMetadata: described(
    { type: 'object' },
    'Driver Metadata - Custom fields of the assigned driver',
  ),
  vehicleIdentifier: described(
    nullable(string),
    'Vehicle Identifier - Identifier of the assigned vehicle',
  ),
  createdBy: described(
    nullable(string),
    'Created By - The name of the user who first created the request: a booking agent, a driver through flag-down, or the rider. Blank when that user has left the organisation or deleted the account.',
  ),
  driverLocationOnMatchLong: described(
    nullable(number),
    'Driver Location On Match Longitude - The longitude of the driver when the request was matched. Empty when the match came before the duty started. The latest match counts.',
  ),
  driverLocationOnMatchLat: described(
    nullable(number),
    'Driver Location On Match Latitude - The latitude of the driver when the request was matched. Empty when the match came before the duty started. The latest match counts.',
  ),
  acceptedTime: described(
    nullable(string),
    "Accepted Time - When the request was added to the driver's manifest, at present written as Unix time",
  ),
  deadheadToPickupM: described(
    nullable(number),
    "Deadhead To Pickup (m) - Distance from the driver's last stop to this pickup while no other riders were on board",
  ),
  requestMetadata: { type: 'object' },
  tip: described(number, "Tip - The rider's tip, for services with tipping"),
  tipCreatedTime: described(nullable(string), 'Tip Created Time - When the tip was created'),
  recurrenceId: described(
    nullable(string),
    'Recurrence ID - The recurring trip that generated the request, if one did',
  ),
  originalScheduledPickupTime: described(
    nullable(string),
    'Original Scheduled Pickup Time - The pickup date and time first communicated to the rider when the request was created',
  ),
  originalScheduledDropoffTime: described(
    nullable(string),
    'Original Scheduled Dropoff Time - The dropoff date and time first communicated to the rider when the request was created',
  ),
  fixedRouteTravelDuration: described(
    nullable(number),
    'Fixed Route Travel Duration - The equivalent travel time by fixed-route transit in minutes, including walking, transfers and time in the vehicle, computed with the Google Directions API',
  ),
} satisfies Properties;

/** One trip request. */
export const ridershipExport: Schema = {
  title: 'RidershipExport',
  ...closedObject(
    fields,
    allBut(
      fields,
      'riderId',
      'riderExternalNumericId',
      'pickupNotes',
      'dropoffNotes',
      'chargeExternalIds',
      'acceptedTime',
    ),
  ),
};

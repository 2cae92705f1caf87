import type { Properties, Schema } from '../documentTypes';
import {
  allBut,
  arrayOf,
  boolean,
  closedObject,
  described,
  integer,
  nullable,
  number,
  object,
  oneOf,
  string,
} from '../schemaParts';
import { riderType } from '../sharedParts';

const secondsAfterMidnight = described(number, 'The time of day, in seconds after midnight');

const sameForm =
  'The same form serves the operating hours of a zone, on the zone endpoints and the service estimate endpoint, and of a service, on the service endpoints.';

const timeRules: Schema = {
  title: 'Rules',
  description: `The regular operating hours. ${sameForm}`,
  ...arrayOf(
    closedObject(
      {
        startTs: secondsAfterMidnight,
        endTs: secondsAfterMidnight,
        days: described(
          {
            title: 'TimeRuleDays',
            ...oneOf(
              'monday',
              'tuesday',
              'wednesday',
              'thursday',
              'friday',
              'saturday',
              'sunday',
              'weekdays',
              'weekends',
              'everyday',
            ),
          },
          'The days on which the rule holds',
        ),
      },
      ['startTs', 'endTs', 'days'],
    ),
  ),
};

const timeRuleOverrides: Schema = {
  title: 'RuleOverrides',
  description: `The exceptions to the regular operating hours. ${sameForm}`,
  ...arrayOf(
    object(
      {
        date: string,
        rules: arrayOf({
          title: 'ServiceAvailabilityRange',
          ...closedObject({ startTs: number, endTs: number }, ['startTs', 'endTs']),
        }),
      },
      ['date', 'rules'],
    ),
  ),
};

const accessibilityFeature: Schema = {
  title: 'ServiceAccessibilityFeature',
  ...closedObject(
    {
      type: {
        title: 'AccessibilityFeature',
        ...oneOf(
          'wheelchair',
          'stroller',
          'childSeatBaby',
          'childSeatYoung',
          'serviceAnimal',
          'bike',
          'oversizedWheelchair',
          'lift',
          'walker',
          'whiteCane',
          'actualDoorToDoor',
          'stretcher',
          'foldingWheelchair',
        ),
      },
      defaultExtraBoardingTime: described(
        { type: 'number', minimum: 0 },
        'The extra seconds that boarding takes for a request that needs the feature',
      ),
    },
    ['type', 'defaultExtraBoardingTime'],
  ),
};

const riderTypes: Schema = { ...arrayOf(riderType), uniqueItems: true, minItems: 1 };

const fleet: Schema = {
  title: 'Fleet',
  nullable: true,
  ...closedObject(
    {
      id: string,
      name: described(string, 'A short readable identifier of the fleet'),
      type: described(
        { title: 'FleetType', ...oneOf('autoAccept', 'acceptReject', 'external') },
        `How trips reach the fleet's drivers.

- autoAccept: compatible trips are matched to drivers automatically
- acceptReject: a driver must accept a trip before the booking is confirmed
- external: an outside service provider supplies the fleet`,
      ),
      status: { title: 'FleetStatus', ...oneOf('active', 'archived') },
      logoUrl: nullable(string),
      termsUrl: described(
        nullable(string),
        'The terms of service that a rider must accept to ride with the fleet. Applies only when `agreementRequired` is true.',
      ),
      supportUrl: described(nullable(string), "The fleet's support page for riders who need help"),
      agreementRequired: described(
        boolean,
        'Whether a rider must agree to ride with the fleet. May be true only for a fleet of type `external`.',
      ),
    },
    ['id', 'name', 'type', 'status', 'logoUrl', 'termsUrl', 'supportUrl', 'agreementRequired'],
  ),
};

const availableToInterfaces: Schema = described(
  arrayOf({ $ref: '#/components/schemas/RidershipExport/properties/createdInterface' }),
  'The interfaces through which the service can be booked',
);

const fields = {
  id: string,
  createdAt: described(number, 'When the service was created, in Unix seconds'),
  updatedAt: described(number, 'When the service was last updated, in Unix seconds'),
  name: described(string, 'The readable name of the service'),
  description: described(nullable(string), 'The description of the service'),
  type: described(
    { title: 'ServiceType', ...oneOf('ondemand') },
    '[DEPRECATED] Services are no longer of several types: only on-demand services are used.',
  ),
  startDate: described(string, 'The first date, in the format YYYY-MM-DD'),
  endDate: described(string, 'The last date, in the format YYYY-MM-DD'),
  timeRules,
  exclusionDates: described(
    { title: '[DEPRECATED] ServiceExclusionDates', ...arrayOf(string) },
    "[DEPRECATED] The zone's time rules replace it.",
  ),
  baseBoardingTime: described(
    number,
    'The seconds that boarding takes at each stop, whatever the number of passengers',
  ),
  perRiderBoardingTime: described(
    number,
    '[DEPRECATED] No longer in use. To be removed in February 2021.',
  ),
  supplyType: described(
    {
      title: '[DEPRECATED] ServiceSupplyType',
      ...oneOf('guaranteedSupply', 'unlimitedSupply', 'mixedSupply'),
    },
    "[DEPRECATED] The fleet's `type` replaces it.",
  ),
  allowPublicDrivers: described(
    boolean,
    '[DEPRECATED] No longer in use. To be removed in February 2020.',
  ),
  minDriverNoticeSeconds: described(
    number,
    '[DEPRECATED] No longer in use. To be removed in February 2020.',
  ),
  status: described(
    { title: 'ServiceStatus', ...oneOf('enabled', 'disabled', 'archived') },
    'The current status of the service',
  ),
  timezone: string,
  accessibilityFeatures: arrayOf(accessibilityFeature),
  timeRuleOverrides,
  riderReviewsEnabled: boolean,
  driverReviewsEnabled: described(boolean, '[DEPRECATED]'),
  allowScheduledLeaveAtBooking: boolean,
  allowScheduledArriveByBooking: boolean,
  riderTypes,
  detourFlexibilitySeconds: number,
  isAvailableToRiderInterface: described(
    boolean,
    '[DEPRECATED] `availableToInterfaces` replaces it.',
  ),
  minAdvanceBookingType: described(
    { title: 'ServiceMinAdvanceBookingType', ...oneOf('none', 'fixedOffset', 'timeOfDay') },
    'The kind of cut-off for the minimum advance booking',
  ),
  minAdvanceBookingSeconds: described(
    { title: 'ServiceMinAdvanceBookingSeconds', ...integer, minimum: 0, maximum: 1209600 },
    'The least number of seconds by which requests must be booked in advance',
  ),
  minAdvanceBookingTimeOfDay: described(
    { title: 'ServiceMinAdvanceBookingTimeOfDay', ...integer, minimum: 0, maximum: 86400 },
    'The minimum advance booking, as an offset in seconds from midnight',
  ),
  maxAdvanceBookingDays: described(
    { title: 'ServiceMaxAdvanceDays', ...integer, minimum: 0, maximum: 180 },
    'The most days ahead that booking is allowed',
  ),
  nextAvailableFlexibility: described(
    {
      title: 'ServiceNextAvailableFlexibility',
      ...integer,
      minimum: 1800,
      default: 21600,
      example: 21600,
    },
    'The maximum flexibility of next-available estimates',
  ),
  linkedFleets: arrayOf(fleet),
  metadata: { type: 'object' },
  pickupFlexibility: described(number, '[DEPRECATED] `acceptedFlexLeaveAtForward` replaces it.'),
  scheduledRequestFlexWindowType: described(
    {
      title: 'ScheduledRequestFlexWindowType',
      ...oneOf('automaticUsingSearchFlex', 'manualWithNegotiation'),
    },
    "The rules by which the platform's dispatch engine may move the pickup or dropoff time of a scheduled request",
  ),
  acceptedFlexLeaveAtForward: number,
  acceptedFlexLeaveAtBackward: number,
  acceptedFlexArriveByBackward: number,
  arriveByPickupConstraintFlex: number,
  arriveByPickupConstraintType: {
    title: 'ArriveByPickupConstraintType',
    ...oneOf('window', 'detour'),
  },
  scheduledSearchFlexLeaveAtForward: number,
  scheduledSearchFlexLeaveAtBackward: number,
  scheduledSearchFlexArriveByBackward: number,
  recurringTripFlexLeaveAtForward: number,
  recurringTripFlexLeaveAtBackward: number,
  recurringTripFlexArriveByBackward: number,
  isCashEnabled: boolean,
  enabledPaymentMethodTypes: arrayOf(string),
  brandImageUrl: nullable(string),
  enableNoStrandPolicy: described(
    boolean,
    '[EXPERIMENTAL] Whether the service enforces a no-strand policy. May be removed.',
  ),
  matchingPriority: described(
    { title: 'MatchingPriority', ...oneOf('low', 'high') },
    '[EXPERIMENTAL] The relative priority of services that share a fleet',
  ),
  minTripDistanceMeters: described(
    integer,
    'The shortest trip distance allowed for estimates and requests',
  ),
  enablePooling: described(boolean, 'Whether the service has pooling enabled'),
  isAvailableToDriverInterface: described(
    boolean,
    '[DEPRECATED] `availableToInterfaces` replaces it.',
  ),
  maxRiders: nullable(number),
  enableTipping: boolean,
  walkingDirections: described(
    { title: 'WalkingDirectionsStrategy', ...oneOf('straightLine', 'routeBased') },
    '',
  ),
  fareRuleId: nullable(string),
  tipPolicyId: nullable(string),
  showDriverProfileToRiders: boolean,
  recurringTripCreationDeadlineDays: {
    title: 'ServiceRecurringTripCreationDeadlineDays',
    ...integer,
    minimum: 2,
    maximum: 30,
  },
  showPickupDropoffWindows: boolean,
  maxConstraintOverride: number,
  isVisible: boolean,
  buildNextAvailableRequestsForNow: boolean,
  disableBumpingToEarlierProtection: boolean,
  disableBumpingToLaterProtection: boolean,
  allowOverbooking: boolean,
  fleetPriorityWaitSeconds: described(
    number,
    'A threshold: below it requests are matched in the order of fleet priority, above it by the lowest wait time',
  ),
  startTryingToMatchOffset: nullable(number),
  stopTryingToMatchOffset: nullable(number),
  availableToInterfaces,
} satisfies Properties;

/** How a service is configured. */
export const service: Schema = {
  title: 'Service',
  ...closedObject(
    fields,
    allBut(
      fields,
      'detourFlexibilitySeconds',
      'isAvailableToRiderInterface',
      'minAdvanceBookingType',
      'minAdvanceBookingSeconds',
      'minAdvanceBookingTimeOfDay',
      'metadata',
      'pickupFlexibility',
      'enableNoStrandPolicy',
      'matchingPriority',
      'minTripDistanceMeters',
      'enablePooling',
      'isAvailableToDriverInterface',
      'maxRiders',
      'fareRuleId',
      'tipPolicyId',
      'showDriverProfileToRiders',
      'isVisible',
      'buildNextAvailableRequestsForNow',
      'disableBumpingToEarlierProtection',
      'disableBumpingToLaterProtection',
    ),
  ),
};

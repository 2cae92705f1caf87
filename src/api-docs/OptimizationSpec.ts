/*
 * Builds the API document of two internal POST endpoints: one simulates matching under changed
 * fleets and services, the other triggers an optimization over a time window. Small schemas are
 * composed into larger ones, the operations go into a path table, and buildDocument receives both
 * when the module loads. Operations point to shared schemas by name through schemaNamed, and the
 * names resolve against the keys under components.schemas. Schemas used as plain constants are
 * read at once, so each must be declared above its first use.
 */
import { buildDocument } from './buildDocument';
import type { ApiDocument, Schema } from './documentTypes';
import {
  arrayOf,
  boolean,
  closedObject,
  described,
  emptyReply,
  integer,
  jsonBody,
  nullable,
  number,
  object,
  oneOf,
  reply,
  schemaNamed,
  string,
  uuid,
} from './schemaParts';
import {
  accessibilityFeature,
  bearer,
  errorReply,
  errorSchema,
  securitySchemes,
  serversAt,
  standardParameters,
} from './sharedParts';

/**
 * Zero itself is accepted, because minimum is inclusive in OpenAPI 3.0.
 */
const atLeastZero: Schema = { type: 'number', minimum: 0 };
/**
 * A fraction with both ends included, so a quarter is sent as 0.25 and a value of 25 fails, even
 * for the field whose name ends in Percentage.
 */
const share: Schema = { type: 'number', minimum: 0, maximum: 1 };

/**
 * Only id is required, so a caller can send a fleet with just the ratios it wants to change.
 */
const fleetChange = object(
  {
    id: string,
    dutyReductionPercentage: share,
    systemEfficiencyRatio: share,
    waitVsDetourTimeRatio: share,
  },
  ['id'],
);

/**
 * Only id is required, so each setting can be left out. detourFlexibilitySeconds can also be sent
 * as null, which makes omitted and null two distinct inputs that a handler has to tell apart. An
 * accessibility feature entry, by contrast, needs both its type and its extra boarding time, which
 * is in seconds.
 */
const serviceChange = object(
  {
    id: string,
    baseBoardingTime: number,
    accessibilityFeatures: arrayOf({
      title: 'ServiceAccessibilityFeature',
      ...closedObject(
        {
          type: schemaNamed('ServiceAccessibilityFeature'),
          defaultExtraBoardingTime: described(
            atLeastZero,
            'The extra number of seconds that boarding takes for a request that needs such a feature',
          ),
        },
        ['type', 'defaultExtraBoardingTime'],
      ),
    }),
    acceptedFlexLeaveAtForward: atLeastZero,
    acceptedFlexLeaveAtBackward: atLeastZero,
    acceptedFlexArriveByBackward: atLeastZero,
    detourFlexibilitySeconds: nullable(number),
  },
  ['id'],
);

/**
 * The first operation needs only a date and the second only a window; the other body fields are
 * optional. A simulation has two success replies: 200 without a body, and 201 with the metrics
 * before and after the changes plus the duties removed. In the second operation, headers follows
 * the spread of reply, so the empty object replaces whatever headers reply may set.
 */
const paths: ApiDocument['paths'] = {
  '/matchingSimulations': {
    post: {
      operationId: 'POST-matchingSimulations',
      summary: 'Run a matching simulation',
      description:
        'Runs a matching simulation and shows the predicted changes to the metrics when service, fleet or similar configurations are changed.',
      requestBody: jsonBody(
        closedObject(
          {
            date: { type: 'string', format: 'date', description: 'The date of the simulation' },
            drivingSpeedMultiplier: described(atLeastZero, 'The multiplier of driving speed'),
            fleetChanges: described(arrayOf(fleetChange), 'Changes per fleet'),
            serviceChanges: described(arrayOf(serviceChange), 'Changes per service'),
          },
          ['date'],
        ),
      ),
      responses: {
        200: emptyReply('OK'),
        201: reply(
          object(
            {
              currentMetrics: schemaNamed('MatchingSimulationMetrics'),
              metricsWithChanges: schemaNamed('MatchingSimulationMetrics'),
              dutiesRemoved: arrayOf(schemaNamed('DutyStub')),
            },
            ['currentMetrics', 'metricsWithChanges', 'dutiesRemoved'],
          ),
          'Created',
        ),
        default: errorReply,
      },
      'x-internal': true,
      security: bearer,
    },
  },
  '/triggeredOptimizations': {
    post: {
      operationId: 'POST-triggeredOptimization',
      summary: '',
      requestBody: jsonBody(
        closedObject(
          {
            window: schemaNamed('GlobalOptimizationWindow'),
            targetRuntimeSeconds: atLeastZero,
            fleetIds: arrayOf(string),
          },
          ['window'],
        ),
      ),
      responses: {
        201: {
          ...reply(
            closedObject(
              {
                initialMetrics: schemaNamed('RouteOptimizationSolutionMetrics'),
                solutionMetrics: schemaNamed('RouteOptimizationSolutionMetrics'),
              },
              ['initialMetrics', 'solutionMetrics'],
            ),
            'Created',
          ),
          headers: {},
        },
        default: errorReply,
      },
      'x-internal': true,
      security: bearer,
    },
  },
};

/**
 * All eight keys are required while five of them are nullable, so an unknown phone number is sent
 * as null and not dropped. The whole driver can be null too, and DutyStub does not require it, so
 * readers must handle a missing driver, a null driver and null fields.
 */
const driverStub: Schema = {
  title: 'UserStub',
  description: "The duty's driver",
  ...nullable(
    object(
      {
        firstName: nullable(string),
        lastName: nullable(string),
        photoUrl: nullable(string),
        phoneNumber: nullable(string),
        rating: number,
        numRatings: number,
        id: string,
        email: nullable(string),
      },
      ['firstName', 'lastName', 'photoUrl', 'phoneNumber', 'rating', 'numRatings', 'id', 'email'],
    ),
  ),
};

/**
 * The spread of integer comes first, so the limits written after it hold. count stops at 0,
 * whereas seatCost goes one lower and accepts -1; code that sums seat costs must not assume they
 * are zero or more. A seatCost of 2 means that the vehicle loses two seats when a rider needs the
 * feature.
 */
const vehicleFeature: Schema = {
  title: 'VehicleAccessibilityFeature',
  ...closedObject(
    {
      type: schemaNamed('ServiceAccessibilityFeature'),
      count: {
        ...integer,
        minimum: 0,
        description: 'How many of this feature the vehicle has',
      },
      seatCost: {
        ...integer,
        minimum: -1,
        description: 'How many seats the vehicle loses when a rider needs this feature',
      },
      requireFirstInLastOut: described(
        boolean,
        'Whether boarding with this feature must follow the first-in-last-out rule',
      ),
    },
    ['type', 'count', 'seatCost', 'requireFirstInLastOut'],
  ),
};

/**
 * photoUrl is the one property outside the required list, so it can be absent as well as null,
 * unlike the driver's photoUrl, which must be present. The vehicle itself is not nullable: a duty
 * without one leaves the key out.
 */
const vehicleStub: Schema = {
  title: 'VehicleStub',
  description: "The duty's vehicle",
  ...closedObject(
    {
      accessibilityFeatures: described(arrayOf(vehicleFeature), 'What the vehicle carries'),
      color: string,
      identifier: string,
      licensePlate: string,
      make: string,
      model: string,
      passengerSeats: number,
      photoUrl: nullable(string),
      id: string,
      hasFullAccess: {
        title: 'HasFullAccess',
        description:
          'Whether the organization as which the client is signed in may see the full resource behind this stub',
        ...boolean,
      },
    },
    [
      'accessibilityFeatures',
      'color',
      'identifier',
      'licensePlate',
      'make',
      'model',
      'passengerSeats',
      'id',
      'hasFullAccess',
    ],
  ),
};

/**
 * Follows the same pattern as driverStub: the object can be null, but once present it must carry
 * all three keys, each possibly null.
 */
const externalDriverData: Schema = {
  title: 'DutyExternalDriverData',
  description: 'Data of an external driver',
  ...nullable(
    object(
      {
        firstName: nullable(string),
        photoUrl: nullable(string),
        phoneNumber: nullable(string),
      },
      ['firstName', 'photoUrl', 'phoneNumber'],
    ),
  ),
};

/**
 * The shorthand entries take their property names from the constants, so renaming driverStub,
 * vehicleStub or externalDriverData renames a field of the published API. Only the two ids and the
 * requested start are guaranteed; a duty may lack a requested end. Both times are whole seconds,
 * so a millisecond value would be 1000 times too large.
 */
const DutyStub: Schema = {
  title: 'DutyStub',
  ...closedObject(
    {
      dutyId: uuid,
      driverStub,
      vehicleStub,
      fleetId: uuid,
      externalDriverData,
      startRequestedTs: described(integer, 'The requested start, in Unix seconds'),
      endRequestedTs: described(integer, 'The requested end, in Unix seconds'),
    },
    ['dutyId', 'fleetId', 'startRequestedTs'],
  ),
};

/**
 * Each cost is paired with its requestId, so a reader matches entries by id and need not rely on
 * their order in the list.
 */
const unmatchedCost: Schema = {
  title: 'Unmatched Request Costs',
  description: 'The cost of each request left unmatched',
  ...object({ requestId: uuid, cost: number }, ['cost', 'requestId']),
};

/**
 * All five metrics are required, and where a unit applies the property name carries it: seconds or
 * meters.
 */
const fleetEfficiency: Schema = {
  title: 'Fleet Efficiency Metrics',
  description: "The solution's metrics of fleet efficiency",
  ...object(
    {
      totalVehicleSeconds: number,
      totalDrivingSeconds: number,
      totalDrivingMeters: number,
      totalDeadheadMeters: number,
      pooledRequestPercentage: number,
    },
    [
      'pooledRequestPercentage',
      'totalDeadheadMeters',
      'totalDrivingMeters',
      'totalDrivingSeconds',
      'totalVehicleSeconds',
    ],
  ),
};

/**
 * For the values 0, 30 and 90 the entry would hold min 0, mean 40 and max 90. The schema checks
 * only that the three numbers are present, not that they are in order.
 */
const distribution: Schema = {
  title: 'Metric Distribution',
  description: 'The distribution of one metric',
  ...object({ min: number, mean: number, max: number }, ['max', 'mean', 'min']),
};

/**
 * Both metrics share one distribution object, so a change to that constant alters the two
 * together.
 */
const riderExperience: Schema = {
  title: 'Rider Experience Metrics',
  description: "The solution's metrics of the riders' experience",
  ...object({ detourSeconds: distribution, distanceFromDesiredSeconds: distribution }, [
    'detourSeconds',
    'distanceFromDesiredSeconds',
  ]),
};

/**
 * Two of the nine properties are optional: numIterationsPerformed and riderExperienceMetrics. The
 * optimization reply uses this schema twice, for the metrics before and after solving, so a field
 * added here appears in both.
 */
const RouteOptimizationSolutionMetrics: Schema = {
  title: 'Solution Metrics',
  ...object(
    {
      solverCost: number,
      unmatchedRequestCosts: arrayOf(unmatchedCost),
      numIterationsPerformed: number,
      completedRequests: number,
      rejectedRequests: number,
      completedBoardings: number,
      numDuties: number,
      fleetEfficiencyMetrics: fleetEfficiency,
      riderExperienceMetrics: riderExperience,
    },
    [
      'completedBoardings',
      'completedRequests',
      'fleetEfficiencyMetrics',
      'numDuties',
      'rejectedRequests',
      'solverCost',
      'unmatchedRequestCosts',
    ],
  ),
};

/**
 * Each end of the window carries its own boundaryType, which is what allows the four soft and hard
 * combinations.
 */
const boundary = closedObject(
  {
    timestamp: described(number, 'In Unix seconds'),
    boundaryType: oneOf('soft', 'hard'),
  },
  ['timestamp', 'boundaryType'],
);

/**
 * With a window from 1000 to 2000, a duty from 900 to 1500 is included under a soft start but left
 * out under a hard one. Nothing in the schema demands that start comes before end. The description
 * is a template literal, so its line breaks, and any indentation added to it, become part of the
 * published text.
 */
const GlobalOptimizationWindow: Schema = {
  title: 'GlobalOptimizationWindow',
  description: `Selects the duties that a run of global optimization includes. A hard boundary is never crossed.

- Soft start, soft end: the duty overlaps the window. It may start before the window starts and end after the window ends.
- Hard start, soft end: the duty does not start before the window starts. It may end after the window ends.
- Soft start, hard end: the duty may start before the window starts. It does not end after the window ends.
- Hard start, hard end: the duty lies wholly inside the window. It starts after the window's start and ends before the window's end.`,
  ...object({ start: boundary, end: boundary }, ['start', 'end']),
};

/**
 * Kept as a bare property map and not a Schema, so that its keys can also be read as the list of
 * required names.
 */
const simulated = {
  passengersPerVehicleHour: number,
  numberMatchedRequests: number,
  numberUnmatchedRequests: number,
  numberDuties: number,
  totalDriveDistanceMeters: number,
  totalDriveDurationSeconds: number,
  totalDeadheadDistanceMeters: number,
  totalDetourTimeSeconds: number,
  totalDistanceFromDesiredTimeSeconds: number,
  pooledRequestPercentage: number,
};

/**
 * Object.keys makes every metric required, so adding one to the map also obliges each reply to
 * carry it.
 */
const MatchingSimulationMetrics: Schema = {
  title: 'Matching Simulation Metrics',
  description: 'The metrics that result from a matching simulation',
  ...closedObject(simulated, Object.keys(simulated)),
  'x-internal': true,
};

/**
 * The keys under schemas are the names that schemaNamed calls use, and no type check visible here
 * ties the two together. Renaming a shorthand constant such as DutyStub changes its key, so the
 * strings must be changed with it. Two entries are shared schemas published under a different name
 * than their import.
 */
export const OptimizationSpec = buildDocument({
  openapi: '3.0.3',
  info: {
    version: 'v1',
    title: 'Yarvo Optimization API',
    description: 'This API exposes endpoints for optimization.',
  },
  servers: serversAt('/v1'),
  paths,
  components: {
    schemas: {
      DutyStub,
      RouteOptimizationSolutionMetrics,
      GlobalOptimizationWindow,
      MatchingSimulationMetrics,
      ServiceAccessibilityFeature: accessibilityFeature,
      Error: errorSchema,
    },
    parameters: standardParameters,
    securitySchemes,
  },
  tags: [],
});

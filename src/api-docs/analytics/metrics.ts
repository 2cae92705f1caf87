/*
 * Builds the API descriptions for reading metrics of fleets, services, riders and call centres,
 * along with the schemas of their answers. Small builders put together the shared query parameters
 * and the operation skeleton, and a table of paths then calls them with what differs per endpoint.
 * Operations point to their answer by schema name, while the answer schemas are exported as
 * separate constants whose titles repeat those names. Everything is computed once while the module
 * loads, so a builder has to stand above its first call.
 */
import type { ApiDocument, Operation, Parameter, Schema } from '../documentTypes';
import {
  arrayOf,
  closedObject,
  commaSeparated,
  described,
  number,
  oneOf,
  query,
  reply,
  schemaNamed,
  string,
  uuid,
} from '../schemaParts';
import { bearer, errorReply } from '../sharedParts';

/**
 * Both bounds are required, so there is no open-ended period. The same two parameter objects go
 * into each metrics endpoint, directly or through series, so an edit here reaches all four.
 */
const window = [
  query('fromTs', number, {
    description: 'The start of the metrics, in Unix seconds',
    required: true,
  }),
  query('toTs', number, { description: 'The end of the metrics, in Unix seconds', required: true }),
];

/**
 * The item schema is left to the caller: series passes a plain string, so the parameter itself
 * doesn't list the possible types, while the call centre endpoint passes an enumeration. The list
 * travels as one comma-separated value.
 */
const metricTypes = (type: Schema) =>
  query('metricTypes', arrayOf(type), { required: true, ...commaSeparated });

/**
 * Five parameters: the two time bounds, the metric types, and the optional timezone and interval.
 * The array is spread into a new one for each endpoint, so appending an endpoint's own parameter
 * leaves this one unchanged.
 */
const series = [
  ...window,
  metricTypes(string),
  query('timezone', string, { required: false }),
  query('interval', oneOf('hour', 'day', 'week'), { required: false }),
];

/** Takes some identifiers, or one word for a whole class of records. */
const selection = (name: string, ...classes: string[]) =>
  query(
    name,
    { oneOf: [{ ...arrayOf(string), maxItems: 300 }, oneOf(...classes)] },
    { required: false, ...commaSeparated },
  );

/**
 * The answer is a plain string that becomes a reference by name, so the type checker won't notice
 * a misspelt or renamed schema. Pass exactly the title used by the matching metricsAnswer call
 * below, such as FleetMetricsResponse. Any status other than 200 falls under the shared error
 * reply.
 */
const metricsOperation = (
  operationId: string,
  summary: string,
  parameters: Parameter[],
  answer: string,
): Operation => ({
  operationId,
  summary,
  tags: ['Metrics'],
  parameters,
  responses: { 200: reply(schemaNamed(answer)), default: errorReply },
  'x-internal': true,
  security: bearer,
});

/**
 * The fleet endpoint ends up with six parameters: five from series plus fleetIds, which takes
 * either up to 300 identifiers or a single word such as active. Rider metrics need exactly one
 * riderId instead, and it is required. The call centre endpoint skips series, so it has three
 * parameters and offers no timezone, interval or selection.
 */
export const metricsPaths: ApiDocument['paths'] = {
  '/metrics/fleets': {
    get: metricsOperation(
      'LIST-fleet-metrics',
      'List fleet metrics',
      [...series, selection('fleetIds', 'all', 'active', 'archived', 'allInternalAndShared')],
      'FleetMetricsResponse',
    ),
  },
  '/metrics/services': {
    get: metricsOperation(
      'LIST-service-metrics',
      'List service metrics',
      [...series, selection('serviceIds', 'all', 'active', 'archived')],
      'ServiceMetricsResponse',
    ),
  },
  '/metrics/rider': {
    get: metricsOperation(
      'LIST-rider-metrics',
      'List rider metrics',
      [...series, query('riderId', uuid, { required: true, style: 'form' })],
      'RiderMetricsResponse',
    ),
  },
  '/metrics/callCentre': {
    get: metricsOperation(
      'LIST-call-centre-metrics',
      'List call centre metrics',
      [metricTypes(oneOf('ivr')), ...window],
      'CallCentreMetricsResponse',
    ),
  },
};

/**
 * Produces an object with one required list, metrics, whose entries pair a type with its data. The
 * type is limited to the names passed in, and typeTitle names that enumeration. The data is
 * described only as an object, so its inner shape per type is not documented here. The nameless
 * property is left out of the required list, so entries may come without it.
 */
const metricsAnswer = (title: string, typeTitle: string, ...types: string[]): Schema => ({
  title,
  ...closedObject(
    {
      metrics: arrayOf(
        closedObject(
          {
            type: described(
              { title: typeTitle, ...oneOf(...types) },
              'A subset of related metrics that one call can compute',
            ),
            data: { type: 'object' },
            // Readers know the schema with this nameless property.
            '': string,
          },
          ['type', 'data'],
        ),
      ),
    },
    ['metrics'],
  ),
});

/**
 * The request parameter for fleets accepts any string as a metric type, so this list is where the
 * three possible values are spelled out. A new type added here changes the answer only.
 */
export const fleetMetrics = metricsAnswer(
  'FleetMetricsResponse',
  'FleetMetricType',
  'duty',
  'onTimePerformance',
  'dutyLateness',
);

/**
 * The value ivr is also written into the metricTypes parameter of the call centre path. A further
 * type has to be added in both places, or requests and answers will disagree.
 */
export const callCentreMetrics = metricsAnswer(
  'CallCentreMetricsResponse',
  'CallCentreMetricType',
  'ivr',
);

/**
 * Holds all five types that riderMetrics offers and five more, among them riderCount and
 * openFleetRequest. The lists are independent, so a type renamed here has to be renamed there too.
 */
export const serviceMetrics = metricsAnswer(
  'ServiceMetricsResponse',
  'ServiceMetricType',
  'request',
  'allTimeRequest',
  'rider',
  'riderCount',
  'charge',
  'service',
  'estimate',
  'review',
  'onTimePerformance',
  'openFleetRequest',
);

export const riderMetrics = metricsAnswer(
  'RiderMetricsResponse',
  'RiderMetricType',
  'request',
  'charge',
  'estimate',
  'review',
  'onTimePerformance',
);

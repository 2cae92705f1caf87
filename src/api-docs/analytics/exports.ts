/*
 * Describes the export endpoints as a map of paths for an API document to include. Filters and
 * texts that several exports share are defined once at the top and used inside the operations.
 * Rows are referred to by name and their schemas are not imported here, so the document that takes
 * in these paths has to register the row schemas under the same names. Three of the exports answer
 * with a counted page built by rowsOf; the data retention export returns its rows without
 * counters.
 */
import type { ApiDocument, Operation, Schema } from '../documentTypes';
import {
  arrayOf,
  boolean,
  closedObject,
  commaSeparated,
  number,
  oneOf,
  query,
  reply,
  schemaNamed,
  string,
  uuid,
} from '../schemaParts';
import { bearer, errorReply, pageCounters, parametersNamed } from '../sharedParts';

/**
 * One parameter object shared by the driver, NTD and ridership exports, so a change affects all
 * three. The values are compared exactly: monday is accepted, Monday is not.
 */
const dayFilter = query(
  'days',
  arrayOf(oneOf('monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday')),
  { description: 'The days of the week to report on', ...commaSeparated },
);

/**
 * Patterns such as HH:mm contain reserved characters, and allowReserved lets them stand in the
 * query without percent-encoding. The driver and ridership exports accept it.
 */
const dateTimeFormat = query('dateTimeFormat', string, {
  description:
    "The format of the answer's date-time fields, as a pattern of [Moment.js format tokens](https://momentjs.com/docs/#/displaying/format/)",
  allowReserved: true,
});

/**
 * Used as the description of fleetIds in three exports, to keep their wording the same.
 */
const fleets = 'The fleets to report on';
/**
 * Used for serviceIds, which the NTD and ridership exports accept and the driver report does not.
 */
const services = 'The services to report on';

/**
 * Builds the whole set of responses for an export, the error case included. The required list
 * names total, limit and skip, so pageCounters has to supply fields with exactly these names. Data
 * is added after the spread and therefore takes precedence.
 */
const rowsOf = (name: string): Operation['responses'] => ({
  200: reply(
    closedObject({ ...pageCounters, data: arrayOf(schemaNamed(name)) }, [
      'total',
      'limit',
      'skip',
      'data',
    ]),
  ),
  default: errorReply,
});

/**
 * Adds the minimum to a copy of the array schema: a list that is sent must hold at least one UUID,
 * so an empty one is invalid.
 */
const schedules: Schema = { ...arrayOf(uuid), minItems: 1 };

/**
 * The NTD export works with whole dates as text and requires both ends of the range, while the
 * others filter by Unix seconds. It defines limit and skip itself to describe them as unused, in
 * place of the shared LimitHigh and SkipHigh. It is also the one export marked as internal.
 */
export const exportPaths: ApiDocument['paths'] = {
  '/exports/driverReport': {
    get: {
      operationId: 'GET-exports-driverReport',
      summary: 'Export the driver report logs',
      tags: ['Exports'],
      parameters: [
        ...parametersNamed('LimitHigh', 'SkipHigh'),
        query('fromStartRequestedTs', number, {
          description: 'The earliest requested start of a duty, in Unix seconds',
        }),
        query('toStartRequestedTs', number, {
          description: 'The latest requested start of a duty, in Unix seconds',
        }),
        query('fleetIds', arrayOf(string), { description: fleets, ...commaSeparated }),
        dayFilter,
        dateTimeFormat,
      ],
      responses: rowsOf('DriverReportExport'),
      security: bearer,
    },
  },
  '/exports/ntd': {
    get: {
      operationId: 'GET-exports-ntd',
      summary: 'Export the NTD logs',
      tags: ['Exports'],
      parameters: [
        query('limit', number, { description: 'Not used' }),
        query('skip', number, { description: 'Not used' }),
        query('startDate', string, {
          description: 'The first date, in the format YYYY-MM-DD',
          required: true,
        }),
        query('endDate', string, {
          description: 'The last date, in the format YYYY-MM-DD',
          required: true,
        }),
        query('fleetIds', arrayOf(string), {
          description: fleets,
          required: false,
          ...commaSeparated,
        }),
        query('serviceIds', arrayOf(string), {
          description: services,
          required: false,
          ...commaSeparated,
        }),
        dayFilter,
      ],
      responses: rowsOf('NTDExport'),
      'x-internal': true,
      security: bearer,
    },
  },
  '/exports/ridership': {
    get: {
      operationId: 'GET-exports-ridership',
      summary: 'Export the ridership logs',
      tags: ['Exports'],
      parameters: [
        ...parametersNamed('LimitHigh', 'SkipHigh'),
        query('fromRequestedPickupTs', number, {
          description: 'The earliest requested pickup, in Unix seconds',
        }),
        query('toRequestedPickupTs', number, {
          description: 'The latest requested pickup, in Unix seconds',
        }),
        query('serviceIds', arrayOf(string), { description: services, ...commaSeparated }),
        query('fleetIds', arrayOf(string), { description: fleets, ...commaSeparated }),
        dayFilter,
        query('includeUnmatchedRequests', boolean, {
          description:
            'Also include the requests whose status is processing, service disruption or no drivers available',
        }),
        dateTimeFormat,
      ],
      responses: rowsOf('RidershipExport'),
      security: bearer,
    },
  },
  '/exports/dataRetention': {
    get: {
      operationId: 'GET-exports-dataRetentionReport',
      summary: 'Export the data retention report',
      tags: ['Exports'],
      parameters: [
        query('fromTs', number, { description: 'The earliest time, in Unix seconds' }),
        query('scheduleIds', schedules, {
          description: 'The schedules to report on',
          ...commaSeparated,
        }),
      ],
      responses: {
        200: reply(closedObject({ data: arrayOf(schemaNamed('DataRetentionExport')) }, ['data'])),
        default: errorReply,
      },
      security: bearer,
    },
  },
};

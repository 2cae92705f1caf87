/*
 * Describes the endpoints that create and fetch report jobs, the endpoint that returns a signed
 * dashboard link, and the schemas of a job and its parameters. A client posts the parameters,
 * receives a job, and then fetches that job by id to follow its status until it is completed or
 * failed. The job repeats the parameters it was created with through the same named schema, so a
 * change to that schema affects both the request and the answer. Paths and schemas are linked only
 * by name.
 */
import type { ApiDocument, Properties, Schema } from '../documentTypes';
import {
  arrayOf,
  closedObject,
  described,
  jsonBody,
  number,
  object,
  oneOf,
  pathParameter,
  reply,
  schemaNamed,
  string,
  uuid,
} from '../schemaParts';
import { bearer, errorReply } from '../sharedParts';

/**
 * Counts Unix seconds wherever it is used below. Zero is allowed and negative values are not;
 * fractions pass too, since the type is number and not integer.
 */
const timestamp: Schema = { type: 'number', minimum: 0 };
/**
 * A calendar day without a time, such as 2024-03-31, in contrast to timestamp. The NTD report
 * filters use it.
 */
const date: Schema = { type: 'string', format: 'date' };
/**
 * Rules out the empty string, so a failure code or message that is present has some content.
 */
const someText: Schema = { type: 'string', minLength: 1 };
/**
 * Adds a minimum of one item to a list. The filters and fields below read a missing list as
 * everything, so an empty list would be ambiguous: it is rejected, and a caller who wants all
 * fleets leaves fleetIds out. The minimum comes after the spread so that it wins over any value
 * from arrayOf.
 */
const someOf = (items: Schema): Schema => ({ ...arrayOf(items), minItems: 1 });

/**
 * Creation answers 201 with the whole job, including the id that the second path needs. That id is
 * declared on the path and not on the operation, so it applies to any method later added under the
 * same path. The keys SorvilReportParameters and SorvilReportJob must match those in
 * reportJobSchemas, as they are looked up by name.
 */
export const reportJobPaths: ApiDocument['paths'] = {
  '/sorvilReportJobs': {
    post: {
      operationId: 'POST-sorvil-report-jobs',
      summary: 'Create a Sorvil report job',
      tags: ['Report Jobs'],
      description: 'Create a job that generates a Sorvil report.',
      requestBody: jsonBody(schemaNamed('SorvilReportParameters')),
      responses: { 201: reply(schemaNamed('SorvilReportJob'), 'OK'), default: errorReply },
      'x-internal': true,
      security: bearer,
    },
    parameters: [],
  },
  '/sorvilReportJobs/{id}': {
    parameters: [pathParameter('id', uuid, 'The id of the job')],
    get: {
      operationId: 'GET-sorvil-report-jobs',
      summary: 'Get a Sorvil report job',
      tags: ['Report Jobs'],
      description: 'Get a Sorvil report job.',
      responses: { 200: reply(schemaNamed('SorvilReportJob'), 'OK'), default: errorReply },
      'x-internal': true,
      security: bearer,
    },
  },
};

/**
 * The dashboard is picked by number, unlike report jobs, which have a uuid. It is the only
 * property listed as required in the body. The answer carries a link and not the dashboard's
 * content, so the client has to load it in an iframe itself.
 */
export const dashboardPaths: ApiDocument['paths'] = {
  '/metabase/staticEmbed': {
    post: {
      operationId: 'POST-metabase-staticEmbed',
      summary: 'Statically embed a Metabase dashboard',
      tags: ['Metabase'],
      description: 'Create a signed link to a statically embedded Metabase iframe.',
      requestBody: jsonBody(
        object({ dashboardId: described(number, 'The number of the Metabase dashboard') }, [
          'dashboardId',
        ]),
      ),
      responses: {
        200: reply(
          object({ iframeUrl: described(string, 'The signed link to put into the iframe') }),
          'OK',
        ),
      },
      'x-internal': true,
    },
  },
};

/**
 * A job has all six top-level properties in every status, payload included. What varies is inside
 * payload, where no property is required: a completed job has reportUrl, a failed one failureCode
 * and failureMessage. Likewise, filters must be sent but may be empty. Which filters suit which
 * report is told only in the descriptions, not enforced by the schema: a ridership or driver
 * report takes startTs and endTs, a serviceNTD or fleetNTD report startDate and endDate. Keep
 * those texts in step when adding a report type.
 */
export const reportJobSchemas: Properties = {
  SorvilReportJob: {
    title: 'SorvilReportJob',
    description: 'A job that generates an analytics report',
    ...closedObject(
      {
        id: described(uuid, 'The identifier of the job'),
        createdAt: described(timestamp, 'When the job was created, in Unix seconds'),
        updatedAt: described(timestamp, 'When the job was last updated, in Unix seconds'),
        status: described(oneOf('inProgress', 'completed', 'failed'), 'The status of the job'),
        parameters: schemaNamed('SorvilReportParameters'),
        payload: described(
          object({
            reportUrl: described(
              { type: 'string', format: 'uri' },
              "The address of the report's content. Only for a completed job.",
            ),
            failureCode: described(
              someText,
              'A code, for programs, that says why the report failed. Only for a failed job.',
            ),
            failureMessage: described(
              someText,
              'A message, for people, that says why the report failed. Only for a failed job.',
            ),
          }),
          'What the job has to report in its current status: an estimated time of completion while in progress, the address of the report once completed, the reason once failed',
        ),
      },
      ['id', 'createdAt', 'updatedAt', 'status', 'parameters', 'payload'],
    ),
  },
  SorvilReportParameters: {
    title: 'SorvilReportParameters',
    description: 'The parameters for generating an analytics report',
    ...closedObject(
      {
        type: described(
          oneOf('ridership', 'serviceNTD', 'fleetNTD', 'driver'),
          'The kind of report to generate',
        ),
        fileFormat: described(oneOf('csv', 'xlsx'), 'The file format of the generated report'),
        filters: described(
          object({
            startTs: described(
              timestamp,
              "Include data from this time onwards, in Unix seconds. Only for ridership reports, by the request's `requestedPickupTs`, and driver reports, by the duty's `startRequestedTs`.",
            ),
            endTs: described(
              timestamp,
              "Include data up to this time, in Unix seconds. Only for ridership reports, by the request's `requestedPickupTs`, and driver reports, by the duty's `startRequestedTs`.",
            ),
            startDate: described(
              date,
              'Include data from this date onwards. Only for NTD reports.',
            ),
            endDate: described(date, 'Include data up to this date. Only for NTD reports.'),
            fleetIds: described(
              someOf(string),
              'The fleets to include. All fleets of the organisation when left out.',
            ),
            serviceIds: described(
              someOf(string),
              'The services to include. All services of the organisation when left out.',
            ),
          }),
          "How the report's data is filtered",
        ),
        fields: described(
          someOf(string),
          'The fields that the report returns. All fields when left out.',
        ),
      },
      ['type', 'fileFormat', 'filters'],
    ),
  },
};

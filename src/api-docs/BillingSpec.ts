/*
 * Describes the billing API as an OpenAPI document: billing accounts, their metrics, and the
 * assignments that tie organizations to them. Field schemas are defined once at the top and reused
 * in requests and responses. Two groups of paths are built from them, and the last statement joins
 * the groups with the named schemas that the paths refer to. The constants are evaluated from top
 * to bottom, so a shared field has to stand above whatever uses it.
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
  oneOf,
  query,
  reply,
  schemaNamed,
  string,
  uuid,
} from './schemaParts';
import {
  bearer,
  errorReply,
  errorSchema,
  idParameter,
  pageOf,
  parametersNamed,
  securitySchemes,
  serversAt,
  standardParameters,
} from './sharedParts';

/**
 * Kept without a description so that the alert status reply can use it bare, while the account
 * response adds its own wording.
 */
const overdueStatus = oneOf('none', 'warning', 'critical');

/**
 * Used in requests and in the account response alike, so a new method added here is accepted and
 * reported at once.
 */
const billingMethod = described(
  oneOf('annualProrated', 'annualBaseMonthlyOverage', 'monthlyMetered'),
  'How the account is billed',
);

/**
 * May be null as well as absent, since no list of required fields names it.
 */
const chargifySubscriptionId = described(
  nullable(string),
  "The subscription's identifier at Chargify",
);

/**
 * Unlike the Chargify identifier this one isn't nullable: an account without such a subscription
 * leaves the field out.
 */
const chargebeeSubscriptionId = described(string, "The subscription's identifier at Chargebee");

const name = described(string, "The account's name");

/**
 * These four are nullable, yet both the create request and the account response require them. A
 * caller with no committed revenue therefore sends `committedRevenueAmount: null` and doesn't omit
 * the key. The update request requires none of them.
 */
const commitments = {
  growthRepSuperAdminId: described(
    nullable(string),
    "The super administrator who is the account's growth representative",
  ),
  customerRepSuperAdminId: described(
    nullable(string),
    "The super administrator who is the account's customer representative",
  ),
  committedActiveVehicleCount: described(
    nullable(number),
    'The number of active vehicles committed to',
  ),
  committedRevenueAmount: described(nullable(number), 'The revenue amount committed to'),
};

/**
 * What a client may write, shared by create and update. The response lists its fields separately,
 * so a field added here must be added there as well if it is to be read back.
 */
const accountFields = {
  name,
  chargifySubscriptionId,
  chargebeeSubscriptionId,
  billingMethod,
  ...commitments,
};

/**
 * Refers to parameters by name; each name has to exist under the document's `parameters`, which
 * are filled from `standardParameters`. Both list operations use the set, and the assignments list
 * adds two filters of its own.
 */
const listParameters = parametersNamed(
  'Ids',
  'Limit',
  'Skip',
  'FromCreatedAt',
  'ToCreatedAt',
  'OrderBy',
  'OrderDirection',
);

/**
 * Shared by the usage and active-duty metrics. The schema is a plain string, so the expected form
 * of the date is told by the description alone.
 */
const queriedDates = [
  query('startDate', string, {
    description: 'The date from which the data is queried, written YYYY-MM-DD',
  }),
  query('endDate', string, {
    description: 'The date up to which the data is queried, written YYYY-MM-DD',
  }),
];

/**
 * Paths about one account, plus the alert status of the active organization, which needs no id.
 * Where `idParameter` stands beside the methods, OpenAPI applies it to all methods of that path,
 * so none of them repeats it. The update passes no list of required fields, so a client can send
 * just what changes; deletion answers 204 without a body.
 */
const account: ApiDocument['paths'] = {
  '/billingAccountAlertStatus': {
    get: {
      operationId: 'GET-billingAccountAlertStatus',
      summary: 'Read the alert status of the organization that is currently active',
      tags: [],
      description: '',
      responses: { 200: reply(closedObject({ overdueStatus }), 'OK'), default: errorReply },
      security: bearer,
    },
  },
  '/billingAccounts/{id}': {
    parameters: [idParameter],
    get: {
      operationId: 'GET-billingAccount',
      summary: 'Read one billing account',
      tags: [],
      description: '',
      responses: { 200: reply(schemaNamed('BillingAccountResponse'), 'OK'), default: errorReply },
      security: bearer,
    },
    patch: {
      operationId: 'PATCH-billingAccount',
      summary: 'Update a billing account',
      requestBody: jsonBody(closedObject(accountFields)),
      responses: { 200: reply(schemaNamed('BillingAccountResponse'), 'OK'), default: errorReply },
      security: bearer,
    },
    delete: {
      operationId: 'DELETE-billingAccount',
      summary: 'Delete a billing account',
      responses: { 204: emptyReply('No Content'), default: errorReply },
      security: bearer,
    },
  },
  '/billingAccounts/{id}/usageMetrics': {
    parameters: [idParameter],
    get: {
      operationId: 'GET-billingAccount-usageMetrics',
      summary: "Read an account's usage metrics",
      tags: [],
      description: '',
      parameters: queriedDates,
      responses: {
        200: reply(schemaNamed('BillingAccountUsageMetricsResponse'), 'OK'),
        default: errorReply,
      },
      security: bearer,
    },
  },
  '/billingAccounts/{id}/activeDutyMetrics': {
    parameters: [idParameter],
    get: {
      operationId: 'GET-billingAccount-activeDutyMetrics',
      summary: "Read an account's active-duty metrics",
      tags: [],
      description: '',
      parameters: queriedDates,
      responses: {
        200: reply(schemaNamed('BillingAccountActiveDutyMetricsResponse'), 'OK'),
        default: errorReply,
      },
      security: bearer,
    },
  },
};

/**
 * Paths for the collections, and for single assignments. Lists answer with a page of records,
 * whereas creating answers 201 with the one record. An assignment needs both ids and has no update
 * operation, only read and delete. Creating an account requires its name, billing method and the
 * four commitment fields, but neither subscription identifier.
 */
const lists: ApiDocument['paths'] = {
  '/billingAccountAssignments': {
    get: {
      operationId: 'LIST-billingAccountAssignments',
      summary: 'List all billing account assignments',
      tags: [],
      description: '',
      parameters: [
        ...listParameters,
        query('organizationId', uuid, { description: 'Filters by organization' }),
        query('billingAccountId', uuid, { description: 'Filters by billing account' }),
      ],
      responses: {
        200: reply(pageOf(schemaNamed('BillingAccountAssignmentResponse'))),
        default: errorReply,
      },
      security: bearer,
    },
    post: {
      operationId: 'POST-billingAccountAssignment',
      summary: 'Create a billing account assignment',
      description: '',
      requestBody: jsonBody(
        closedObject({ organizationId: uuid, billingAccountId: uuid }, [
          'organizationId',
          'billingAccountId',
        ]),
      ),
      responses: {
        201: reply(schemaNamed('BillingAccountAssignmentResponse'), 'Created'),
        default: errorReply,
      },
      security: bearer,
    },
  },
  '/billingAccounts': {
    get: {
      operationId: 'LIST-billingAccounts',
      summary: 'Read the billing accounts',
      tags: [],
      description: '',
      parameters: listParameters,
      responses: { 200: reply(pageOf(schemaNamed('BillingAccountResponse'))), default: errorReply },
      security: bearer,
    },
    post: {
      operationId: 'POST-billingAccount',
      summary: 'Create a billing account',
      description: '',
      requestBody: jsonBody(
        closedObject(accountFields, [
          'name',
          'billingMethod',
          'growthRepSuperAdminId',
          'customerRepSuperAdminId',
          'committedActiveVehicleCount',
          'committedRevenueAmount',
        ]),
      ),
      responses: { 201: reply(schemaNamed('BillingAccountResponse'), 'OK'), default: errorReply },
      security: bearer,
    },
  },
  '/billingAccountAssignments/{id}': {
    parameters: [idParameter],
    get: {
      operationId: 'GET-billingAccountAssignment',
      summary: 'Read one billing account assignment',
      tags: [],
      responses: {
        200: reply(schemaNamed('BillingAccountAssignmentResponse'), 'OK'),
        default: errorReply,
      },
      security: bearer,
    },
    delete: {
      operationId: 'DELETE-billingAccountAssignment',
      summary: '',
      description: '',
      responses: { 204: emptyReply('No Content'), default: errorReply },
      security: bearer,
    },
  },
};

/**
 * The usage response takes its required fields from the keys of this object, so any field added
 * here becomes mandatory in the answer. The hourly counts are a series of `MetricEntry`, while the
 * count for billing is a single whole number.
 */
const usage = {
  completedBoardings: described(integer, 'Completed boardings'),
  completedRequests: described(integer, 'Completed requests'),
  cancelledRequests: described(integer, 'Cancelled requests'),
  totalRequests: described(integer, 'All requests'),
  revenueAmount: described(number, 'Revenue'),
  activeDutyCountsByHour: described(
    arrayOf(schemaNamed('MetricEntry')),
    'The number of active duties, hour by hour',
  ),
  activeDutyCountForBilling: described(integer, 'The active-duty count that billing uses'),
};

/**
 * Used for the last and the current cycle alike; a cycle always has both dates.
 */
const usageCycle = closedObject({ startDate: string, endDate: string }, ['startDate', 'endDate']);

/**
 * The account as it is read back: the writable fields plus identifiers, times, subscription
 * addresses and usage cycles. The required list leaves out both subscriptions' identifiers and
 * addresses as well as `overdueStatus`, so readers must cope with their absence. The commitment
 * fields are always present but can be null. `foundInChargebee` is required even for an account
 * that shows no Chargebee identifier.
 */
const BillingAccountResponse: Schema = {
  title: 'BillingAccountResponse',
  ...closedObject(
    {
      id: described(string, "The account's identifier"),
      createdAt: described(number, 'When the account was created, in Unix seconds'),
      updatedAt: described(number, 'When the account was last updated, in Unix seconds'),
      name,
      chargifySubscriptionId,
      chargifySubscriptionUrl: described(
        nullable(string),
        "The subscription's address at Chargify",
      ),
      chargebeeSubscriptionId,
      chargebeeSubscriptionUrl: described(string, "The subscription's address at Chargebee"),
      foundInChargebee: described(boolean, 'Whether the subscription was found at Chargebee'),
      monthlyUsageCycles: described(
        closedObject({ last: usageCycle, current: usageCycle }, ['last', 'current']),
        'The last and the current monthly usage cycle',
      ),
      billingMethod,
      ...commitments,
      overdueStatus: described(overdueStatus, "The account's overdue status"),
    },
    [
      'id',
      'createdAt',
      'updatedAt',
      'name',
      'billingMethod',
      'growthRepSuperAdminId',
      'customerRepSuperAdminId',
      'committedActiveVehicleCount',
      'committedRevenueAmount',
      'monthlyUsageCycles',
      'foundInChargebee',
    ],
  ),
};

/**
 * The schema keys must match the names passed to `schemaNamed` above, such as `MetricEntry`, or
 * the references lead nowhere. The two groups of paths have no key in common: `/billingAccounts`
 * is in one and `/billingAccounts/{id}` in the other. A path put in both would keep only the entry
 * from `lists`, because it is spread last.
 */
export const BillingSpec = buildDocument({
  openapi: '3.0.3',
  info: { version: 'v1', title: 'Yarvo Billing API', description: '' },
  servers: serversAt('/v1'),
  paths: { ...account, ...lists },
  components: {
    schemas: {
      MetricEntry: {
        title: 'MetricEntry',
        ...closedObject({
          ts: described(number, 'The time of the entry, in Unix seconds'),
          value: number,
        }),
      },
      BillingAccountUsageMetricsResponse: {
        title: 'BillingAccountUsageMetricsResponse',
        ...closedObject(usage, Object.keys(usage)),
      },
      BillingAccountActiveDutyMetricsResponse: {
        title: 'BillingAccountActiveDutyMetricsResponse',
        ...closedObject({
          activeDutyCounts: arrayOf(schemaNamed('MetricEntry')),
          activeDutyCountForBilling: integer,
        }),
      },
      BillingAccountResponse,
      BillingAccountAssignmentResponse: {
        title: 'BillingAccountAssignmentResponse',
        ...closedObject(
          {
            id: string,
            createdAt: number,
            updatedAt: number,
            organizationId: uuid,
            billingAccountId: uuid,
          },
          ['id', 'createdAt', 'updatedAt', 'organizationId', 'billingAccountId'],
        ),
      },
      Error: errorSchema,
    },
    parameters: standardParameters,
    securitySchemes,
  },
  tags: [{ name: 'Billing' }],
});

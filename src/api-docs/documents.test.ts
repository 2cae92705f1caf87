import { documentProblems, operationsOf, resolve } from './documentProblems';
import type { ApiDocument, Reference, Response } from './documentTypes';
import { AlertingSpec } from './AlertingSpec';
import { AnalyticsSpec } from './AnalyticsSpec';
import { CommunicationSpecDeprecated } from './CommunicationSpecDeprecated';
import { ICabbiSpec } from './ICabbiSpec';
import { LyftSpec } from './LyftSpec';
import { OpenSpec } from './OpenSpec';
import { UberSpec } from './UberSpec';
import { MtiSpec } from './MtiSpec';
import { UzurvSpec } from './UzurvSpec';
import { JagwireSpec } from './JagwireSpec';
import { OptimizationSpec } from './OptimizationSpec';
import { WhitelabelSpec } from './WhitelabelSpec';
import { AiVoiceSpec } from './AiVoiceSpec';
import { BillingSpec } from './BillingSpec';
import { EventSpec } from './EventSpec';
import { VantorSpec } from './VantorSpec';

const STANDARD = 'Limit Skip Ids FromCreatedAt ToCreatedAt OrderBy OrderDirection';

interface Expected {
  document: ApiDocument;
  title: string;
  basePath: string;
  paths: number;
  /** How many operations are marked as internal. */
  internal: number;
  schemas?: number;
  parameters?: string;
  /** In the document's order. */
  operations: string;
}

const documents: Expected[] = [
  {
    document: OpenSpec,
    title: 'Yarvo Open API',
    basePath: '/v1',
    paths: 18,
    internal: 19,
    operations: `LIST-admins POST-admin IMPORT-admins GET-admin-import-details GET-admin PATCH-admin
      DELETE-admin POST-alert-subscription LIST-alert-subscriptions DELETE-alert-subscription
      LIST-announcements POST-announcement GET-announcements-active GET-announcement PATCH-announcement
      LIST-apikeys POST-apikey GET-apikey PATCH-apikey DELETE-apikey AUTH-email-reset-request
      AUTH-email-reset-verify AUTH-metadata AUTH-pusher AUTH-pusher-config AUTH-token AUTH-superAdminToken
      AUTH2-email-login`,
  },
  {
    document: AnalyticsSpec,
    title: 'Yarvo Analytics API',
    basePath: '/v1',
    paths: 14,
    internal: 14,
    schemas: 14,
    parameters: 'LimitHigh SkipHigh Limit Skip FromCreatedAt ToCreatedAt OrderBy OrderDirection',
    operations: `GET-exports-driverReport GET-exports-ntd GET-exports-ridership
      GET-exports-dataRetentionReport GET-reportTemplate PATCH-reportTemplate DELETE-reportTemplate
      GET-aiTemplate LIST-reportTemplate POST-reportTemplate LIST-fleet-metrics LIST-service-metrics
      LIST-rider-metrics LIST-call-centre-metrics POST-sorvil-report-jobs GET-sorvil-report-jobs
      POST-metabase-staticEmbed`,
  },
  {
    document: CommunicationSpecDeprecated,
    title: 'Yarvo Communication API',
    basePath: '/v1',
    paths: 2,
    internal: 0,
    schemas: 1,
    parameters: STANDARD,
    operations: `POST-email POST-sms`,
  },
  {
    document: AlertingSpec,
    title: 'Yarvo Alerting API',
    basePath: '/v1',
    paths: 1,
    internal: 1,
    schemas: 1,
    parameters: STANDARD,
    operations: `POST-alerts`,
  },
  {
    document: LyftSpec,
    title: 'Yarvo Lyft External Dispatch API',
    basePath: '/v1/lyft',
    paths: 5,
    internal: 3,
    schemas: 15,
    parameters: '',
    operations: `POST-request GET-request POST-request-cancel POST-estimate POST-webhookReceiver`,
  },
  {
    document: UberSpec,
    title: 'Yarvo Uber Open Fleets API',
    basePath: '/v1/uber',
    paths: 6,
    internal: 4,
    schemas: 16,
    parameters: '',
    operations: `POST-cancel POST-request GET-request POST-request-cancel POST-estimate POST-webhookReceiver`,
  },
  {
    document: ICabbiSpec,
    title: "Yarvo's iCabbi Open Fleets API",
    basePath: '/v1/icabbi',
    paths: 4,
    internal: 3,
    schemas: 16,
    operations: `POST-estimate POST-request GET-request POST-request-cancel`,
  },
  {
    document: MtiSpec,
    title: 'Yarvo MTI Open Fleets API',
    basePath: '/v1/mti',
    paths: 7,
    internal: 7,
    schemas: 16,
    parameters: '',
    operations: `POST-request GET-request POST-request-cancel POST-estimate POST-mti-organization
      PATCH-mti-organization DELETE-mti-organization POST-cancel`,
  },
  {
    document: UzurvSpec,
    title: "Yarvo's Uzurv Open Fleets API",
    basePath: '/v1/uzurv',
    paths: 6,
    internal: 6,
    schemas: 19,
    operations: `POST-cancel POST-estimate POST-request GET-request POST-request-cancel PUT-webhookReceivers
      DELETE-webhookReceivers`,
  },
  {
    document: JagwireSpec,
    title: 'Yarvo Jagwire Open Fleets API',
    basePath: '/v1/jagwire',
    paths: 6,
    internal: 4,
    schemas: 16,
    parameters: '',
    operations: `POST-cancel POST-request GET-request POST-request-cancel POST-estimate POST-webhookReceiver`,
  },
  {
    document: OptimizationSpec,
    title: 'Yarvo Optimization API',
    basePath: '/v1',
    paths: 2,
    internal: 2,
    schemas: 6,
    parameters: STANDARD,
    operations: `POST-matchingSimulations POST-triggeredOptimization`,
  },
  {
    document: WhitelabelSpec,
    title: 'Yarvo Whitelabel API',
    basePath: '/v1/whitelabel',
    paths: 4,
    internal: 7,
    schemas: 6,
    parameters: 'Search Limit Skip OrderBy OrderDirection View',
    operations: `GET-release PATCH-release DELETE-release POST-release LIST-release LIST-mobileApp GET-mobileApp`,
  },
  {
    document: AiVoiceSpec,
    title: 'AI Voice API',
    basePath: '/v1',
    paths: 1,
    internal: 1,
    schemas: 1,
    operations: `POST-aiVoice-webhookReceivers-twilioIncomingCall`,
  },
  {
    document: BillingSpec,
    title: 'Yarvo Billing API',
    basePath: '/v1',
    paths: 7,
    internal: 0,
    schemas: 6,
    parameters: STANDARD,
    operations: `GET-billingAccountAlertStatus GET-billingAccount PATCH-billingAccount DELETE-billingAccount
      GET-billingAccount-usageMetrics GET-billingAccount-activeDutyMetrics LIST-billingAccountAssignments
      POST-billingAccountAssignment LIST-billingAccounts POST-billingAccount GET-billingAccountAssignment
      DELETE-billingAccountAssignment`,
  },
  {
    document: EventSpec,
    title: 'Yarvo Event API',
    basePath: '/v1',
    paths: 2,
    internal: 2,
    schemas: 2,
    parameters: STANDARD,
    operations: `LIST-events GET-event`,
  },
  {
    document: VantorSpec,
    title: 'Yarvo Vantor API',
    basePath: '/v1',
    paths: 14,
    internal: 2,
    operations: `LIST-vantor-case-statuses POST-vantor-case-statuses PATCH-vantor-case-statuses
      LIST-vantor-caseTypes POST-vantor-caseTypes GET-vantor-caseType PATCH-vantor-caseType
      IMPORT-vantor-cases LIST-vantor-cases POST-vantor-cases LIST-cases-search GET-vantor-case
      PATCH-vantor-case LIST-vantor-forms POST-vantor-forms GET-vantor-forms PATCH-vantor-forms
      LIST-vantor-forms-contents POST-vantor-forms-contents GET-vantor-forms-contents
      PATCH-vantor-forms-contents LIST-vantor-case-forms POST-vantor-case-forms GET-vantor-case-forms
      PATCH-vantor-case-forms`,
  },
];

describe.each(documents)('$title', ({ document, ...expected }) => {
  const operations = operationsOf(document);

  test('is whole: references lead somewhere, ids are unique, what is required is defined', () => {
    expect(documentProblems(document)).toEqual([]);
  });

  test('is served by five servers at one path', () => {
    expect(document.info.title).toBe(expected.title);
    expect(document.servers.map(({ url }) => new URL(url).pathname)).toEqual(
      Array(5).fill(expected.basePath),
    );
  });

  test('holds its operations in order', () => {
    expect(Object.keys(document.paths)).toHaveLength(expected.paths);
    expect(operations.map(({ operationId }) => operationId)).toEqual(
      expected.operations.split(/\s+/),
    );
    expect(operations.filter((operation) => operation['x-internal'])).toHaveLength(
      expected.internal,
    );
  });

  test('holds its components', () => {
    const { schemas, parameters } = document.components;
    if (expected.schemas) expect(Object.keys(schemas)).toHaveLength(expected.schemas);
    if (expected.parameters !== undefined) {
      expect(Object.keys(parameters!).join(' ')).toBe(expected.parameters);
    }
    // Types made from a schema that says nothing of its fields allow none at all.
    const silent = Object.values(schemas).filter(
      ({ type, properties, additionalProperties }) =>
        type === 'object' && !properties && !additionalProperties,
    );
    expect(silent).toEqual([]);
  });

  test('answers every error alike', () => {
    for (const { operationId, responses } of operations) {
      // Declares no answer but the link.
      if (operationId === 'POST-metabase-staticEmbed') continue;
      const error = responses.default as Response | Reference;
      const { content } = ('$ref' in error ? resolve(document, error.$ref) : error) as Response;
      expect([operationId, content]).toEqual([
        operationId,
        { 'application/json': { schema: { $ref: '#/components/schemas/Error' } } },
      ]);
    }
  });
});

test.each([
  ['RidershipExport', 126, 120],
  ['Service', 72, 52],
  ['DriverReportExport', 36, 32],
  ['NTDExport', 13, 11],
])('%s of the analytics API has %i fields and requires %i', (name, fields, required) => {
  const schema = AnalyticsSpec.components.schemas[name]!;
  expect(Object.keys(schema.properties!)).toHaveLength(fields);
  expect(schema.required).toHaveLength(required);
});

test('no part of a document stands in two places, so a tool may change it there', () => {
  const seen = new Set<unknown>();
  const findShared = (part: unknown, path: string): string[] => {
    if (!(part instanceof Object)) return [];
    if (seen.has(part)) return [path];
    seen.add(part);
    return Object.entries(part).flatMap(([key, inner]) => findShared(inner, `${path}/${key}`));
  };
  expect(documents.flatMap(({ document, title }) => findShared(document, title))).toEqual([]);
});

test('a document with loose ends is told of each', () => {
  const { '/emails': emails } = CommunicationSpecDeprecated.paths;
  const post = { ...emails!.post!, security: [{ ApiKey: [] }] };
  const broken: ApiDocument = {
    ...CommunicationSpecDeprecated,
    paths: { '/emails': { post }, '/emails/{id}': { get: post } },
    components: {
      schemas: { Email: { type: 'object', properties: {}, required: ['to'] } },
      securitySchemes: {},
    },
  };
  expect(documentProblems(broken)).toEqual([
    'POST-email is there twice',
    'POST-email asks for the unknown ApiKey',
    'POST-email is a get',
    'POST-email declares other parameters than /emails/{id} has',
    'POST-email asks for the unknown ApiKey',
    expect.stringContaining('refers to the missing #/components/schemas/Error'),
    expect.stringContaining('refers to the missing #/components/schemas/Error'),
    '/components/schemas/Email requires the undefined to',
  ]);
});

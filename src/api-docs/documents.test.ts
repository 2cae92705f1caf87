import { AlertingSpec } from './AlertingSpec';
import { CommunicationSpecDeprecated } from './CommunicationSpecDeprecated';
import { documentProblems, operationsOf, resolve } from './documentProblems';
import type { ApiDocument, Reference, Response } from './documentTypes';

const STANDARD = 'Limit Skip Ids FromCreatedAt ToCreatedAt OrderBy OrderDirection';

interface Expected {
  title: string;
  basePath?: string;
  paths: number;
  /** Operation ids in the document's order. */
  operations: string;
  internal: number;
  schemas?: number;
  parameters?: string;
}

const documents: [name: string, document: ApiDocument, expected: Expected][] = [
  [
    'CommunicationSpecDeprecated',
    CommunicationSpecDeprecated,
    {
      title: 'Yarvo Communication API',
      paths: 2,
      operations: 'POST-email POST-sms',
      internal: 0,
      schemas: 1,
      parameters: STANDARD,
    },
  ],
  [
    'AlertingSpec',
    AlertingSpec,
    {
      title: 'Yarvo Alerting API',
      paths: 1,
      operations: 'POST-alerts',
      internal: 1,
      schemas: 1,
      parameters: STANDARD,
    },
  ],
];

describe.each(documents)('%s', (_name, document, expected) => {
  const operations = operationsOf(document);

  test('is whole: references lead somewhere, ids are unique, what is required is defined', () => {
    expect(documentProblems(document)).toEqual([]);
  });

  test('is served by five servers at one path', () => {
    expect(document.servers.map(({ url }) => new URL(url).pathname)).toEqual(
      Array(5).fill(expected.basePath ?? '/v1'),
    );
  });

  test('holds what it should, in its order', () => {
    expect(document.info.title).toBe(expected.title);
    expect(Object.keys(document.paths)).toHaveLength(expected.paths);
    expect(operations.map(({ operationId }) => operationId).join(' ')).toBe(expected.operations);
    expect(operations.filter((operation) => operation['x-internal'])).toHaveLength(
      expected.internal,
    );
    const { schemas, parameters } = document.components;
    if (expected.schemas) expect(Object.keys(schemas)).toHaveLength(expected.schemas);
    expect(parameters && Object.keys(parameters).join(' ')).toBe(expected.parameters);
  });

  test('answers every error alike', () => {
    for (const { operationId, responses } of operations) {
      const error = responses.default as Response | Reference;
      const { content } = ('$ref' in error ? resolve(document, error.$ref) : error) as Response;
      expect([operationId, content]).toEqual([
        operationId,
        { 'application/json': { schema: { $ref: '#/components/schemas/Error' } } },
      ]);
    }
  });
});

/*
 * Describes the endpoints for creating, reading, changing, deleting and listing report templates,
 * and one that has an AI suggest a template from a question. One set of content properties feeds
 * the creation body, the suggestion and the stored template, so the three keep the same shape.
 * Stored templates add an id and two times to it. Paths refer to the stored form by name, and the
 * schemas at the end supply that name.
 */
import type { ApiDocument, Properties } from '../documentTypes';
import {
  arrayOf,
  closedObject,
  emptyReply,
  jsonBody,
  nullable,
  number,
  object,
  oneOf,
  query,
  reply,
  schemaNamed,
  string,
} from '../schemaParts';
import { bearer, errorReply, idParameter, parametersNamed } from '../sharedParts';

/**
 * One reference shared by the get, patch, post and list answers. The text must equal the key in
 * reportTemplateSchemas.
 */
const template = schemaNamed('ReportTemplateResponse');

/**
 * Shared by three schemas: the body of POST, the answer of generate and ReportTemplateResponse. A
 * property added here appears in all three but stays optional until its name is also added to each
 * of their required lists. The description is in none of those lists, so it may be null or absent.
 * The PATCH body has its own list of properties and doesn't follow changes made here.
 */
const templateContent: Properties = {
  name: string,
  description: nullable(string),
  reportType: schemaNamed('ReportType'),
  columns: arrayOf(string),
};

/**
 * OpenAPI matches a fixed path before one with a placeholder, so generate is not taken for a
 * template id. Its answer has no id or times, and its shape equals the body of POST, so a client
 * can send a suggestion on to create it. PATCH requires no property, which allows partial updates,
 * and it doesn't offer reportType. The allowReserved flag lets characters such as ? or / stand
 * unencoded in the question. The list answer needs total, limit and skip beside the data, so a
 * client can page: with total 45, limit 20 and skip 40, five templates remain.
 */
export const reportTemplatePaths: ApiDocument['paths'] = {
  '/reportTemplates/{id}': {
    get: {
      operationId: 'GET-reportTemplate',
      summary: 'Get a report template',
      tags: ['Report Template'],
      parameters: [idParameter],
      responses: { 200: reply(template), default: errorReply },
      'x-internal': true,
      security: bearer,
    },
    patch: {
      operationId: 'PATCH-reportTemplate',
      summary: 'Update a report template',
      tags: ['Report Template'],
      parameters: [idParameter],
      requestBody: jsonBody(
        object({ name: string, description: nullable(string), columns: arrayOf(string) }),
      ),
      responses: { 200: reply(template), default: errorReply },
      'x-internal': true,
      security: bearer,
    },
    delete: {
      summary: 'Delete a report template',
      operationId: 'DELETE-reportTemplate',
      tags: ['Report Template'],
      parameters: [idParameter],
      responses: { 204: emptyReply(), default: errorReply },
      'x-internal': true,
      security: bearer,
    },
  },
  '/reportTemplates/generate': {
    get: {
      operationId: 'GET-aiTemplate',
      summary: 'Get a report template that an AI suggests',
      tags: ['Report Template'],
      parameters: [
        query(
          'question',
          { type: 'string', maximum: 500 },
          {
            description: 'The question, in plain words, that the report should answer',
            required: true,
            allowReserved: true,
          },
        ),
      ],
      responses: {
        200: reply(closedObject(templateContent, ['name', 'reportType', 'columns'])),
        default: errorReply,
      },
      'x-internal': true,
      security: bearer,
    },
  },
  '/reportTemplates': {
    get: {
      operationId: 'LIST-reportTemplate',
      summary: 'List all report templates',
      tags: ['Report Template'],
      parameters: parametersNamed(
        'Limit',
        'Skip',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
      ),
      responses: {
        200: reply(
          closedObject({ data: arrayOf(template), total: number, limit: number, skip: number }, [
            'data',
            'total',
            'limit',
            'skip',
          ]),
        ),
        default: errorReply,
      },
      'x-internal': true,
      security: bearer,
    },
    post: {
      operationId: 'POST-reportTemplate',
      summary: 'Create a report template',
      tags: ['Report Template'],
      requestBody: jsonBody(object(templateContent, ['name', 'reportType', 'columns'])),
      responses: { 201: reply(template), default: errorReply },
      'x-internal': true,
      security: bearer,
    },
  },
};

/**
 * The keys are what schemaNamed refers to, so renaming one means changing its references as well;
 * the titles are free to differ, as Report Type does from its key ReportType. The required list
 * names each property except description. Because templateContent is spread last, a property in it
 * called id, createdAt or updatedAt would replace the one written before it. Two report types,
 * ridership and driver, also occur among the report job types, but the two enumerations are kept
 * separately.
 */
export const reportTemplateSchemas: Properties = {
  ReportTemplateResponse: {
    title: 'ReportTemplateResponse',
    ...closedObject({ id: string, createdAt: number, updatedAt: number, ...templateContent }, [
      'id',
      'createdAt',
      'updatedAt',
      'name',
      'reportType',
      'columns',
    ]),
  },
  ReportType: {
    title: 'Report Type',
    ...oneOf('ridership', 'driver', 'allCases', 'caseActivityLog'),
  },
};

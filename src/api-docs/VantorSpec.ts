/*
 * Builds the OpenAPI description of the case, form and case type endpoints as plain data while the
 * module loads. Each group of endpoints is a map from path to operations, and the groups are
 * spread into one paths object that goes to buildDocument together with the components. Operations
 * refer to shared shapes by name, through schemaNamed and parametersNamed, so a name used in a
 * path has to match a key under components. The constants are evaluated from top to bottom, so
 * casePage, listParameters and the small schemas must stay above the groups that use them.
 */
import { buildDocument } from './buildDocument';
import { CaseStatusStatus } from '@/domain/enumerations/CaseStatusStatus';
import { CaseTypeStatus } from '@/domain/enumerations/CaseTypeStatus';
import { FormContentStage } from '@/domain/enumerations/FormContentStage';
import { FormContentStatus } from '@/domain/enumerations/FormContentStatus';
import { FormStatus } from '@/domain/enumerations/FormStatus';
import { FormType } from '@/domain/enumerations/FormType';
import type { ApiDocument, Components, Schema } from './documentTypes';
import {
  arrayOf,
  boolean,
  closedObject,
  commaSeparated,
  described,
  emptyReply,
  integer,
  jsonBody,
  nullable,
  number,
  object,
  oneOf,
  query,
  record,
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
  parametersNamed,
  securitySchemes,
  serversAt,
  standardParameters,
} from './sharedParts';

/**
 * Takes its names from the keys of standardParameters, the same object that is published under
 * components.parameters, so the two cannot drift apart. The result is spread into the six paged
 * lists below, which means that a parameter added to standardParameters appears in all six at
 * once. An endpoint that supports fewer of them has to name its own, as the case search does.
 */
const listParameters = parametersNamed(...Object.keys(standardParameters));

/**
 * Wraps a named schema in the envelope shared by the paged lists. casePage('Form'), for example,
 * describes an object whose data is an array of Form, next to the integers total, skip and limit.
 * All four names are in the required list, so an empty result still has to carry data as an empty
 * array along with its counters. The entry has to be a key of components.schemas.
 */
const casePage = (entry: string): Schema =>
  closedObject(
    { data: arrayOf(schemaNamed(entry)), total: integer, skip: integer, limit: integer },
    ['data', 'total', 'skip', 'limit'],
  );

/**
 * Spreads the shared string schema into a new object, so the minimum length does not leak into
 * other string fields. A text of length 0 fails and one of length 1 passes. It is used for the
 * order of a form, on create and on update; the order of case statuses and form contents takes the
 * plain string schema.
 */
const nonEmptyText: Schema = { ...string, minLength: 1 };
/**
 * Put into the create and update bodies of a case with shorthand property syntax, so the name of
 * this constant is also the name of the documented field. Renaming it would rename the field in
 * both bodies. Null is accepted as well as an array.
 */
const timerEvents: Schema = { type: 'array', nullable: true };
/**
 * Shared by the update body of a case status, where it stands for one value, and by the stages
 * filter of the case list, where arrayOf wraps it to allow several. A stage added here reaches
 * both places, but not the create body of a case status, which lists its own values.
 */
const caseStages = oneOf('todo', 'inProgress', 'done');

const caseStatuses: ApiDocument['paths'] = {
  '/vantor/caseStatuses': {
    get: {
      operationId: 'LIST-vantor-case-statuses',
      summary: 'List all case statuses',
      tags: ['CaseStatus'],
      parameters: [...listParameters, query('status', string), query('caseTypeId', uuid)],
      responses: { 200: reply(casePage('CaseStatus')), default: errorReply },
      'x-internal': false,
      security: bearer,
    },
    post: {
      operationId: 'POST-vantor-case-statuses',
      summary: 'Create a case status',
      tags: ['CaseStatus'],
      requestBody: jsonBody(
        closedObject(
          {
            label: string,
            key: string,
            theme: string,
            stage: oneOf('inProgress', 'done'),
            order: string,
            caseTypeId: uuid,
            riderInterfaceLabel: nullable(string),
          },
          ['label', 'key', 'order', 'caseTypeId', 'theme', 'stage'],
        ),
      ),
      responses: { 201: reply(schemaNamed('CaseStatus')), default: errorReply },
      'x-internal': false,
      security: bearer,
    },
  },
  '/vantor/caseStatuses/{id}': {
    parameters: [idParameter],
    patch: {
      operationId: 'PATCH-vantor-case-statuses',
      summary: 'Update a case status',
      tags: ['CaseStatus'],
      requestBody: jsonBody(
        closedObject({
          label: string,
          theme: string,
          order: string,
          status: schemaNamed('CaseStatusStatus'),
          stage: caseStages,
          riderInterfaceLabel: nullable(string),
          replacementId: described(
            uuid,
            'When a case status is archived, all cases in it are moved to the status named here.',
          ),
        }),
      ),
      responses: { 200: reply(schemaNamed('CaseStatus')), default: errorReply },
      'x-internal': false,
      security: bearer,
    },
  },
};

/**
 * A case type can be created from a name and a key alone; the timer limit and the rider settings
 * may be left out. The key is missing from the update body, so as documented it is set once, on
 * create. The import differs from its neighbours: its body is written out as multipart/form-data
 * because it carries a binary file, file is the one required part, and a successful answer is a
 * 201 without a described body. It is also the one operation in this group with x-internal set to
 * true.
 */
const caseTypes: ApiDocument['paths'] = {
  '/vantor/caseTypes': {
    get: {
      operationId: 'LIST-vantor-caseTypes',
      summary: 'List all case types',
      tags: ['CaseType'],
      parameters: [
        ...listParameters,
        query('status', string),
        query('riderInterfaceVisibility', boolean),
      ],
      responses: { 200: reply(casePage('CaseType')), default: errorReply },
      'x-internal': false,
      security: bearer,
    },
    post: {
      operationId: 'POST-vantor-caseTypes',
      summary: 'Create a case type',
      tags: ['CaseType'],
      requestBody: jsonBody(
        closedObject(
          {
            name: string,
            key: string,
            timerLimitTs: nullable(number),
            riderInterfaceVisibility: boolean,
            riderInterfaceName: nullable(string),
          },
          ['name', 'key'],
        ),
      ),
      responses: { 201: reply(schemaNamed('CaseType'), 'Created'), default: errorReply },
      'x-internal': false,
      security: bearer,
    },
  },
  '/vantor/caseTypes/{id}': {
    parameters: [idParameter],
    get: {
      operationId: 'GET-vantor-caseType',
      summary: 'Retrieve a case type',
      tags: ['CaseType'],
      responses: { 200: reply(schemaNamed('CaseType')), default: errorReply },
      'x-internal': false,
      security: bearer,
    },
    patch: {
      operationId: 'PATCH-vantor-caseType',
      summary: 'Update a case type',
      tags: ['CaseType'],
      requestBody: jsonBody(
        closedObject({
          name: string,
          status: schemaNamed('CaseTypeStatus'),
          timerLimitTs: nullable(number),
          riderInterfaceVisibility: boolean,
          riderInterfaceName: nullable(string),
        }),
      ),
      responses: { 200: reply(schemaNamed('CaseType')), default: errorReply },
      'x-internal': false,
      security: bearer,
    },
  },
  '/vantor/caseTypes/{id}/import': {
    parameters: [idParameter],
    post: {
      tags: ['Import'],
      summary: 'Import cases',
      description: 'Imports cases for the given case type.',
      operationId: 'IMPORT-vantor-cases',
      requestBody: {
        content: {
          'multipart/form-data': {
            schema: object(
              { file: { type: 'string', format: 'binary', description: 'Must be a CSV file' } },
              ['file'],
            ),
          },
        },
      },
      responses: { 201: emptyReply('Created'), default: errorReply },
      'x-internal': true,
    },
  },
};

/**
 * The assignedTo pattern has two anchored alternatives: 36 characters of lower-case hexadecimal
 * digits and hyphens, grouped 8-4-4-4-12, or nothing at all. The second one and allowEmptyValue
 * belong together, since the filter for unassigned cases needs both; a UUID in capitals does not
 * match. The search path can stand beside the {id} path because OpenAPI matches a concrete path
 * before a templated one. Search answers with data but no counters, so it does not use casePage.
 * On update, userId and statusId can change, while caseTypeId is accepted on create only.
 */
const cases: ApiDocument['paths'] = {
  '/vantor/cases': {
    get: {
      operationId: 'LIST-vantor-cases',
      summary: 'List all cases',
      tags: ['Cases'],
      parameters: [
        ...listParameters,
        query('statusId', uuid, { description: 'Cases in this status' }),
        query('userId', uuid, { description: 'Cases of this user' }),
        query('caseTypeId', uuid, { description: 'Cases of this case type' }),
        query(
          'assignedTo',
          {
            ...string,
            pattern: '^[0-9a-f]{8}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{12}$|^$',
          },
          {
            description:
              'Cases assigned to this user. An empty value selects the unassigned cases, leaving it out selects all.',
            allowEmptyValue: true,
          },
        ),
        query('fromTimerDeadlineTs', string, {
          description:
            'Start of the window of timer deadlines, a Unix timestamp. From the first case when left out.',
        }),
        query('toTimerDeadlineTs', string, {
          description:
            'End of the window of timer deadlines, a Unix timestamp. To the last case when left out.',
        }),
        query('riderInterfaceVisibility', boolean, {
          description:
            'Only cases whose case type is, or is not, visible to riders. All when left out.',
        }),
        query('stages', arrayOf(caseStages), { description: 'Cases in these stages' }),
        query('isArchived', boolean, { description: 'Archived cases, or those that are not' }),
        query('formIds', arrayOf(uuid), {
          description: 'Only cases that have case forms for all of these forms',
        }),
      ],
      responses: { 200: reply(casePage('Case')), default: errorReply },
      'x-internal': false,
      security: bearer,
    },
    post: {
      operationId: 'POST-vantor-cases',
      summary: 'Create a case',
      tags: ['Cases'],
      requestBody: jsonBody(
        closedObject({ userId: uuid, caseTypeId: uuid, note: nullable(string), timerEvents }, [
          'userId',
          'caseTypeId',
        ]),
      ),
      responses: { 201: reply(schemaNamed('Case')), default: errorReply },
      'x-internal': false,
      security: bearer,
    },
  },
  '/vantor/cases/search': {
    get: {
      'x-internal': true,
      operationId: 'LIST-cases-search',
      summary: 'Search cases',
      tags: ['Cases'],
      parameters: [
        ...parametersNamed('Limit', 'Ids', 'FromCreatedAt', 'ToCreatedAt'),
        query('userIds', arrayOf(string), {
          description: 'The users associated with the case',
          required: false,
          ...commaSeparated,
        }),
        query('search', string, {
          description: 'Matched against `caseTypeKey`, `caseTypeName` and `caseStatusLabel`',
          allowEmptyValue: true,
          allowReserved: true,
        }),
      ],
      responses: {
        200: reply(
          closedObject({ data: arrayOf(schemaNamed('CaseSearchItem')) }),
          'Successful response',
        ),
        default: errorReply,
      },
      security: bearer,
    },
  },
  '/vantor/cases/{id}': {
    parameters: [idParameter],
    get: {
      operationId: 'GET-vantor-case',
      summary: 'Retrieve a case',
      tags: ['Cases'],
      responses: { 200: reply(schemaNamed('Case')), default: errorReply },
      'x-internal': false,
      security: bearer,
    },
    patch: {
      operationId: 'PATCH-vantor-case',
      summary: 'Update a case',
      tags: ['Cases'],
      requestBody: jsonBody(
        closedObject({
          userId: uuid,
          statusId: uuid,
          assignedTo: nullable(string),
          note: nullable(string),
          timerEvents,
          isArchived: boolean,
        }),
      ),
      responses: { 200: reply(schemaNamed('Case')), default: errorReply },
      'x-internal': false,
      security: bearer,
    },
  },
};

/**
 * Create requires all six of its fields, and the update accepts a form's status but neither its
 * key nor its caseTypeId. Both bodies take type from the FormType component, which follows the
 * enumeration. The type filter of the list spells out rider and specialist instead, so a value
 * added to the enumeration reaches the bodies by itself but has to be added to the filter by hand.
 */
const forms: ApiDocument['paths'] = {
  '/vantor/forms': {
    get: {
      operationId: 'LIST-vantor-forms',
      summary: 'List all forms',
      tags: ['Forms'],
      parameters: [
        ...listParameters,
        query('status', string),
        query('caseTypeId', uuid),
        query('type', oneOf('rider', 'specialist')),
      ],
      responses: { 200: reply(casePage('Form')), default: errorReply },
      'x-internal': false,
      security: bearer,
    },
    post: {
      operationId: 'POST-vantor-forms',
      summary: 'Create a form',
      tags: ['Forms'],
      requestBody: jsonBody(
        closedObject(
          {
            name: string,
            description: string,
            key: string,
            caseTypeId: uuid,
            type: schemaNamed('FormType'),
            order: nonEmptyText,
          },
          ['name', 'description', 'key', 'caseTypeId', 'type', 'order'],
        ),
      ),
      responses: { 201: reply(schemaNamed('Form')), default: errorReply },
      'x-internal': false,
      security: bearer,
    },
  },
  '/vantor/forms/{id}': {
    parameters: [idParameter],
    get: {
      operationId: 'GET-vantor-forms',
      summary: 'Retrieve a form',
      tags: ['Forms'],
      responses: { 200: reply(schemaNamed('Form')), default: errorReply },
      'x-internal': false,
      security: bearer,
    },
    patch: {
      operationId: 'PATCH-vantor-forms',
      summary: 'Update a form',
      tags: ['Forms'],
      requestBody: jsonBody(
        closedObject({
          name: string,
          description: string,
          status: schemaNamed('FormStatus'),
          type: schemaNamed('FormType'),
          order: nonEmptyText,
        }),
      ),
      responses: { 200: reply(schemaNamed('Form')), default: errorReply },
      'x-internal': false,
      security: bearer,
    },
  },
};

/**
 * A section is tied to its form and its stage on create: formId and stage are required there and
 * do not occur in the update body. The update accepts status, order and content, and names none of
 * them as required, so a change can send just the field it concerns. The status filter of the list
 * is a plain string, whereas the update body restricts status to the values of the
 * FormContentStatus component.
 */
const formContents: ApiDocument['paths'] = {
  '/vantor/formContents': {
    get: {
      operationId: 'LIST-vantor-forms-contents',
      summary: 'List all form content sections',
      tags: ['Form Contents'],
      parameters: [...listParameters, query('formId', uuid), query('status', string)],
      responses: { 200: reply(casePage('FormContent')), default: errorReply },
      'x-internal': false,
      security: bearer,
    },
    post: {
      operationId: 'POST-vantor-forms-contents',
      summary: 'Create a form content section',
      tags: ['Form Contents'],
      requestBody: jsonBody(
        closedObject(
          { formId: uuid, order: string, content: string, stage: schemaNamed('FormContentStage') },
          ['formId', 'order', 'content', 'stage'],
        ),
      ),
      responses: { 201: reply(schemaNamed('FormContent')), default: errorReply },
      'x-internal': false,
      security: bearer,
    },
  },
  '/vantor/formContents/{id}': {
    parameters: [idParameter],
    get: {
      operationId: 'GET-vantor-forms-contents',
      summary: 'Retrieve a form content section',
      tags: ['Form Contents'],
      responses: { 200: reply(schemaNamed('FormContent')), default: errorReply },
      'x-internal': false,
      security: bearer,
    },
    patch: {
      operationId: 'PATCH-vantor-forms-contents',
      summary: 'Update a form content section',
      tags: ['Form Contents'],
      requestBody: jsonBody(
        closedObject({
          status: schemaNamed('FormContentStatus'),
          order: string,
          content: string,
        }),
      ),
      responses: { 200: reply(schemaNamed('FormContent')), default: errorReply },
      'x-internal': false,
      security: bearer,
    },
  },
};

/**
 * The part of a case form that can still change after it is created. Both the create and the
 * update body take these fields from here, so a field added to this object appears in both. The
 * cast is needed because TypeScript would otherwise widen the type property from the literal
 * 'object' to string, which does not fit a schema type made of literals.
 */
const filledIn = {
  metadata: { type: 'object' } as Schema,
  smartScanFile: schemaNamed('SmartScanFile'),
};

/**
 * Create spreads filledIn next to caseId and formId and requires those two plus metadata, leaving
 * smartScanFile optional. Update takes filledIn by itself with no required names, so either field
 * can be sent alone, and a case form cannot be moved to another case or form through it. A name in
 * the required list has to exist in the spread object: renaming metadata in filledIn means
 * renaming it in that list too.
 */
const caseForms: ApiDocument['paths'] = {
  '/vantor/caseForms': {
    get: {
      operationId: 'LIST-vantor-case-forms',
      summary: 'List all case forms',
      tags: ['Case Forms'],
      parameters: [
        ...listParameters,
        query('caseId', uuid),
        query('formId', uuid),
        query('formKey', string),
      ],
      responses: { 200: reply(casePage('CaseForm')), default: errorReply },
      'x-internal': false,
      security: bearer,
    },
    post: {
      operationId: 'POST-vantor-case-forms',
      summary: 'Create a case form',
      tags: ['Case Forms'],
      requestBody: jsonBody(
        closedObject({ caseId: uuid, formId: uuid, ...filledIn }, ['caseId', 'formId', 'metadata']),
      ),
      responses: { 201: reply(schemaNamed('CaseForm')), default: errorReply },
      'x-internal': false,
      security: bearer,
    },
  },
  '/vantor/caseForms/{id}': {
    parameters: [idParameter],
    get: {
      operationId: 'GET-vantor-case-forms',
      summary: 'Retrieve a case form',
      tags: ['Case Forms'],
      responses: { 200: reply(schemaNamed('CaseForm')), default: errorReply },
      'x-internal': false,
      security: bearer,
    },
    patch: {
      operationId: 'PATCH-vantor-case-forms',
      summary: 'Update a case form',
      tags: ['Case Forms'],
      requestBody: jsonBody(closedObject(filledIn)),
      responses: { 200: reply(schemaNamed('CaseForm')), default: errorReply },
      'x-internal': false,
      security: bearer,
    },
  },
};

/**
 * The keys are the names that schemaNamed uses above, so renaming one means changing each
 * reference to it. The status, type and stage entries read their values from the domain
 * enumerations at load time, so a new member is documented without an edit here. This relies on
 * string values: for a numeric TypeScript enum, Object.values would return the member names along
 * with the numbers.
 */
const components: Components = {
  schemas: {
    CaseStatus: record('CaseStatus'),
    CaseStatusStatus: oneOf(...Object.values(CaseStatusStatus)),
    CaseType: record('CaseType'),
    CaseTypeStatus: oneOf(...Object.values(CaseTypeStatus)),
    Case: record('Case'),
    CaseSearchItem: record('CaseSearchItem'),
    Form: record('Form'),
    FormType: oneOf(...Object.values(FormType)),
    FormStatus: oneOf(...Object.values(FormStatus)),
    FormContent: record('FormContent'),
    FormContentStage: oneOf(...Object.values(FormContentStage)),
    FormContentStatus: oneOf(...Object.values(FormContentStatus)),
    CaseForm: record('CaseForm'),
    SmartScanFile: record('SmartScanFile'),
    Error: errorSchema,
  },
  parameters: standardParameters,
  securitySchemes,
};

/**
 * Joins the groups with object spread, which works on whole paths. If two groups held the same
 * path, the later one would replace the earlier one with all its operations instead of merging
 * them, so the operations of a path have to stay together in one group. OpenAPI appends a path to
 * the server address, which is why the version is given to serversAt and is not repeated in the
 * path keys. Operation ids must be unique over all the groups joined here.
 */
export const VantorSpec = buildDocument({
  openapi: '3.0.3',
  info: { version: 'v1', title: 'Yarvo Vantor API', description: '' },
  servers: serversAt('/v1'),
  paths: {
    ...caseStatuses,
    ...caseTypes,
    ...cases,
    ...forms,
    ...formContents,
    ...caseForms,
  },
  components,
});

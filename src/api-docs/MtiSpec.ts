import { buildDocument } from './buildDocument';
import type { Schema } from './documentTypes';
import {
  cancelByRequest,
  cancelFields,
  cancelOperation,
  cancelRequired,
  deepQuery,
  estimateFields,
  estimateOperation,
  estimateRequired,
  fleetSchemas,
  receiptSchema,
  requestFields,
  requestOperation,
  requestRequired,
  rideOperation,
  rideParameter,
  rideSchemas,
  rideWithEitherId,
  secretsField,
  secretsSchema,
  settingsSchema,
} from './openFleetParts';
import {
  closedObject,
  described,
  emptyReply,
  integer,
  jsonBody,
  nullable,
  number,
  oneOf,
  pathParameter,
  string,
  uuid,
} from './schemaParts';
import { bearer, errorReply, securitySchemes, serversAt } from './sharedParts';

const environment = described(oneOf('sandbox', 'production'), 'The MTI environment');

const organizationParameter = pathParameter(
  'organizationId',
  uuid,
  'The id of the Yarvo organisation',
);

const account = {
  mtiHostUrl: string,
  mtiFleetId: string,
  estimateBufferSeconds: number,
  timezone: string,
};

/** The link's own buffer takes whole seconds. Elsewhere it may have a fraction. */
const linkedAccount = { ...account, estimateBufferSeconds: nullable(integer) };

const settingsInQuery: Schema = {
  allOf: [
    { properties: { password: string } },
    {
      properties: {
        channel: string,
        username: string,
        accountNumber: nullable(string),
        ...account,
      },
    },
  ],
};

export const MtiSpec = buildDocument({
  openapi: '3.0.3',
  info: { version: 'v1', title: 'Yarvo MTI Open Fleets API', description: '' },
  servers: serversAt('/v1/mti'),
  paths: {
    '/request': {
      post: requestOperation(
        'MTI',
        closedObject({ ...requestFields, ...secretsField }, requestRequired),
      ),
    },
    '/request/{id}': {
      parameters: [rideParameter],
      get: rideOperation('MTI', [deepQuery('settings', settingsInQuery, false)]),
    },
    '/request/{id}/cancel': {
      parameters: [rideParameter],
      post: cancelOperation(
        'MTI',
        closedObject({ ...cancelFields, ...secretsField }, cancelRequired),
      ),
    },
    '/estimate': {
      post: estimateOperation(
        'MTI',
        closedObject({ ...estimateFields, ...secretsField }, estimateRequired),
      ),
    },
    '/mtiOrganization': {
      post: {
        operationId: 'POST-mti-organization',
        summary: 'Create an MtiOrganization',
        requestBody: jsonBody(
          closedObject(
            {
              organizationId: described(uuid, 'The id of the Yarvo organisation being linked'),
              environment,
              channel: string,
              username: string,
              password: string,
              accountNumber: nullable(string),
              ...linkedAccount,
            },
            [
              'organizationId',
              'environment',
              'channel',
              'username',
              'password',
              'accountNumber',
              'mtiHostUrl',
              'mtiFleetId',
              'timezone',
            ],
          ),
        ),
        responses: { 200: emptyReply(), default: errorReply },
        'x-internal': true,
        security: bearer,
      },
    },
    '/mtiOrganization/{organizationId}': {
      patch: {
        operationId: 'PATCH-mti-organization',
        summary: 'Update the configuration of an MtiOrganization',
        parameters: [organizationParameter],
        requestBody: jsonBody(
          closedObject({
            environment,
            channel: string,
            username: string,
            accountNumber: nullable(string),
            password: string,
            ...linkedAccount,
          }),
        ),
        responses: { 200: emptyReply(), default: errorReply },
        'x-internal': true,
        security: bearer,
      },
      delete: {
        operationId: 'DELETE-mti-organization',
        summary: 'Delete an MtiOrganization',
        parameters: [organizationParameter],
        responses: { 200: emptyReply(), default: errorReply },
        'x-internal': true,
        security: bearer,
      },
    },
    '/cancel': { post: cancelByRequest },
  },
  components: {
    schemas: {
      Currency: fleetSchemas.Currency,
      OpenFleetsRequest: rideWithEitherId({ hasReceipt: false }),
      ...rideSchemas,
      Settings: settingsSchema(
        { channel: string, username: string, accountNumber: string, ...account },
        ['channel', 'username', 'mtiHostUrl', 'mtiFleetId', 'timezone'],
      ),
      Secrets: secretsSchema({ password: string }, ['password']),
      OpenFleetExternalReceipt: receiptSchema(string),
      OpenFleetsCancelledReason: fleetSchemas.OpenFleetsCancelledReason,
      FareLineItem: fleetSchemas.FareLineItem,
    },
    parameters: {},
    securitySchemes,
  },
});

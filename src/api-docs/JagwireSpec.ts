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
  header,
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
  webhookOperation,
} from './openFleetParts';
import { closedObject, number, object, oneOf, string, uuid } from './schemaParts';
import { securitySchemes, serversAt } from './sharedParts';

const account = { jagwireHostUrl: string, estimateBufferSeconds: number };

const settingsInQuery: Schema = {
  allOf: [{ properties: { apiKey: string } }, { properties: account }],
};

const webhook = object({ tripId: uuid, eventType: oneOf('statusChange', 'locationChange') }, [
  'tripId',
  'eventType',
]);

export const JagwireSpec = buildDocument({
  openapi: '3.0.3',
  info: { version: 'v1', title: 'Yarvo Jagwire Open Fleets API', description: '' },
  servers: serversAt('/v1/jagwire'),
  paths: {
    '/cancel': { post: cancelByRequest },
    '/request': {
      post: requestOperation(
        'Jagwire',
        closedObject({ ...requestFields, ...secretsField }, requestRequired),
      ),
    },
    '/request/{id}': {
      parameters: [rideParameter],
      get: rideOperation('Jagwire', [deepQuery('settings', settingsInQuery, false)]),
    },
    '/request/{id}/cancel': {
      parameters: [rideParameter],
      post: cancelOperation(
        'Jagwire',
        closedObject({ ...cancelFields, ...secretsField }, [...cancelRequired, 'settings']),
      ),
    },
    '/estimate': {
      post: estimateOperation(
        'Jagwire',
        closedObject({ ...estimateFields, ...secretsField }, estimateRequired),
      ),
    },
    '/webhookReceiver': {
      post: webhookOperation('Jagwire', webhook, [header('x-jagwire-signature', string)]),
    },
  },
  components: {
    schemas: {
      Currency: fleetSchemas.Currency,
      OpenFleetsCancelledReason: fleetSchemas.OpenFleetsCancelledReason,
      OpenFleetsRequest: rideWithEitherId({ hasReceipt: true }),
      ...rideSchemas,
      Settings: settingsSchema(account, ['jagwireHostUrl', 'estimateBufferSeconds']),
      Secrets: secretsSchema({ apiKey: string }, ['apiKey']),
      OpenFleetExternalReceipt: receiptSchema(string),
      FareLineItem: fleetSchemas.FareLineItem,
    },
    parameters: {},
    securitySchemes,
  },
});

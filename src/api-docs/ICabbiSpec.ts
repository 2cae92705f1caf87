import { buildDocument } from './buildDocument';
import {
  cancelFields,
  cancelOperation,
  cancelRequired,
  deepQuery,
  estimateAnswer,
  estimateFields,
  estimateOperation,
  estimateRequired,
  fleetSchemas,
  lenientErrorSchema,
  receiptSchema,
  requestFields,
  requestOperation,
  requestRequired,
  rideOperation,
  rideParameter,
  rideWithExternalId,
  secretsField,
  secretsSchema,
  settingsSchema,
  sharedErrorReply,
  sharedErrorResponses,
} from './openFleetParts';
import {
  closedObject,
  emptyReply,
  nullable,
  object,
  oneOf,
  reply,
  schemaNamed,
  string,
} from './schemaParts';
import { securitySchemes, serversAt } from './sharedParts';

const host = oneOf('ca', 'ca2', 'ca3', 'ca4', 'us', 'us2', 'us3', 'us4');

export const ICabbiSpec = buildDocument({
  openapi: '3.0.0',
  info: { title: "Yarvo's iCabbi Open Fleets API", version: '1.0' },
  servers: serversAt('/v1/icabbi'),
  paths: {
    '/estimate': {
      post: {
        ...estimateOperation(
          'iCabbi',
          closedObject({ ...estimateFields, ...secretsField }, [
            ...estimateRequired,
            'settings',
            'secrets',
          ]),
        ),
        summary: 'Estimate a new ride',
        description: 'Returns the estimate of a new ride.',
        responses: { 201: reply(nullable(estimateAnswer)), default: sharedErrorReply },
      },
    },
    '/request': {
      post: {
        ...requestOperation(
          'iCabbi',
          closedObject({ ...requestFields, requestId: string, ...secretsField }, [
            ...requestRequired,
            'settings',
            'secrets',
          ]),
        ),
        summary: 'Create a ride request',
        description: 'Creates a ride request.',
        responses: {
          201: reply(schemaNamed('OpenFleetsRequest'), 'The ride request was created.'),
          default: sharedErrorReply,
        },
      },
    },
    '/request/{id}': {
      parameters: [rideParameter],
      get: {
        ...rideOperation('iCabbi', [
          deepQuery('settings', object({ appKey: string, host })),
          deepQuery('secrets', object({ appKey: string })),
        ]),
        summary: 'Retrieve the status of a ride',
        description: 'Returns the current status of an existing ride.',
        responses: { 200: reply(schemaNamed('OpenFleetsRequest')), default: sharedErrorReply },
      },
    },
    '/request/{id}/cancel': {
      parameters: [rideParameter],
      post: {
        ...cancelOperation(
          'iCabbi',
          closedObject({ ...cancelFields, ...secretsField }, [
            ...cancelRequired,
            'settings',
            'secrets',
          ]),
        ),
        summary: 'Cancel a ride request',
        description: 'Cancels a ride request that was made earlier.',
        responses: { 204: emptyReply(), default: sharedErrorReply },
      },
    },
  },
  components: {
    schemas: {
      AccessibilityFeatures: fleetSchemas.AccessibilityFeatures,
      CancelledBy: fleetSchemas.CancelledBy,
      CancelledFault: fleetSchemas.CancelledFault,
      CancelledReason: fleetSchemas.CancelledReason,
      Currency: fleetSchemas.Currency,
      Error: lenientErrorSchema,
      OpenFleetsRequest: rideWithExternalId,
      OpenFleetExternalReceipt: receiptSchema(schemaNamed('iCabbiVehicleGroup')),
      FareLineItem: fleetSchemas.FareLineItem,
      Point: fleetSchemas.Point,
      Price: fleetSchemas.Price,
      RequestIntentType: fleetSchemas.RequestIntentType,
      iCabbiVehicleGroup: {
        title: 'iCabbiVehicleGroup',
        ...oneOf('Taxi', 'MPV', 'Saloon', 'Wheelchair', 'Executive'),
      },
      RequestRiderType: fleetSchemas.RequestRiderType,
      Settings: settingsSchema({ appKey: string, host, accountNumber: string }),
      Secrets: secretsSchema({ secretKey: string }),
    },
    responses: sharedErrorResponses,
    securitySchemes,
  },
});

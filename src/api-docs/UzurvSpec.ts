/*
 * Describes the endpoints that estimate, book, read and cancel rides with Uzurv and receive its
 * webhooks. Estimate, booking and cancel start from shared operations, then override their
 * summary, description and responses. Account settings and a password travel with the calls, in
 * the body or, for reading a ride, in the query. A local helper gives the webhook bodies their
 * common identifiers, and the finished parts go to buildDocument when the module loads.
 */
import { buildDocument } from './buildDocument';
import type { Properties, Schema } from './documentTypes';
import {
  cancelByRequest,
  cancelFields,
  cancelOperation,
  cancelRequired,
  deepQuery,
  estimateAnswer,
  estimateFields,
  estimateOperation,
  estimateRequired,
  fleetSchemas,
  header,
  lenientErrorSchema,
  noEstimateReply,
  requestFields,
  requestOperation,
  requestRequired,
  rideParameter,
  rideWithEitherId,
  secretsField,
  secretsSchema,
  settingsSchema,
  sharedErrorReply,
  sharedErrorResponses,
} from './openFleetParts';
import {
  arrayOf,
  closedObject,
  emptyReply,
  jsonBody,
  nullable,
  number,
  object,
  oneOf,
  pathParameter,
  query,
  reply,
  schemaNamed,
  string,
} from './schemaParts';
import { bearer, securitySchemes, serversAt } from './sharedParts';

/**
 * Feeds both the settings query parameter and the Settings schema, so a field added here shows up
 * in both. It does not become required by itself, because Settings spells out its required names
 * separately.
 */
const account = { code: string, username: string, timezone: string };

/**
 * No properties are declared, so an object of whatever shape passes, and so does null. In the
 * accept webhook neither driver nor vehicle is required, so a reader has to cope with a missing
 * key, a null and unknown contents.
 */
const anyObject: Schema = { type: 'object', nullable: true };

/**
 * Puts four common identifiers ahead of the fields of one webhook and requires them in each body.
 * Without a third argument, the default takes all keys of own as required: the reject body ends up
 * with six required names, the four identifiers plus rejectedAt and rejectionReason. Pass a list
 * when some fields are optional, as the accept body does for driver and vehicle. A nullable field
 * is still required under the default, so a status body must send latitude even when it is null.
 * Keys in own should not repeat a common one, since own would replace its schema and the name
 * would be listed twice.
 */
const webhookBody = (title: string, own: Properties, required = Object.keys(own)): Schema => ({
  title,
  ...object(
    {
      id: number,
      itineraryId: number,
      partnerIdentifier: string,
      itineraryPartnerIdentifier: string,
      ...own,
    },
    ['id', 'itineraryId', 'partnerIdentifier', 'itineraryPartnerIdentifier', ...required],
  ),
});

/**
 * Each override must stay below the spread of its shared operation, or the shared summary,
 * description and responses would win. Secrets are added to three request bodies, but only cancel
 * names settings and secrets as required on top of the shared list. The webhook parameters sit on
 * the path, so PUT and DELETE share them, and webhookType accepts the same five values for both.
 * The PUT body uses anyOf, which lets a payload match more than one of the four schemas; the
 * schema does not tie webhookType to a particular body, so a handler must choose by the path value
 * itself.
 */
export const UzurvSpec = buildDocument({
  openapi: '3.0.3',
  info: { title: "Yarvo's Uzurv Open Fleets API", version: '1.0' },
  servers: serversAt('/v1/uzurv'),
  paths: {
    '/cancel': { post: cancelByRequest },
    '/estimate': {
      post: {
        ...estimateOperation(
          'Uzurv',
          closedObject({ ...estimateFields, ...secretsField }, estimateRequired),
        ),
        summary: 'Get a new estimate of a ride',
        description: 'Gets a new estimate of a ride from Uzurv.',
        responses: { 201: reply(estimateAnswer), 204: noEstimateReply, default: sharedErrorReply },
      },
    },
    '/request': {
      post: {
        ...requestOperation(
          'Uzurv',
          closedObject({ ...requestFields, requestId: string, ...secretsField }, requestRequired),
        ),
        summary: 'Book a new ride',
        description: 'Books a new ride with Uzurv.',
        responses: {
          201: reply(schemaNamed('OpenFleetsRequest'), 'Successfully created.'),
          default: sharedErrorReply,
        },
      },
    },
    '/request/{id}': {
      parameters: [rideParameter],
      get: {
        operationId: 'GET-request',
        summary: 'Fetch the current state of a booked ride',
        description: 'Fetches the current state of a ride that was booked with Uzurv.',
        parameters: [
          deepQuery('settings', { properties: account }, false),
          query('settings[freeRiderTypes]', arrayOf(schemaNamed('RequestRiderType'))),
          deepQuery('secrets', { properties: { password: string } }, false),
        ],
        responses: { 200: reply(schemaNamed('OpenFleetsRequest')), default: sharedErrorReply },
        'x-interanl': true,
        security: bearer,
      },
    },
    '/request/{id}/cancel': {
      parameters: [rideParameter],
      post: {
        ...cancelOperation(
          'Uzurv',
          closedObject({ ...cancelFields, ...secretsField }, [
            ...cancelRequired,
            'settings',
            'secrets',
          ]),
        ),
        summary: 'Cancel a booked ride',
        description: 'Cancels a ride that was booked with Uzurv.',
        responses: { 204: emptyReply(), default: sharedErrorReply },
      },
    },
    '/webhookReceivers/{webhookType}/{requestId}': {
      parameters: [
        pathParameter('requestId', string),
        pathParameter(
          'webhookType',
          oneOf('accept', 'reject', 'status', 'driverPosition', 'cancel'),
        ),
        header('x-api-key', string, true),
      ],
      put: {
        operationId: 'PUT-webhookReceivers',
        summary: 'Receive a PUT webhook from Uzurv',
        requestBody: jsonBody({
          additionalProperties: true,
          anyOf: [
            schemaNamed('AcceptWebhookRequestBody'),
            schemaNamed('RejectWebhookRequestBody'),
            schemaNamed('StatusWebhookRequestBody'),
            schemaNamed('DriverPositionWebhookRequestBody'),
          ],
        }),
        responses: { 200: emptyReply(), default: sharedErrorReply },
        'x-internal': true,
      },
      delete: {
        operationId: 'DELETE-webhookReceivers',
        summary: 'Receive a DELETE webhook from Uzurv',
        requestBody: jsonBody(schemaNamed('CancelWebhookRequestBody')),
        responses: { 200: emptyReply(), default: sharedErrorReply },
        'x-internal': true,
      },
    },
  },
  components: {
    schemas: {
      AccessibilityFeatures: {
        title: 'AccessibilityFeature',
        ...oneOf(
          'wheelchair',
          'stroller',
          'childSeatBaby',
          'childSeatYoung',
          'serviceAnimal',
          'bike',
          'oversizedWheelchair',
          'lift',
          'walker',
          'whiteCane',
          'actualDoorToDoor',
          'stretcher',
          'foldingWheelchair',
        ),
      },
      CancelledBy: fleetSchemas.CancelledBy,
      CancelledFault: fleetSchemas.CancelledFault,
      CancelledReason: fleetSchemas.CancelledReason,
      Currency: fleetSchemas.Currency,
      OpenFleetsCancelledReason: fleetSchemas.OpenFleetsCancelledReason,
      Error: lenientErrorSchema,
      OpenFleetsRequest: rideWithEitherId({ hasReceipt: false }),
      Point: fleetSchemas.Point,
      Price: fleetSchemas.Price,
      RequestIntentType: fleetSchemas.RequestIntentType,
      RequestRiderType: fleetSchemas.RequestRiderType,
      Settings: settingsSchema(account, ['code', 'username', 'timezone']),
      Secrets: secretsSchema({ password: string }, ['password']),
      AcceptWebhookRequestBody: webhookBody(
        'AcceptWebhookRequestBody',
        { acceptedAt: string, status: string, driver: anyObject, vehicle: anyObject },
        ['acceptedAt', 'status'],
      ),
      RejectWebhookRequestBody: webhookBody('RejectWebhookRequestBody', {
        rejectedAt: string,
        rejectionReason: string,
      }),
      StatusWebhookRequestBody: webhookBody('StatusWebhookRequestBody', {
        status: string,
        latitude: nullable(number),
        longitude: nullable(number),
        timestamp: string,
        estimatedTimeOfArrival: nullable(string),
      }),
      DriverPositionWebhookRequestBody: webhookBody('DriverPositionWebhookRequestBody', {
        latitude: number,
        longitude: number,
        timestamp: string,
      }),
      CancelWebhookRequestBody: webhookBody('CancelWebhookRequestBody', {
        cancelledAt: string,
        cancellationReasonName: string,
      }),
    },
    responses: sharedErrorResponses,
    securitySchemes,
  },
});

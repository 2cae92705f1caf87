/*
 * Describes the endpoints that estimate, request, read and cancel rides with Uber and receive its
 * webhooks. Most operations come from shared builders, which get the provider name and a body
 * schema; what is specific to Uber is the organization id, the product list and the webhook body.
 * These are combined once, when the module loads.
 */
import { buildDocument } from './buildDocument';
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
  settingsSchema,
  webhookOperation,
} from './openFleetParts';
import {
  arrayOf,
  closedObject,
  number,
  object,
  oneOf,
  query,
  schemaNamed,
  string,
} from './schemaParts';
import { securitySchemes, serversAt } from './sharedParts';

/**
 * Used both for the query parameter and for Settings, so the two accept the same product names.
 */
const products = arrayOf(schemaNamed('UberProduct'));

/**
 * resource_href is the only optional key; meta must be present with all three of its strings.
 */
const webhook = closedObject(
  {
    event_id: string,
    resource_href: string,
    event_time: number,
    event_type: string,
    meta: object({ user_id: string, status: string, resource_id: string }, [
      'user_id',
      'status',
      'resource_id',
    ]),
  },
  ['event_id', 'event_time', 'event_type', 'meta'],
);

/**
 * The GET operation takes its settings from the query, with allowedProducts listed as a parameter
 * of its own under a bracketed name. Cancelling adds settings to the shared required list, while
 * request and estimate use their lists unchanged. In schemas, order matters around the rideSchemas
 * spread: it would replace a same-named entry above it, and entries below would replace its own.
 */
export const UberSpec = buildDocument({
  openapi: '3.0.3',
  info: { version: 'v1', title: 'Yarvo Uber Open Fleets API', description: '' },
  servers: serversAt('/v1/uber'),
  paths: {
    '/cancel': { post: cancelByRequest },
    '/request': { post: requestOperation('Uber', closedObject(requestFields, requestRequired)) },
    '/request/{id}': {
      parameters: [rideParameter],
      get: rideOperation('Uber', [
        deepQuery('settings', object({ uberOrganizationId: string })),
        query('settings[allowedProducts]', products),
      ]),
    },
    '/request/{id}/cancel': {
      parameters: [rideParameter],
      post: cancelOperation('Uber', closedObject(cancelFields, [...cancelRequired, 'settings'])),
    },
    '/estimate': {
      post: estimateOperation('Uber', closedObject(estimateFields, estimateRequired)),
    },
    '/webhookReceiver': { post: webhookOperation('Uber', webhook) },
  },
  components: {
    schemas: {
      Currency: fleetSchemas.Currency,
      OpenFleetsCancelledReason: fleetSchemas.OpenFleetsCancelledReason,
      OpenFleetsRequest: rideWithEitherId({ hasReceipt: true }),
      ...rideSchemas,
      Settings: settingsSchema({ uberOrganizationId: string, allowedProducts: products }, [
        'uberOrganizationId',
        'allowedProducts',
      ]),
      UberProduct: {
        title: 'UberProduct',
        ...oneOf(
          'uberx',
          'uberxl',
          'pool',
          'uberblack',
          'suv',
          'taxi',
          'ubergreen',
          'midtier',
          'moto',
          'businessItemDelivery',
          'riderItemDelivery',
          'intercity',
        ),
      },
      OpenFleetExternalReceipt: receiptSchema(schemaNamed('UberProduct')),
      FareLineItem: fleetSchemas.FareLineItem,
    },
    parameters: {},
    securitySchemes,
  },
});

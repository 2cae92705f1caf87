import { buildDocument } from './buildDocument';
import type { Schema } from './documentTypes';
import {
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
  rideWithExternalId,
  settingsSchema,
  webhookOperation,
} from './openFleetParts';
import {
  arrayOf,
  closedObject,
  nullable,
  number,
  object,
  oneOf,
  query,
  schemaNamed,
  string,
} from './schemaParts';
import { securitySchemes, serversAt } from './sharedParts';

const products = arrayOf(schemaNamed('LyftProduct'));

const place = object({ lat: number, lng: number, address: nullable(string) });

const person = object({
  first_name: string,
  last_name: string,
  phone_number: nullable(string),
  image_url: nullable(string),
});

const stop = object({
  lat: number,
  lng: number,
  time_ms: number,
  time: string,
  address: nullable(string),
});

const rideEvent = object(
  {
    ride_id: string,
    status: string,
    requested_at_ms: number,
    ride_type: string,
    external_note: string,
    origin: place,
    destination: place,
    pricing_details_url: string,
    generated_at_ms: number,
    passenger: person,
    driver: person,
    vehicle: object({
      make: string,
      model: string,
      year: number,
      license_plate: string,
      color: string,
    }),
    location: object({ bearing: nullable(number), lat: number, lng: number }),
    driver_arrived: stop,
    pickup: stop,
    dropoff: stop,
    canceled_by: string,
  },
  ['ride_id', 'status'],
);

const webhook: Schema = closedObject(
  {
    event_id: string,
    href: string,
    occurred_at: string,
    occurred_at_ms: number,
    event_type: string,
    program_ids: arrayOf(string),
    event: rideEvent,
  },
  ['event_id', 'occurred_at_ms', 'event'],
);

export const LyftSpec = buildDocument({
  openapi: '3.0.3',
  info: { version: 'v1', title: 'Yarvo Lyft External Dispatch API', description: '' },
  servers: serversAt('/v1/lyft'),
  paths: {
    '/request': {
      post: requestOperation('Lyft', closedObject(requestFields, [...requestRequired, 'settings'])),
    },
    '/request/{id}': {
      parameters: [rideParameter],
      get: rideOperation('Lyft', [
        deepQuery('settings', object({ programId: string }, ['programId']), true),
        query('settings[allowedProducts]', products),
      ]),
    },
    '/request/{id}/cancel': {
      parameters: [rideParameter],
      post: cancelOperation('Lyft', closedObject(cancelFields, [...cancelRequired, 'settings'])),
    },
    '/estimate': {
      post: estimateOperation(
        'Lyft',
        closedObject(estimateFields, [...estimateRequired, 'settings']),
      ),
    },
    '/webhookReceiver': {
      post: webhookOperation('Lyft', webhook, [
        header('x-lyft-signature', string, true),
        header('lyft-environment', oneOf('sandbox', 'production'), true),
      ]),
    },
  },
  components: {
    schemas: {
      Currency: fleetSchemas.Currency,
      OpenFleetsRequest: rideWithExternalId,
      ...rideSchemas,
      Settings: settingsSchema({ programId: string, allowedProducts: products }, [
        'programId',
        'allowedProducts',
      ]),
      LyftProduct: {
        title: 'LyftProduct',
        ...oneOf('lyft', 'lyft_plus', 'lyft_wait_and_save', 'lyft_assisted', 'lyft_access'),
      },
      OpenFleetExternalReceipt: receiptSchema(schemaNamed('LyftProduct')),
      FareLineItem: fleetSchemas.FareLineItem,
    },
    parameters: {},
    securitySchemes,
  },
});

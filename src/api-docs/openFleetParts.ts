import type {
  Operation,
  Parameter,
  Properties,
  Reference,
  Response,
  Schema,
} from './documentTypes';
import {
  arrayOf,
  boolean,
  closedObject,
  described,
  emptyReply,
  integer,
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
  uuid,
} from './schemaParts';
import {
  accessibilityFeature,
  bearer,
  errorExample,
  errorProperties,
  errorReply,
  errorSchema,
  requestStatus,
  riderType,
} from './sharedParts';

// What the descriptions of the outside ride providers' APIs have in common. What is required
// differs between them, so each lists that itself.

export const rideParameter = pathParameter('id', string);

/** A list of required names, told as one text because the lists are long and many. */
export const names = (text: string): string[] => text.split(/\s+/);

const riderFields = object(
  { id: string, firstName: string, lastName: string, phoneNumber: string },
  ['firstName', 'lastName'],
);

const accessibilityItems = arrayOf(
  object({ type: schemaNamed('AccessibilityFeatures'), count: number }),
);

export const estimateFields: Properties = {
  requestedPickupAddress: string,
  requestedPickupLocation: schemaNamed('Point'),
  requestedDropoffAddress: string,
  requestedDropoffLocation: schemaNamed('Point'),
  requestedPickupTs: number,
  riders: arrayOf(schemaNamed('RequestRiderType')),
  rider: riderFields,
  accessibilityFeatures: accessibilityItems,
  settings: schemaNamed('Settings'),
};

/** Required by every provider's estimate. Some add to it. */
export const estimateRequired = names(
  'requestedPickupAddress requestedPickupLocation requestedDropoffAddress requestedDropoffLocation requestedPickupTs riders accessibilityFeatures',
);

export const estimateAnswer = object({
  scheduledPickupAddress: string,
  scheduledPickupLocation: schemaNamed('Point'),
  scheduledDropoffAddress: string,
  scheduledDropoffLocation: schemaNamed('Point'),
  scheduledPickupTs: number,
  price: schemaNamed('Price'),
});

export const noEstimateReply = emptyReply(
  '[DEPRECATED] Replaced by the error `OpenFleetNoEstimateError`',
);

export const estimateOperation = (provider: string, body: Schema): Operation => ({
  operationId: 'POST-estimate',
  summary: `Ask ${provider} for an estimate of a ride`,
  requestBody: jsonBody(body),
  responses: {
    200: reply(nullable(estimateAnswer)),
    204: noEstimateReply,
    default: errorReply,
  },
  'x-internal': true,
  security: bearer,
});

export const requestFields: Properties = {
  requestId: uuid,
  requestedPickupAddress: string,
  requestedPickupLocation: schemaNamed('Point'),
  requestedDropoffAddress: string,
  requestedDropoffLocation: schemaNamed('Point'),
  requestedPickupTs: number,
  requestedDropoffTs: number,
  intentType: schemaNamed('RequestIntentType'),
  rider: riderFields,
  riders: arrayOf(schemaNamed('RequestRiderType')),
  fare: object(
    {
      currency: schemaNamed('Currency'),
      total: number,
      prepaid: described(boolean, 'Whether the platform itself has collected the fare payment'),
    },
    ['currency', 'total'],
  ),
  notes: nullable(string),
  pickupNotes: nullable(string),
  dropoffNotes: nullable(string),
  accessibilityFeatures: accessibilityItems,
  settings: schemaNamed('Settings'),
};

/** Required by every provider's booking. Some add to it. */
export const requestRequired = names(
  'requestedPickupAddress requestedPickupLocation requestedDropoffAddress requestedDropoffLocation requestedPickupTs requestedDropoffTs intentType rider riders fare notes pickupNotes dropoffNotes accessibilityFeatures',
);

export const requestOperation = (provider: string, body: Schema): Operation => ({
  operationId: 'POST-request',
  summary: `Book a ride with ${provider}`,
  requestBody: jsonBody(body),
  responses: {
    200: emptyReply(),
    201: reply(schemaNamed('OpenFleetsRequest')),
    default: errorReply,
  },
  'x-internal': true,
  security: bearer,
});

export const rideOperation = (provider: string, parameters: Parameter[]): Operation => ({
  operationId: 'GET-request',
  summary: `Retrieve the current state of a ride with ${provider}`,
  parameters,
  responses: { 200: reply(schemaNamed('OpenFleetsRequest')), default: errorReply },
  security: bearer,
});

export const cancelFields: Properties = {
  cancelledBy: schemaNamed('CancelledBy'),
  fault: schemaNamed('CancelledFault'),
  reason: schemaNamed('CancelledReason'),
  notes: nullable(string),
  settings: schemaNamed('Settings'),
};

/** Required by every provider's cancellation. Some add to it. */
export const cancelRequired = ['cancelledBy', 'fault', 'reason', 'notes'];

export const cancelOperation = (provider: string, body: Schema): Operation => ({
  operationId: 'POST-request-cancel',
  summary: `Cancel a ride with ${provider}`,
  requestBody: jsonBody(body),
  responses: { 204: emptyReply(), default: errorReply },
  'x-internal': true,
  security: bearer,
});

export const secretsField: Properties = { secrets: schemaNamed('Secrets') };

/** Most providers still take the cancellation that names a ride by the platform's request. */
export const cancelByRequest: Operation = {
  operationId: 'POST-cancel',
  summary: '[DEPRECATED] Cancel a ride by its request',
  requestBody: jsonBody(
    closedObject({ requestId: uuid, cancelledReason: schemaNamed('OpenFleetsCancelledReason') }, [
      'requestId',
      'cancelledReason',
    ]),
  ),
  responses: { 204: emptyReply(), default: errorReply },
  'x-internal': true,
  security: bearer,
};

/** An object in the query. Without a word on it, the parameter has no `required` at all. */
export const deepQuery = (name: string, schema: Schema, required?: boolean): Parameter =>
  query(name, schema, { style: 'deepObject', ...(required !== undefined && { required }) });

export const webhookOperation = (
  provider: string,
  body: Schema,
  parameters?: Parameter[],
): Operation => ({
  operationId: 'POST-webhookReceiver',
  summary: `Receive webhooks from ${provider}`,
  description: '',
  ...(parameters && { parameters }),
  requestBody: jsonBody(body),
  responses: { 200: emptyReply('OK'), default: errorReply },
});

export const header = (name: string, schema: Schema, required?: boolean): Parameter => ({
  name,
  in: 'header',
  ...(required !== undefined && { required }),
  schema,
});

export const settingsSchema = (properties: Properties, required?: readonly string[]): Schema => ({
  title: 'Settings',
  ...object(properties, required),
});

export const secretsSchema = (properties: Properties, required?: readonly string[]): Schema => ({
  title: 'Secrets',
  ...object(properties, required),
});

const Point: Schema = {
  title: 'Point',
  description: 'A GeoJSON point',
  ...closedObject(
    {
      type: oneOf('Point'),
      coordinates: {
        type: 'array',
        description: 'Longitude, then latitude',
        minItems: 2,
        maxItems: 2,
        items: { type: 'number', minimum: -180, maximum: 180 },
      },
    },
    ['type', 'coordinates'],
  ),
};

// Not in the order of the alphabet throughout.
const currencies = `
  aed afn all amd ang aoa ars aud awg azn bam bbd bdt bgn bhd bif bmd bnd bob brl bsd btc
  btn bwp byr byn bzd cad cdf chf clp cny cop crc cuc cup cve czk djf dkk dop dzd egp ern
  etb eur fjd fkp gbp gel ghs gip gmd gnf gtq gyd hkd hnl hrk htg huf idr ils inr iqd irr
  isk jmd jod jpy kes kgs khr kmf kpw krw kwd kyd kzt lak lbp lkr lrd lsl lyd mad mdl mga
  mkd mmk mnt mop mro mtl mur mvr mwk mxn myr mzn nad ngn nio nok npr nzd omr pab pen pgk
  php pkr pln pyg qar ron rsd rub rwf sar sbd scr sdd sdg sek sgd shp sll sos srd std svc
  syp szl thb tjs tmt tnd top try ttd tvd twd tzs uah ugx usd uyu uzs veb vef vnd vuv wst
  xaf xcd xbt xof xpf yer zar zmw won
`;

const Currency: Schema = { title: 'Currency', ...oneOf(...names(currencies.trim())) };

const Price: Schema = {
  title: 'Price',
  ...closedObject({ currency: schemaNamed('Currency'), amount: number }, ['currency', 'amount']),
};

const RequestIntentType: Schema = {
  title: 'RequestIntentType',
  ...oneOf('leaveAt', 'arriveBy'),
};

const RequestRiderType: Schema = {
  title: 'RequestRiderType',
  ...closedObject(
    {
      type: riderType,
      count: {
        type: 'number',
        minimum: 1,
        description: 'How many people in the request belong to that category',
      },
    },
    ['type', 'count'],
  ),
};

const CancelledBy = oneOf('rider', 'driver', 'admin', 'engine');
const CancelledFault = oneOf('driverFault', 'riderFault', 'noFault');
const CancelledReason = oneOf(
  'noShow',
  'lateDriver',
  'alternativeMethod',
  'scheduleChange',
  'riderBan',
  'other',
);

const OpenFleetsCancelledReason = oneOf(
  'riderNoShow',
  'driverNoShow',
  'rideReassigned',
  'riderCancelled',
  'driverCancelled',
  'rejected',
  'rejectedByProvider',
  'other',
);

const FareLineItem: Schema = {
  title: 'FareLineItem',
  ...arrayOf(
    object({ description: string, amountCents: number, amountCurrency: schemaNamed('Currency') }),
  ),
};

/** The run that most of the documents hold in this order. */
export const rideSchemas = {
  CancelledBy,
  CancelledFault,
  CancelledReason,
  Point,
  Price,
  RequestRiderType,
  RequestIntentType,
  AccessibilityFeatures: accessibilityFeature,
  Error: errorSchema,
};

/** All that the documents share, for those with an order of their own. */
export const fleetSchemas = {
  ...rideSchemas,
  Currency,
  OpenFleetsCancelledReason,
  FareLineItem,
};

export const receiptSchema = (product: Schema): Schema => ({
  title: 'OpenFleetExternalReceipt',
  ...closedObject({
    product,
    distanceMeters: number,
    durationSeconds: number,
    estimatedFareCents: number,
    estimatedFareCurrency: schemaNamed('Currency'),
    finalFareCents: number,
    finalFareCurrency: schemaNamed('Currency'),
    finalFareLineItems: schemaNamed('FareLineItem'),
    pooled: boolean,
  }),
});

const place: Schema = {
  title: 'AddressLocationPair',
  ...nullable(object({ address: string, location: schemaNamed('Point') })),
};

const rideFields: Properties = {
  status: requestStatus,
  scheduledPickupLocation: place,
  scheduledDropoffLocation: place,
  pickupEta: nullable(number),
  dropoffEta: nullable(number),
  vehicle: {
    title: 'OpenFleetsVehicle',
    ...nullable(
      object({
        color: string,
        make: string,
        model: string,
        licensePlate: string,
        photoUrl: string,
        passengerSeats: {
          ...integer,
          default: 4,
          description: 'The number of seats in the vehicle',
        },
      }),
    ),
  },
  driver: {
    title: 'OpenFleetsDriver',
    ...nullable(
      object({
        firstName: string,
        photoUrl: nullable(string),
        phoneNumber: nullable(string),
      }),
    ),
  },
  vehicleLocation: {
    title: 'OpenFleetsVehicleLocation',
    ...nullable(
      object({
        location: schemaNamed('Point'),
        bearing: { type: 'number', minimum: -180, maximum: 180, nullable: true },
      }),
    ),
  },
};

const rideRequired = names(
  'status scheduledPickupLocation scheduledDropoffLocation pickupEta dropoffEta vehicle driver vehicleLocation',
);

const receiptField: Properties = { receipt: schemaNamed('OpenFleetExternalReceipt') };

const externalId = described(string, 'Either this or `requestId` is provided.');

/** The ride as a provider reports it that knows only its own ids. */
export const rideWithExternalId: Schema = {
  title: 'OpenFleetsRequest',
  ...object({ externalId, ...rideFields, ...receiptField }, ['externalId', ...rideRequired]),
};

/** The ride named either by the platform's id or by the provider's, never by both. */
export const rideWithEitherId = ({ hasReceipt }: { hasReceipt: boolean }): Schema => ({
  allOf: [
    {
      oneOf: [
        object({ requestId: described(uuid, 'Either this or `externalId` is provided.') }, [
          'requestId',
        ]),
        object({ externalId }, ['externalId']),
      ],
    },
    {
      title: 'OpenFleetsRequest',
      ...object({ ...rideFields, ...(hasReceipt && receiptField) }, rideRequired),
    },
  ],
});

// Two of the documents, those for iCabbi and Uzurv, tell errors in a place of their own.

export const sharedErrorReply: Reference = { $ref: '#/components/responses/DefaultError' };

export const sharedErrorResponses: Record<string, Response> = {
  DefaultError: { ...errorReply, description: 'The default for uncaught errors' },
};

export const lenientErrorSchema: Schema = {
  title: 'Error',
  type: 'object',
  additionalProperties: false,
  example: errorExample,
  properties: errorProperties,
  description: 'The default error model',
};

import { buildDocument } from './buildDocument';
import {
  arrayOf,
  closedObject,
  commaSeparated,
  described,
  nullable,
  number,
  object,
  pathParameter,
  query,
  reply,
  string,
  uuid,
} from './schemaParts';
import {
  bearer,
  errorReply,
  errorSchema,
  parametersNamed,
  securitySchemes,
  serversAt,
  standardParameters,
} from './sharedParts';

const event = {
  id: described(string, "The event's identifier"),
  occurredAt: described(number, 'When the event occurred, in Unix seconds'),
  publishedAt: described(number, 'When the event was published, in Unix seconds'),
  type: described(string, "The event's type"),
  objectId: described(nullable(uuid), 'The object that the event affected'),
  userId: described(nullable(uuid), 'The user of the event'),
  source: described(nullable(string), "The event's source"),
  version: described(number, "The event's version"),
  payload: described({ type: 'object' }, "The event's data, of any shape"),
};

export const EventSpec = buildDocument({
  openapi: '3.0.3',
  info: { version: 'v1', title: 'Yarvo Event API', description: '' },
  servers: serversAt('/v1'),
  paths: {
    '/events': {
      get: {
        operationId: 'LIST-events',
        summary: 'List events',
        tags: ['Activities', 'Events'],
        parameters: [
          ...parametersNamed(
            'Limit',
            'Skip',
            'FromCreatedAt',
            'ToCreatedAt',
            'OrderBy',
            'OrderDirection',
          ),
          query('objectId', uuid, {
            description: 'The object that the events affected',
            required: true,
          }),
          query('types', arrayOf({}), {
            description: 'The event types to fetch',
            required: true,
            ...commaSeparated,
          }),
        ],
        responses: {
          200: reply(
            closedObject(
              { total: number, limit: number, skip: number, data: arrayOf({ type: 'object' }) },
              ['total', 'limit', 'skip', 'data'],
            ),
          ),
          default: errorReply,
        },
        'x-internal': true,
        security: bearer,
      },
    },
    '/events/{id}': {
      parameters: [pathParameter('id', uuid, 'The identifier of the event to fetch')],
      get: {
        operationId: 'GET-event',
        summary: 'Get a single event',
        tags: [],
        responses: { 200: reply(object({}), 'OK'), default: errorReply },
        'x-internal': true,
        security: bearer,
      },
    },
  },
  components: {
    schemas: {
      EventResponse: { title: 'EventResponse', ...closedObject(event, Object.keys(event)) },
      Error: errorSchema,
    },
    parameters: standardParameters,
    securitySchemes,
  },
  tags: [],
});

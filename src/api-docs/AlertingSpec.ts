/*
 * Describes the alerting API as an OpenAPI document with a single operation, creating an alert,
 * that asks for a bearer token. Its request schema is written inline, while errors and parameters
 * are shared.
 */
import { buildDocument } from './buildDocument';
import { arrayOf, closedObject, jsonBody, uuid } from './schemaParts';
import {
  bearer,
  errorReply,
  errorSchema,
  securitySchemes,
  serversAt,
  standardParameters,
} from './sharedParts';

/**
 * Only `metadata` and `organizationId` are required. The recipients are optional and can be given
 * as one `userId` or as several `userIds`.
 */
export const AlertingSpec = buildDocument({
  openapi: '3.0.3',
  info: {
    version: 'v1',
    title: 'Yarvo Alerting API',
    description: "The alerting API for Yarvo's internal use.",
  },
  servers: serversAt('/v1'),
  paths: {
    '/alerts': {
      post: {
        operationId: 'POST-alerts',
        summary: 'Create an alert',
        requestBody: jsonBody(
          closedObject(
            {
              metadata: { type: 'object' },
              organizationId: uuid,
              userId: uuid,
              userIds: arrayOf(uuid),
            },
            ['metadata', 'organizationId'],
          ),
        ),
        responses: { default: errorReply },
        'x-internal': true,
        security: bearer,
      },
    },
  },
  components: {
    schemas: { Error: errorSchema },
    parameters: standardParameters,
    securitySchemes,
  },
});

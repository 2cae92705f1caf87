import { buildDocument } from './buildDocument';
import { closedObject, emptyReply, jsonBody, object, string } from './schemaParts';
import {
  bearer,
  errorReply,
  errorSchema,
  securitySchemes,
  serversAt,
  standardParameters,
} from './sharedParts';

export const CommunicationSpecDeprecated = buildDocument({
  openapi: '3.0.3',
  info: { version: 'v1', title: 'Yarvo Communication API', description: '' },
  servers: serversAt('/v1'),
  paths: {
    '/emails': {
      post: {
        operationId: 'POST-email',
        summary: 'Send an e-mail',
        requestBody: jsonBody(
          closedObject(
            {
              to: string,
              subject: string,
              text: string,
              html: string,
              from: object({ name: string }),
            },
            ['to', 'subject'],
          ),
        ),
        responses: { 200: emptyReply(), default: errorReply },
        security: bearer,
      },
    },
    '/sms': {
      post: {
        operationId: 'POST-sms',
        summary: 'Send a text message',
        requestBody: jsonBody(
          closedObject({ phoneNumber: string, message: string }, ['phoneNumber', 'message']),
        ),
        responses: { 200: emptyReply(), default: errorReply },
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

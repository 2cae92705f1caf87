/*
 * Describes, as an OpenAPI document, the one endpoint that takes Twilio's webhook for an incoming
 * call. The path entry holds the operation and points by `$ref` to a request body kept under
 * `components`. The shared error reply, servers and security schemes come from `sharedParts`.
 */
import { buildDocument } from './buildDocument';
import { described, object, reply, string } from './schemaParts';
import { errorReply, errorSchema, securitySchemes, serversAt } from './sharedParts';

/**
 * The `$ref` and the key under `requestBodies` must stay the same text, which is also the
 * operation's id; renaming one alone leaves the reference pointing at nothing. The body is
 * form-encoded, not JSON, because that is how Twilio posts its webhooks, and all four fields are
 * required.
 */
export const AiVoiceSpec = buildDocument({
  openapi: '3.0.3',
  info: { version: 'v1', title: 'AI Voice API', description: '' },
  servers: serversAt('/v1'),
  paths: {
    '/aiVoice/webhookReceivers/twilioIncomingCall': {
      post: {
        operationId: 'POST-aiVoice-webhookReceivers-twilioIncomingCall',
        summary:
          "The endpoint that receives Twilio's webhook for an incoming call and starts an AI voice interaction",
        tags: ['AI Voice'],
        requestBody: {
          $ref: '#/components/requestBodies/POST-aiVoice-webhookReceivers-twilioIncomingCall',
        },
        responses: { 200: reply(string), default: errorReply },
        'x-internal': true,
      },
    },
  },
  components: {
    schemas: { Error: errorSchema },
    requestBodies: {
      'POST-aiVoice-webhookReceivers-twilioIncomingCall': {
        required: true,
        content: {
          'application/x-www-form-urlencoded': {
            schema: object(
              {
                From: described(string, 'The calling party'),
                To: described(string, 'The called party'),
                CallSid: described(string, "Twilio's identifier of the call"),
                CallToken: described(string, "Twilio's token of the call"),
              },
              ['From', 'To', 'CallSid', 'CallToken'],
            ),
          },
        },
      },
    },
    securitySchemes,
  },
  tags: [{ name: 'AI Voice' }],
});

import { buildDocument } from './buildDocument';
import { AlertDeliveryMethod } from '@/access-control/alerts/AlertDeliveryMethod';
import { AlertType } from '@/access-control/alerts/AlertType';
import { AnnouncementIcon } from '@/domain/enumerations/AnnouncementIcon';
import { Scope } from '@/domain/enumerations/Scope';
import type { ApiDocument, Components, Properties, Security } from './documentTypes';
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
  query,
  record,
  reply,
  schemaNamed,
  string,
  uuid,
} from './schemaParts';
import {
  bearer,
  errorReply,
  errorSchema,
  idParameter,
  limitHighParameter,
  pageOf,
  parametersNamed,
  searchParameter,
  securitySchemes,
  serversAt,
  standardParameters,
} from './sharedParts';

const readAnnouncements: Security = [{ App_OAuth: ['announcement:read'] }];
const writeAnnouncements: Security = [{ App_OAuth: ['announcement:write'] }];

const window = ['FromCreatedAt', 'ToCreatedAt'];
const order = ['OrderBy', 'OrderDirection'];

const shortText = (maxLength: number) => ({ ...string, maxLength });

const adminName = {
  firstName: nullable(shortText(32)),
  lastName: nullable(shortText(32)),
  photoUrl: nullable(string),
};

const adminRoles = (uniqueItems: boolean) => ({
  ...arrayOf(string),
  description:
    'The possible roles: administrator, operationsManager, bookingAgent, scheduler, servicePlanner, financeManager, accessToKelmarReports, accessToVantorReports, accessToAnalytics, accessToPlenro, accessToVantor, developer',
  uniqueItems,
  minItems: 1,
});

const adminReports = {
  isSubscribedToWeeklyReports: boolean,
  isSubscribedToDailyReports: boolean,
};

const admins: ApiDocument['paths'] = {
  '/admins': {
    get: {
      operationId: 'LIST-admins',
      summary: 'List all admins',
      tags: ['Admins'],
      parameters: [
        ...parametersNamed('LimitHigh', 'Skip', ...window, 'Ids', 'Search'),
        query('email', string, { description: 'Only users with this e-mail address' }),
        query('phoneNumber', shortText(16), { description: 'Only users with this phone number' }),
        query('role', string),
      ],
      responses: { 200: reply(pageOf(schemaNamed('AdminResponse'))), default: errorReply },
      'x-internal': true,
      security: bearer,
    },
    post: {
      operationId: 'POST-admin',
      summary: 'Create an admin',
      tags: ['Admins'],
      requestBody: jsonBody(
        closedObject(
          {
            ...adminName,
            phoneNumber: nullable(shortText(16)),
            email: nullable(shortText(64)),
            roles: adminRoles(false),
            ...adminReports,
          },
          ['email', 'roles'],
        ),
      ),
      responses: { 201: reply(schemaNamed('AdminResponse')), default: errorReply },
      'x-internal': true,
      security: bearer,
    },
  },
  '/admins/import': {
    post: {
      operationId: 'IMPORT-admins',
      summary: 'Import admins',
      tags: ['Admins'],
      description:
        'Upload a CSV file (`.csv`) to add many users at once, in the form field named `csvImport`.',
      responses: { 201: reply(schemaNamed('ImportResponse')), default: errorReply },
      'x-internal': true,
      security: bearer,
    },
    get: {
      operationId: 'GET-admin-import-details',
      summary: 'Describe what an import of admins may hold',
      tags: ['Admins'],
      description: 'Tells in detail what can be imported.',
      responses: { 200: reply(schemaNamed('ImportDetailsResponse')), default: errorReply },
      'x-internal': true,
      security: bearer,
    },
  },
  '/admins/{id}': {
    parameters: [idParameter],
    get: {
      operationId: 'GET-admin',
      summary: 'Retrieve an admin',
      tags: ['Admins'],
      responses: { 200: reply(schemaNamed('AdminResponse')), default: errorReply },
      'x-internal': true,
      security: bearer,
    },
    patch: {
      operationId: 'PATCH-admin',
      summary: 'Update an admin',
      tags: ['Admins'],
      requestBody: jsonBody(
        closedObject({ ...adminName, roles: adminRoles(true), ...adminReports }),
      ),
      responses: { 200: reply(schemaNamed('AdminResponse')), default: errorReply },
      'x-internal': true,
      security: bearer,
    },
    delete: {
      operationId: 'DELETE-admin',
      summary: 'Delete an admin',
      tags: ['Admins'],
      responses: { 204: emptyReply(), default: errorReply },
      'x-internal': true,
      security: bearer,
    },
  },
};

const alertSubscriptions: ApiDocument['paths'] = {
  '/alertSubscriptions': {
    post: {
      operationId: 'POST-alert-subscription',
      summary: 'Subscribe a user to an alert',
      tags: ['Alert Subscriptions'],
      description:
        'Service administrators subscribe to notifications of events in service operations that may need immediate action. See the `alertType` field for the events that can raise alerts.',
      requestBody: jsonBody(
        closedObject(
          {
            userId: uuid,
            deliveryMethod: schemaNamed('AlertDeliveryMethod'),
            alertType: schemaNamed('AlertType'),
          },
          ['userId', 'deliveryMethod', 'alertType'],
        ),
      ),
      responses: { 201: reply(schemaNamed('AlertSubscription')), default: errorReply },
      'x-internal': true,
      security: bearer,
    },
    get: {
      operationId: 'LIST-alert-subscriptions',
      summary: 'List all alert subscriptions',
      tags: ['Alert Subscriptions'],
      description: '',
      parameters: [
        ...parametersNamed('Limit', 'Skip', ...window, ...order),
        query('userId', uuid),
        query('deliveryMethod', string),
        query('organizationId', string),
        query('alertType', string),
      ],
      responses: {
        200: reply(
          object({
            total: integer,
            limit: integer,
            skip: integer,
            data: arrayOf(schemaNamed('AlertSubscription')),
          }),
        ),
        default: errorReply,
      },
      'x-internal': true,
      security: bearer,
    },
  },
  '/alertSubscriptions/{id}': {
    parameters: [idParameter],
    delete: {
      operationId: 'DELETE-alert-subscription',
      summary: 'Delete an alert subscription',
      tags: ['Alert Subscriptions'],
      description:
        'Each subscription belongs to one user. Deleting it unsubscribes that user from its alert type and delivery method.',
      responses: { 204: emptyReply(), default: errorReply },
      'x-internal': true,
      security: bearer,
    },
  },
};

const calendarDate = described(nullable(string), 'In the format YYYY-MM-DD');

const announcementFields: Properties = {
  startDate: calendarDate,
  endDate: calendarDate,
  timeRules: schemaNamed('Rules'),
  geofences: {
    ...arrayOf(object({ name: string, polygon: schemaNamed('Polygon') }, ['name', 'polygon'])),
    description: 'The geofences that the announcement belongs to',
    additionalProperties: false,
  },
  status: schemaNamed('AnnouncementStatus'),
  title: described(string, 'A short title'),
  details: string,
  openUrl: described(nullable(string), 'An optional link to more information'),
  color: {
    ...string,
    description: 'A hexadecimal colour',
    pattern: '^#([A-Fa-f0-9]{6}|[A-Fa-f0-9]{3})$',
  },
  icon: schemaNamed('AnnouncementIcon'),
  priority: { ...integer, minimum: 1, maximum: 10 },
  isAcknowledgementRequired: boolean,
};

const announcements: ApiDocument['paths'] = {
  '/announcements': {
    get: {
      operationId: 'LIST-announcements',
      summary: 'List all announcements',
      tags: ['Announcements'],
      parameters: [
        ...parametersNamed('LimitHigh', 'Skip', ...window, ...order),
        query('status', arrayOf(schemaNamed('AnnouncementStatus')), {
          explode: false,
          style: 'pipeDelimited',
        }),
      ],
      responses: { 200: reply(pageOf(schemaNamed('Announcement'))), default: errorReply },
      security: readAnnouncements,
    },
    post: {
      operationId: 'POST-announcement',
      summary: 'Create an announcement',
      tags: ['Announcements'],
      requestBody: jsonBody(
        closedObject(announcementFields, [
          'startDate',
          'endDate',
          'timeRules',
          'geofences',
          'status',
          'title',
          'details',
          'openUrl',
          'color',
          'icon',
          'priority',
          'isAcknowledgementRequired',
        ]),
      ),
      responses: { 201: reply(schemaNamed('Announcement')), default: errorReply },
      security: writeAnnouncements,
    },
  },
  '/announcements/active': {
    get: {
      operationId: 'GET-announcements-active',
      summary: 'Retrieve the active announcements',
      tags: ['Announcements'],
      description:
        "Returns the announcements that are active at a rider's location when `latitude` and `longitude` are supplied.",
      parameters: [query('latitude', nullable(number)), query('longitude', nullable(number))],
      responses: {
        200: reply(
          object({ announcements: arrayOf(schemaNamed('Announcement')) }, ['announcements']),
        ),
        default: errorReply,
      },
      security: readAnnouncements,
    },
  },
  '/announcements/{id}': {
    parameters: [idParameter],
    get: {
      operationId: 'GET-announcement',
      summary: 'Retrieve an announcement',
      tags: ['Announcements'],
      responses: { 200: reply(schemaNamed('Announcement')), default: errorReply },
      security: [...bearer, ...readAnnouncements],
    },
    patch: {
      operationId: 'PATCH-announcement',
      summary: 'Update an announcement',
      tags: ['Announcements'],
      requestBody: jsonBody(closedObject(announcementFields)),
      responses: { 200: reply(schemaNamed('Announcement')), default: errorReply },
      security: writeAnnouncements,
    },
  },
};

const apiKeys: ApiDocument['paths'] = {
  '/apikeys': {
    get: {
      operationId: 'LIST-apikeys',
      summary: 'List all API keys',
      tags: ['API Keys'],
      parameters: [...parametersNamed('Limit', 'Skip', ...window, ...order), query('userId', uuid)],
      responses: { 200: reply(pageOf(schemaNamed('ApiKeyOutput'))), default: errorReply },
      'x-internal': true,
      security: bearer,
    },
    post: {
      operationId: 'POST-apikey',
      summary: 'Create an API key',
      tags: ['API Keys'],
      requestBody: jsonBody(schemaNamed('ApIKeyInput')),
      responses: { 201: reply(schemaNamed('ApiKeyOutput')), default: errorReply },
      'x-internal': true,
      security: bearer,
    },
  },
  '/apikeys/{id}': {
    parameters: [idParameter],
    get: {
      operationId: 'GET-apikey',
      summary: 'Retrieve an API key',
      tags: ['API Keys'],
      responses: { 200: reply(schemaNamed('ApiKeyOutput')), default: errorReply },
      'x-internal': true,
      security: bearer,
    },
    patch: {
      operationId: 'PATCH-apikey',
      summary: 'Rename an API key',
      tags: ['API Keys'],
      requestBody: jsonBody(closedObject({ name: string })),
      responses: { 201: reply(schemaNamed('ApiKeyOutput')), default: errorReply },
      'x-internal': true,
      security: bearer,
    },
    delete: {
      operationId: 'DELETE-apikey',
      summary: 'Delete an API key',
      tags: ['API Keys'],
      responses: { 204: emptyReply(), default: errorReply },
      'x-internal': true,
      security: bearer,
    },
  },
};

const authentication: ApiDocument['paths'] = {
  '/auth/email/reset/request': {
    post: {
      operationId: 'AUTH-email-reset-request',
      summary: 'Ask for a password-reset code by e-mail',
      tags: ['Authentication'],
      requestBody: jsonBody(closedObject({ email: string }, ['email'])),
      responses: { 200: emptyReply(), default: errorReply },
    },
  },
  '/auth/email/reset/verify': {
    post: {
      operationId: 'AUTH-email-reset-verify',
      summary: 'Confirm a password reset with the e-mailed code',
      tags: ['Authentication'],
      requestBody: jsonBody(
        closedObject(
          {
            token: described(string, 'The verification code sent to the e-mail address'),
            password: shortText(1024),
          },
          ['token', 'password'],
        ),
      ),
      responses: { 200: emptyReply(), default: errorReply },
    },
  },
  '/auth/metadata': {
    get: {
      operationId: 'AUTH-metadata',
      summary: 'Retrieve authentication metadata',
      tags: ['Authentication'],
      responses: { 200: reply(schemaNamed('AuthenticationMetadata')), default: errorReply },
      'x-internal': true,
      security: bearer,
    },
  },
  '/auth/pusher': {
    post: {
      operationId: 'AUTH-pusher',
      summary: 'Authorise a subscription to a Pusher channel',
      tags: ['Authentication'],
      description:
        "See [Pusher's documentation on authorised connections](https://pusher.com/docs/channels/server_api/authorizing-users/).",
      requestBody: {
        content: {
          'application/*': {
            schema: closedObject({ socket_id: string, channel_name: string }, [
              'socket_id',
              'channel_name',
            ]),
          },
        },
      },
      responses: { 200: reply({ type: 'object' }), default: errorReply },
      'x-internal': true,
      security: bearer,
    },
  },
  '/auth/pusher/config': {
    get: {
      operationId: 'AUTH-pusher-config',
      summary: 'Retrieve the client configuration for Pusher',
      tags: ['Authentication'],
      responses: { 200: reply(schemaNamed('PusherConfig')), default: errorReply },
      'x-internal': true,
      security: bearer,
    },
  },
  '/auth/token': {
    post: {
      operationId: 'AUTH-token',
      summary: 'Generate a token for a user',
      tags: ['Authentication'],
      description:
        "Generates user authentication tokens, which can then be handed to the user's client to perform authenticated operations.",
      requestBody: jsonBody({
        ...closedObject({ userId: uuid, organizationId: uuid, scope: schemaNamed('Scope') }, [
          'scope',
        ]),
        example: {
          userId: '3f0c7a52-6d0e-4b7e-9a53-0d6f1c2b8e41',
          organizationId: 'b81e5d6c-2f47-4c1a-8e90-57a3d4f6c902',
          scope: 'full',
        },
      }),
      responses: {
        201: {
          description: 'Created',
          content: {
            'application/json': {
              schema: schemaNamed('Token'),
              examples: {
                response: {
                  value: {
                    token:
                      'ThisIsNoTokenButAPlaceholderOfTheSameLengthWhichOpensNothing000000000000000000000000000',
                  },
                },
              },
            },
          },
        },
        default: errorReply,
      },
      security: bearer,
    },
  },
  '/auth/token/superAdmin': {
    post: {
      operationId: 'AUTH-superAdminToken',
      summary: 'Generate a super-admin token',
      tags: ['Authentication'],
      responses: {
        201: reply(closedObject({ token: string }, ['token']), 'Created'),
        default: errorReply,
      },
      security: bearer,
    },
    'x-internal': true,
  },
  '/auth2/email/login': {
    post: {
      operationId: 'AUTH2-email-login',
      summary: 'Log in with e-mail and password',
      tags: ['Authentication'],
      requestBody: jsonBody(
        closedObject({ email: string, password: shortText(1024), scope: schemaNamed('Scope') }, [
          'email',
          'password',
          'scope',
        ]),
      ),
      responses: { 200: reply(schemaNamed('UserToken')), default: errorReply },
      'x-internal': true,
    },
  },
};

const { Limit, Skip, ...otherParameters } = standardParameters;

const components: Components = {
  schemas: {
    AdminResponse: record('AdminResponse'),
    ImportResponse: record('ImportResponse'),
    ImportDetailsResponse: record('ImportDetailsResponse'),
    AlertDeliveryMethod: oneOf(...Object.values(AlertDeliveryMethod)),
    AlertType: oneOf(...Object.values(AlertType)),
    AlertSubscription: record('AlertSubscription'),
    Announcement: record('Announcement'),
    AnnouncementStatus: string,
    AnnouncementIcon: oneOf(...Object.values(AnnouncementIcon)),
    Rules: record('Rules'),
    Polygon: object({ type: oneOf('Polygon'), coordinates: arrayOf(arrayOf(arrayOf(number))) }, [
      'type',
      'coordinates',
    ]),
    ApIKeyInput: record('ApIKeyInput'),
    ApiKeyOutput: record('ApiKeyOutput'),
    AuthenticationMetadata: record('AuthenticationMetadata'),
    PusherConfig: record('PusherConfig'),
    Scope: oneOf(...Object.values(Scope)),
    Token: object({ token: string }, ['token']),
    UserToken: record('UserToken'),
    Error: errorSchema,
  },
  parameters: {
    Limit,
    LimitHigh: limitHighParameter,
    Skip,
    ...otherParameters,
    Search: searchParameter,
  },
  securitySchemes,
};

const tagDescriptions: Record<string, string> = {
  Authentication:
    'An organisation holds a **secret API key**, which it sends in a request header. The key grants every operation and issues the tokens of users. **Never put it into client code or any public place.** Only HTTPS is served: calls over plain HTTP fail, and so do calls without authentication.',
  'Connected Accounts':
    'An interface for connecting external services to a user of the Yarvo platform.',
  Fleets:
    'A fleet is the set of resources that a transportation operator owns: drivers, vehicles and duties. Grouped in one entity, they can be shared across several services, possibly with other organisations.',
};

const tags = [
  'API Keys',
  'Admins',
  'Alert Subscriptions',
  'Announcements',
  'Authentication',
  'Break Policy',
  'Charges',
  'Connected Accounts',
  'Devices',
  'Driver Breaks',
  'Driver Operations',
  'Drivers',
  'Duties',
  'Duty Request Offers',
  'External System Webhook Receivers',
  'Fare Pass Allocations',
  'Fare Passes',
  'Fare Redemptions',
  'Fare Rules',
  'Favorite Locations',
  'Fleets',
  'Fleet Agreements',
  'Groups',
  'Journey Estimates',
  'Matching Outcomes',
  'Mobile App Organizations',
  'Mobile Apps',
  'Notification Settings',
  'Open Fleets Dispatch',
  'Organization',
  'Organizations',
  'OrganizationSuperAdmins',
  'Own User Management',
  'Own User Settings',
  'Payment Method Collection Calls',
  'Payment Methods',
  'Promo Allocations',
  'Promos',
  'Reports',
  'Request Estimates',
  'Request Insights',
  'Request Recurrences',
  'Requests',
  'Reviews',
  'Riders',
  'Route Assignments',
  'Routes',
  'Service Fleets',
  'Services',
  'Slots',
  'Stops',
  'SuperAdmins',
  'Supported Clients',
  'Terms of Use',
  'Tickets',
  'Time Rules',
  'Tip',
  'Tip Policy',
  'Uploads',
  'User Alerts',
  'User Bans',
  'Vehicle Locations',
  'Vehicles',
  'Webhooks',
  'Zones',
  '[DEPRECATED] Employers',
  '[DEPRECATED] Users',
  'Zone Areas',
].map((name) => ({ name, ...(tagDescriptions[name] && { description: tagDescriptions[name] }) }));

export const OpenSpec = buildDocument({
  openapi: '3.0.3',
  info: {
    version: 'v1',
    title: 'Yarvo Open API',
    description: 'The API of the Yarvo platform.',
  },
  servers: serversAt('/v1'),
  paths: {
    ...admins,
    ...alertSubscriptions,
    ...announcements,
    ...apiKeys,
    ...authentication,
  },
  components,
  tags,
});

import { PLATFORM_HOSTS } from '@/domain/hosts';
import type { Parameter, Response, Schema, Security, Server } from './documentTypes';
import {
  arrayOf,
  closedObject,
  commaSeparated,
  described,
  integer,
  object,
  oneOf,
  parameterNamed,
  pathParameter,
  query,
  reply,
  schemaNamed,
  string,
  uuid,
} from './schemaParts';

/** Where administrators grant other applications access to the platform. */
const CONSOLE_HOST = 'https://console.yarvo.example';

/** The platform's servers for an API that is served below the given path, such as `/v1/lyft`. */
export const serversAt = (basePath: string): Server[] => [
  { url: PLATFORM_HOSTS.production + basePath, description: 'Production Canada' },
  { url: PLATFORM_HOSTS.productionUnitedStates + basePath, description: 'Production US' },
  { url: PLATFORM_HOSTS.staging + basePath, description: 'Staging Canada' },
  { url: PLATFORM_HOSTS.stagingUnitedStates + basePath, description: 'Staging US' },
  { url: PLATFORM_HOSTS.local + basePath, description: 'Local Development' },
];

export const bearer: Security = [{ Authorization: [] }];

export const securitySchemes = {
  Authorization: { type: 'http', scheme: 'bearer', bearerFormat: 'JWT' },
  App_OAuth: {
    type: 'oauth2',
    flows: {
      authorizationCode: {
        authorizationUrl: `${CONSOLE_HOST}/app/authorize`,
        tokenUrl: `${PLATFORM_HOSTS.production}/v1/app/oauth/token`,
        scopes: {},
      },
    },
  },
};

export const errorProperties = {
  name: described(string, 'The name of the error'),
  message: described(string, 'An optional, more detailed description of the error'),
  metadata: described({ type: 'object' }, 'Further details in free form'),
};

export const errorExample = { name: 'unauthorized', message: 'unauthorized' };

export const errorSchema: Schema = {
  title: 'Error',
  ...closedObject(errorProperties, ['name']),
  example: errorExample,
};

export const errorReply: Response = reply(schemaNamed('Error'), 'Error');

export const idParameter = pathParameter('id', uuid);

const optional = { required: false };

export const limitParameter: Parameter = query(
  'limit',
  { type: 'integer', maximum: 50, default: 10 },
  { description: 'How many results to return, at most 50', ...optional },
);

/** For lists whose pages may be longer. */
export const limitHighParameter: Parameter = query('limit', integer, {
  description: 'How many results to return',
  ...optional,
});

export const skipParameter: Parameter = query(
  'skip',
  { type: 'integer', minimum: 0, default: 0 },
  { description: 'How many records to skip', ...optional },
);

export const orderParameters = {
  OrderBy: query('orderBy', string, {
    description: 'The name of the field to order by. Needs orderDirection too.',
    ...optional,
  }),
  OrderDirection: query('orderDirection', oneOf('DESC', 'ASC'), {
    description: 'Descending or ascending. Needs orderBy too.',
    ...optional,
  }),
};

export const searchParameter: Parameter = query('search', string, {
  description: 'Free text to search for',
  allowEmptyValue: true,
  allowReserved: true,
});

export const standardParameters = {
  Limit: limitParameter,
  Skip: skipParameter,
  Ids: query('ids', arrayOf(string), {
    description: 'Return only the records with these identifiers, separated by commas',
    ...optional,
    ...commaSeparated,
  }),
  FromCreatedAt: query('fromCreatedAt', integer, {
    description:
      'Start of the window in which records were created, in Unix seconds. From the first record when left out.',
    ...optional,
  }),
  ToCreatedAt: query('toCreatedAt', integer, {
    description:
      'End of the window in which records were created, in Unix seconds. To the last record when left out.',
    ...optional,
  }),
  ...orderParameters,
};

/** References to components, in the order given. */
export const parametersNamed = (...names: string[]) => names.map(parameterNamed);

export const pageCounters = {
  total: described(integer, 'The number of all entries that match the query'),
  limit: described(integer, 'The page size that the request asked for'),
  skip: described(integer, 'The number of entries skipped before this page'),
};

/** One page of a list, as most lists answer. */
export const pageOf = (entry: Schema): Schema =>
  object({ ...pageCounters, data: arrayOf(entry) }, ['total', 'limit', 'skip', 'data']);

export const accessibilityFeature: Schema = {
  title: 'AccessibilityFeature',
  ...oneOf(
    'actualDoorToDoor',
    'onlyCarRider',
    'bike',
    'extraSpaceAmbulant',
    'oversizedItem',
    'oxygenTank',
    'serviceAnimal',
    'stretcher',
    'whiteCane',
    'childSeatBaby',
    'childSeatYoung',
    'stroller',
    'lift',
    'foldingWheelchair',
    'oversizedWheelchair',
    'poweredWheelchair',
    'wheelchair',
    'oversizedScooter',
    'scooter',
    'onlyCarWalker',
    'oversizedWalker',
    'walker',
  ),
};

export const riderType: Schema = {
  title: 'RiderType',
  description: 'The rider category',
  ...oneOf(
    'adult',
    'infant',
    'child',
    'youth',
    'senior',
    'student',
    'disabled',
    'veteran',
    'reduced',
    'personalCareAttendant',
    'other',
  ),
};

export const requestStatus: Schema = {
  title: 'Request Status',
  description: 'The status of the request',
  default: 'processing',
  ...oneOf(
    'processing',
    'noDriversAvailable',
    'serviceDisruption',
    'accepted',
    'arriving',
    'inProgress',
    'cancelled',
    'completed',
  ),
};

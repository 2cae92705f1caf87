import { type AxiosInstance, type CreateAxiosDefaults, create, isAxiosError } from 'axios';

/** The HTTP client of everything that talks to the platform. Its errors hold no token. */
export const createHttpClient = (defaults: CreateAxiosDefaults = {}): AxiosInstance => {
  const client = create(defaults);
  client.interceptors.response.use(undefined, (error: unknown) => {
    if (isAxiosError(error)) stripFailure(error);
    return Promise.reject(error);
  });
  return client;
};

/**
 * As it is born, an error refers to the sent headers many times over, and errors end in reports. What stays:
 * the answer's status and content, and an empty `request`, which tells "sent" from "never sent".
 */
const stripFailure = (error: { request?: unknown; response?: object }): void => {
  drop(error, ['config', 'cause', 'event']);
  if (error.request) error.request = {};
  if (error.response) drop(error.response, ['config', 'request', 'headers']);
};

const drop = (target: object, names: string[]): void =>
  names.forEach((name) => Reflect.deleteProperty(target, name));

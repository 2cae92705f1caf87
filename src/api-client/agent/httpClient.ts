import {
  type AxiosInstance,
  type AxiosResponse,
  type CreateAxiosDefaults,
  create,
  isAxiosError,
} from 'axios';
import { PlatformClock } from '@/domain/time/PlatformClock';

/** An HTTP client whose errors hold no token. */
export const createHttpClient = (
  defaults: CreateAxiosDefaults = {},
  noticeAnswer?: (answer: AxiosResponse) => void,
): AxiosInstance => {
  const client = create(defaults);
  client.interceptors.response.use(
    (answer) => {
      noticeAnswer?.(answer);
      return answer;
    },
    (error: unknown) => {
      if (isAxiosError(error)) {
        if (error.response) noticeAnswer?.(error.response);
        stripFailure(error);
      }
      return Promise.reject(error);
    },
  );
  return client;
};

/** The HTTP client of everything that talks to the platform. Its answers, refusals too, tell the time. */
export const createPlatformClient = (defaults: CreateAxiosDefaults): AxiosInstance =>
  createHttpClient(defaults, ({ headers }) => PlatformClock.noticeAnswer(headers.date));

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

import type { AxiosInstance, CreateAxiosDefaults } from 'axios';
import { createPlatformClient } from './httpClient';
import { parseAnswer, tellServerError } from './serverAnswers';

/** An answer, parsed and as the text it came in. */
export interface TextAnswer<T = unknown> {
  status: number;
  /** An empty record where the server sent nothing. */
  body: T;
  text: string;
}

/** An HTTP client whose `data` is what TextAnswer holds, and whose failures carry one as `response`. */
export const createTextClient = (defaults: CreateAxiosDefaults = {}): AxiosInstance => {
  const client = createPlatformClient({
    ...defaults,
    transformResponse: function (text: string, headers, status) {
      return { text: text || '', body: parseAnswer.call(this, text, headers, status) || {} };
    },
  });
  client.interceptors.response.use(undefined, (error: Failure) => {
    if (error.response) error.response = { status: error.response.status, ...error.response.data };
    return tellServerError(error, error.response?.body);
  });
  return client;
};

type Failure = Error & { response?: { status: number; data?: object; body?: object } };

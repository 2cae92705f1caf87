import {
  AxiosError,
  type AxiosInstance,
  type AxiosResponse,
  type AxiosResponseTransformer,
  type InternalAxiosRequestConfig,
} from 'axios';
import { PLATFORM_HOSTS } from '@/domain/hosts';
import { MINUTE, toMilliseconds } from '@/domain/time/units';
import type { ClientConfig } from './ClientConfig';
import { CrossServiceContextBuilder } from './CrossServiceContextBuilder';
import { createHttpClient } from './httpClient';

/** Sends the calls of one client. Paths are relative to the host's "/v1/". */
export type HttpAgent = AxiosInstance;

export class HttpAgentBuilder {
  static build(config: ClientConfig): HttpAgent {
    const agent = createHttpClient({
      baseURL: `${config.host ?? PLATFORM_HOSTS.production}/v1/`,
      allowAbsoluteUrls: false,
      headers: {
        ...config.headers,
        ...(config.token ? { Authorization: `Bearer ${config.token}` } : {}),
        ...(config.locale ? { 'Accept-Language': config.locale } : {}),
      },
      timeout: toMilliseconds(config.timeoutSeconds ?? 5 * MINUTE),
      transformResponse: parseAnswer,
      ...HttpAgentBuilder.getAgents(config.socketKeepAlive ?? false),
    });
    agent.interceptors.request.use(prepareRequest);
    agent.interceptors.response.use(undefined, tellServerError);
    return agent;
  }

  static getAgents(socketKeepAlive: boolean): { httpAgent?: object; httpsAgent?: object } {
    const getServerModule = getModuleLoader();
    if (!socketKeepAlive || !getServerModule) return {};
    return {
      httpAgent: new (getServerModule('http').Agent)({ keepAlive: true }),
      httpsAgent: new (getServerModule('https').Agent)({ keepAlive: true }),
    };
  }
}

// Asked for in this way, the modules stay out of the phone's bundle, where they don't exist.
const getModuleLoader = (): typeof process.getBuiltinModule | undefined =>
  globalThis.process?.getBuiltinModule;

const prepareRequest = (request: InternalAxiosRequestConfig): InternalAxiosRequestConfig => {
  request.headers.set(CrossServiceContextBuilder.buildOutboundHttpHeaders());
  // On a server the HTTP client would turn a "blob" into text.
  if (getModuleLoader() && request.responseType === 'blob') request.responseType = 'arraybuffer';
  return request;
};

/** An answer without a body, or with a bare text such as "OK", passes as it is. */
const parseAnswer: AxiosResponseTransformer = (data: unknown, headers, status = 0) => {
  if (typeof data !== 'string' || !data) return data;
  try {
    return JSON.parse(data);
  } catch {
    const isSuccess = status >= 200 && status < 300;
    const contentType = String(headers.get('Content-Type'));
    // The sign-in page of a café's network, or half an answer: the platform's word never arrived.
    if (isSuccess && /json|html/i.test(contentType))
      throw new AxiosError('Network Error', AxiosError.ERR_BAD_RESPONSE, undefined, {});
    return data;
  }
};

/** Gives the error the server's own name, message and metadata, as far as there are any. */
const tellServerError = (error: {
  response?: Pick<AxiosResponse, 'data'>;
  name?: unknown;
  message?: unknown;
  metadata?: unknown;
}): Promise<never> => {
  const body = error.response?.data;
  error.message = body?.message ?? error.message;
  error.name = body?.name ?? error.name;
  error.metadata = body?.metadata ?? error.metadata;
  return Promise.reject(error);
};

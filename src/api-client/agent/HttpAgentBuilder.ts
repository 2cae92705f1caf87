import type { AxiosInstance, InternalAxiosRequestConfig } from 'axios';
import { PLATFORM_HOSTS } from '@/domain/hosts';
import { MINUTE, toMilliseconds } from '@/domain/time/units';
import type { ClientConfig } from './ClientConfig';
import { CrossServiceContextBuilder } from './CrossServiceContextBuilder';
import { createPlatformClient } from './httpClient';
import { parseAnswer, readRefusal, tellServerError } from './serverAnswers';

/** Sends the calls of one client. Paths are relative to the host's "/v1/". */
export type HttpAgent = AxiosInstance;

export class HttpAgentBuilder {
  static build(config: ClientConfig): HttpAgent {
    const agent = createPlatformClient({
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
    agent.interceptors.response.use(undefined, async (error) => {
      if (error.response) error.response.data = await readRefusal(error.response.data);
      return tellServerError(error, error.response?.data);
    });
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

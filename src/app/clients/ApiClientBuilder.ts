import type { ClientConfig } from '@/api-client/agent/ClientConfig';
import { ApiClient } from '@/api-client/client/ApiClient';
import { ClientBuilderHelper } from './ClientBuilderHelper';

export class ApiClientBuilder {
  /** A client for the organisation's host, with the rider's token. Build one for each call. */
  static build(overrides: ClientConfig = {}): ApiClient {
    return ClientBuilderHelper.build(ApiClient, overrides);
  }
}

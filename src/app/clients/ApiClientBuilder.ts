import type { ClientConfig } from '@/api-client/agent/ClientConfig';
import { ApiClient } from '@/api-client/client/ApiClient';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { buildClient } from './buildClient';
import { ClientBuilderHelper } from './ClientBuilderHelper';

export class ApiClientBuilder {
  /** A client for the organisation's host, with the rider's token. Build one for each call. */
  static build(overrides: ClientConfig = {}): ApiClient {
    const configuration = { ...ClientBuilderHelper.getClientConfiguration(), ...overrides };
    return buildClient(ApiClient, configuration, AuthenticatorHelper);
  }
}

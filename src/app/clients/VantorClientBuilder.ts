import type { ClientConfig } from '@/api-client/agent/ClientConfig';
import { VantorClient } from '@/api-client/cases/VantorClient';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { buildClient } from './buildClient';
import { ClientBuilderHelper } from './ClientBuilderHelper';

export class VantorClientBuilder {
  /** The same as `ApiClientBuilder`, for the platform's case management. */
  static build(overrides: ClientConfig = {}): VantorClient {
    const configuration = { ...ClientBuilderHelper.getClientConfiguration(), ...overrides };
    return buildClient(VantorClient, configuration, AuthenticatorHelper);
  }
}

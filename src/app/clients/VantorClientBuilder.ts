import type { ClientConfig } from '@/api-client/agent/ClientConfig';
import { VantorClient } from '@/api-client/cases/VantorClient';
import { ClientBuilderHelper } from './ClientBuilderHelper';

export class VantorClientBuilder {
  /** The same as `ApiClientBuilder`, for the platform's case management. */
  static build(overrides: ClientConfig = {}): VantorClient {
    return ClientBuilderHelper.build(VantorClient, overrides);
  }
}

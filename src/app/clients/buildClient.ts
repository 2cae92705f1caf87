import type { ClientConfig } from '@/api-client/agent/ClientConfig';
import type { BaseClient } from '@/api-client/client/BaseClient';
import { markFailure } from '@/app/signin/SessionMark';

/**
 * Every client of the platform comes from here. The failures of one that speaks in a `session` tell
 * whether that session still lasts.
 */
export function buildClient<Client extends BaseClient>(
  ClientClass: new (config: ClientConfig) => Client,
  config: ClientConfig,
  session?: { readonly userOrgToken: string | null },
): Client {
  const client = new ClientClass(config);
  if (!session) return client;

  // A call without a token has nobody to sign out.
  const isCurrent = () => !!config.token && session.userOrgToken === config.token;
  client.agent.interceptors.response.use(undefined, (error: unknown) => {
    markFailure(error, isCurrent);
    return Promise.reject(error);
  });
  return client;
}

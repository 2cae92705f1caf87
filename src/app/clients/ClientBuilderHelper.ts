import type { ClientConfig } from '@/api-client/agent/ClientConfig';
import type { BaseClient } from '@/api-client/client/BaseClient';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { markFailures } from '@/app/signin/SessionMark';
import { LanguageHelper } from '@/app/texts/LanguageHelper';

export class ClientBuilderHelper {
  static getClientConfiguration(): { host: string; token: string; locale: string } {
    return {
      host: AuthenticatorHelper.getRegionalHost(),
      token: AuthenticatorHelper.getUserOrgToken(),
      locale: LanguageHelper.getCurrentLanguageCodeFull(),
    };
  }

  static build<Client extends BaseClient>(
    ClientClass: new (configuration: ClientConfig) => Client,
    overrides: ClientConfig,
  ): Client {
    const configuration = { ...ClientBuilderHelper.getClientConfiguration(), ...overrides };
    const client = new ClientClass(configuration);
    markFailures(client, () => AuthenticatorHelper.userOrgToken === configuration.token);
    return client;
  }
}

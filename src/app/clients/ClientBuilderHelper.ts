import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { LanguageHelper } from '@/app/texts/LanguageHelper';

export class ClientBuilderHelper {
  static getClientConfiguration(): { host: string; token: string; locale: string } {
    return {
      host: AuthenticatorHelper.getRegionalHost(),
      token: AuthenticatorHelper.getUserOrgToken(),
      locale: LanguageHelper.getCurrentLanguageCodeFull(),
    };
  }
}

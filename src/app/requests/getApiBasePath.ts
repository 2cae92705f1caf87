import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';

/** Where the organisation's calls go; fails while the sign-in knows no host. */
export const getApiBasePath = (): string => `${AuthenticatorHelper.getRegionalHost()}/v1`;

import type { ClientConfig } from '@/api-client/agent/ClientConfig';
import { ApiClient } from '@/api-client/client/ApiClient';
import { buildClient } from '@/app/clients/buildClient';
import { HostStore } from '@/app/hosts/HostStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { LanguageHelper } from '@/app/texts/LanguageHelper';
import { READ_TIMEOUT, WRITE_TIMEOUT } from './timeouts';

type Limits = Pick<ClientConfig, 'timeoutSeconds'>;

/** Gives up soon: a rider waits for the answer, or the app asks again anyway. */
const FOR_READING: Limits = { timeoutSeconds: READ_TIMEOUT };

/** A client for the organisation's host, or for the global one before there is an organisation. */
export function getApi(token?: string | null, limits: Limits = {}): ApiClient {
  const host = AuthenticatorHelper.regionalHost || HostStore.getHost();
  const locale = LanguageHelper.getCurrentLanguageCodeFull();
  const configuration = { host, token: token || undefined, locale, ...limits };
  return buildClient(ApiClient, configuration, AuthenticatorHelper);
}

/** A client that speaks for the rider; fails while nobody is signed in. */
export const getAuthedApi = (limits?: Limits): ApiClient =>
  getApi(AuthenticatorHelper.getUserOrgToken(), limits);

/** The rider's client for reads, which give up soon. */
export const getReadingApi = (): ApiClient => getAuthedApi(FOR_READING);

/** The rider's client for changes that they wait for. `sendChange` deals with lost answers. */
export const getWritingApi = (): ApiClient => getAuthedApi({ timeoutSeconds: WRITE_TIMEOUT });

/** A client for what anybody may read. */
export const getPublicApi = (): ApiClient => getApi(null, FOR_READING);

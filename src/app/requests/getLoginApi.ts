import { ApiClient } from '@/api-client/client/ApiClient';
import { buildClient } from '@/app/clients/buildClient';
import { READ_TIMEOUT } from './timeouts';

/** A client for signing in to the organisation that this host serves. It speaks for nobody yet. */
export const getLoginApi = (host: string, locale?: string): ApiClient =>
  buildClient(ApiClient, { host, locale, timeoutSeconds: READ_TIMEOUT });

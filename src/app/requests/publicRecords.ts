/*
 * Thin reads through the client of `getPublicApi`, with no rider token passed: terms come from one
 * call, asked by organisation or by app, and failures go on to the caller.
 */
import { ClientType } from '@/domain/enumerations/ClientType';
import { getPublicApi } from './getApi';

export const getOrganizationTerms = async (organizationId: string) =>
  getPublicApi().public.getTerms({ organizationId });

export const getMobileAppTerms = async (mobileAppId: string) =>
  getPublicApi().public.getTerms({ mobileAppId });

export const getServer = async (mobileAppId: string) =>
  getPublicApi().global.getServer(mobileAppId);

/** The oldest version of the app that the platform still serves. */
export const getSupportedClientVersion = async () =>
  getPublicApi().supportedClients.get(ClientType.Rider);

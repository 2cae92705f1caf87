import type { RequestResource } from '@/api-client/resources/RequestResource';
import type { Tip } from '@/domain/records/Tip';
import { getAuthedApi, getReadingApi } from './getApi';

export const listRequests = async (query: object) => getReadingApi().requests.list(query);

export const getRequest = async (requestId: string) => getReadingApi().requests.get(requestId);

export const cancelRequest = async (
  requestId: string,
  cancellation: Parameters<RequestResource['cancel']>[1],
) => getAuthedApi().requests.cancel(requestId, cancellation);

/** Distance, emissions and the like. Fails with status 404 when there are none. */
export const getRequestInsights = async (requestId: string) =>
  getReadingApi().requests.getInsights(requestId);

export const getCurrentRoute = async (requestId: string) =>
  getReadingApi().requests.getCurrentRoute(requestId);

/** Fails with status 404 before a vehicle is assigned. */
export const getLastVehicleLocation = async (requestId: string) =>
  getReadingApi().requests.getVehicleLocation(requestId);

export const createTip = async (requestId: string, tip: Tip) =>
  getAuthedApi().requests.postTip(requestId, tip);

/** Fails with status 404 when there is no tip. */
export const retrieveTip = async (requestId: string) => getReadingApi().requests.getTip(requestId);

export const getTipPolicy = async (tipPolicyId: string) =>
  getReadingApi().tipPolicies.get(tipPolicyId);

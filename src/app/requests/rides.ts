import type { RequestResource } from '@/api-client/resources/RequestResource';
import { demandRecord } from '@/app/answers/demandRecord';
import type { CancellationDetails } from '@/domain/records/Request';
import type { Tip } from '@/domain/records/Tip';
import { getReadingApi, getWritingApi } from './getApi';
import { sendChange } from './sendChange';

export const listRequests = async (query: object) => getReadingApi().requests.list(query);

export const getRequest = async (requestId: string) =>
  demandRecord(await getReadingApi().requests.get(requestId), 'status');

export const cancelRequest = (
  requestId: string,
  cancellation: Parameters<RequestResource['cancel']>[1],
): Promise<CancellationDetails> =>
  sendChange(
    async () => getWritingApi().requests.cancel(requestId, cancellation),
    async () => (await getRequest(requestId)).cancellationDetails,
  );

/** What a ride would cost after a change. Fails when the vehicle can't take it. */
export const createFareEstimate = async (
  requestId: string,
  change: Parameters<RequestResource['createFareEstimate']>[1],
) => getReadingApi().requests.createFareEstimate(requestId, change);

/** Distance, emissions and the like. Fails with status 404 when there are none. */
export const getRequestInsights = async (requestId: string) =>
  getReadingApi().requests.getInsights(requestId);

export const getCurrentRoute = async (requestId: string) =>
  getReadingApi().requests.getCurrentRoute(requestId);

/** Fails with status 404 before a vehicle is assigned. */
export const getLastVehicleLocation = async (requestId: string) =>
  getReadingApi().requests.getVehicleLocation(requestId);

export const getVehicle = async (vehicleId: string) => getReadingApi().vehicles.get(vehicleId);

/** Answers the ride's one tip: another one than asked for when an earlier try had given it already. */
export const createTip = (requestId: string, tip: Tip): Promise<Tip> =>
  sendChange(
    async () => demandRecord(await getWritingApi().requests.postTip(requestId, tip), 'currency'),
    () => retrieveTip(requestId),
  );

/** Fails with status 404 when there is no tip. */
export const retrieveTip = async (requestId: string): Promise<Tip> =>
  demandRecord(await getReadingApi().requests.getTip(requestId), 'currency');

export const getTipPolicy = async (tipPolicyId: string) =>
  getReadingApi().tipPolicies.get(tipPolicyId);

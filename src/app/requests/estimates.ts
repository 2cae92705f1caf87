import type { TextAnswer } from '@/api-client/agent/textClient';
import { demandRecord } from '@/app/answers/demandRecord';
import { LyftConstants } from '@/app/configuration/LyftConstants';
import type { PartnerCost } from '@/domain/records/PartnerCost';
import { toMilliseconds } from '@/domain/time/units';
import { getReadingApi } from './getApi';
import { request } from './request';
import { READ_TIMEOUT } from './timeouts';

/** The services that can take a trip. */
export const estimateServices = async (query: object) =>
  demandRecord(await getReadingApi().estimates.getServices(query), 'services');

/** What one service offers for a trip. */
export const getBookingOptions = async (query: object) =>
  getReadingApi().estimates.getBookingOptions(query);

export const getEstimateScheduled = async (query: object) =>
  getReadingApi().estimates.getScheduled(query);

/** What the ride-hailing partner would charge. */
export const fetchLyftEstimates = async (
  query: Record<'start_lat' | 'start_lng' | 'end_lat' | 'end_lng', number>,
): Promise<TextAnswer<{ cost_estimates: PartnerCost[] }>> => {
  const { status, data } = await request().get(`${LyftConstants.LYFT_HOST}/api/costs`, {
    params: query,
    timeout: toMilliseconds(READ_TIMEOUT),
  });
  return { status, ...data };
};

/*
 * Asks which services can take a trip, when they can, and what they offer. Every call is a get, so
 * the details travel as query parameters. Only the booking options call takes an abort signal,
 * which lets a caller drop a request whose answer is no longer wanted.
 */
import { bodyOf } from '@/api-client/agent/answers';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';
import type { BookingOptions } from '@/domain/records/BookingOptions';
import type { EstimateService } from '@/domain/records/EstimateService';

export class EstimateResource {
  constructor(readonly agent: HttpAgent) {}

  /** The services that can take the trip. */
  getServices = async (params: object): Promise<{ services: EstimateService[] }> =>
    bodyOf(this.agent.get(`${Resources.Estimates}/services`, { params }));

  getNextAvailable = async (params: object): Promise<unknown> =>
    bodyOf(this.agent.get(`${Resources.Estimates}/nextAvailable`, { params }));

  /**
   * The path says request where the method says scheduled; EstimateOverrideResource pairs the two
   * in the same way.
   */
  getScheduled = async (params: object): Promise<unknown> =>
    bodyOf(this.agent.get(`${Resources.Estimates}/request`, { params }));

  /** What one service offers for the trip. */
  getBookingOptions = async (params: object, signal?: AbortSignal): Promise<BookingOptions> =>
    bodyOf(this.agent.get(`${Resources.Estimates}/bookingOptions`, { params, signal }));
}

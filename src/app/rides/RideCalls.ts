import type { ListPage } from '@/api-client/agent/ListPage';
import { pathSegment } from '@/api-client/agent/pathSegment';
import { demandRecord } from '@/app/answers/demandRecord';
import { isSameAnswer } from '@/app/answers/isSameAnswer';
import { readFailure } from '@/app/errors/readFailure';
import {
  isId,
  isList,
  isNumber,
  isPoint,
  isText,
  optional,
  recordWith,
} from '@/app/persistence/storedFields';
import { LegacyApiClient } from '@/app/requests/LegacyApiClient';
import { sendChange } from '@/app/requests/sendChange';
import { OrderDirection } from '@/domain/enumerations/OrderDirection';
import { Resources } from '@/domain/enumerations/Resources';
import type { Request } from '@/domain/records/Request';
import type { RequestBody } from '@/domain/records/RequestBody';
import { isOngoing } from './requestStatuses';

/** What the request store asks of the platform, in the name of one rider. */
export class RideCalls {
  constructor(private readonly token: string) {}

  /** Without a result when no answer comes. */
  async read(requestId: string): Promise<Request | undefined> {
    const answer = await LegacyApiClient.get<Request>(this.token, pathOf(requestId));
    return answer?.body.id ? answer.body : undefined;
  }

  /** As `read`, and null for a ride that is there no more. */
  async find(requestId: string): Promise<Request | null | undefined> {
    try {
      return await this.read(requestId);
    } catch (error) {
      if (readFailure(error).status === 404) return null;
      throw error;
    }
  }

  /** Without a result when no answer comes. */
  async list(query: object): Promise<Request[] | undefined> {
    const { Requests } = Resources;
    return (await LegacyApiClient.get<ListPage<Request>>(this.token, Requests, query))?.body.data;
  }

  book(body: RequestBody): Promise<Request> {
    return sendChange(
      async () =>
        rideOf(await LegacyApiClient.post<Request>(this.token, Resources.Requests, body, true)),
      async () => {
        const ride = (await this.findBooked([body.estimateId])).find(isOngoing);
        return ride && demandRecord(ride, isDrawable);
      },
    );
  }

  /** The rides booked at these estimates, in whatever state. Fails when no answer comes. */
  async findBooked(estimateIds: readonly string[]): Promise<Request[]> {
    const newestFirst = {
      orderBy: 'createdAt',
      orderDirection: OrderDirection.Descending,
      limit: 50,
    };
    const { Requests } = Resources;
    const answer = await LegacyApiClient.get<ListPage<Request>>(
      this.token,
      Requests,
      newestFirst,
      true,
    );
    const { data: newest } = demandRecord(answer?.body, 'data');
    return newest.filter(({ estimateId }) => estimateId && estimateIds.includes(estimateId));
  }

  change(requestId: string, changes: Partial<Request>): Promise<Request> {
    const path = pathOf(requestId);
    return sendChange(
      async () => rideOf(await LegacyApiClient.patch<Request>(this.token, path, changes, true)),
      async () => {
        const request = await this.read(requestId);
        return request && isChanged(request, changes) ? demandRecord(request, isDrawable) : null;
      },
    );
  }
}

/**
 * How a change was paid for says nothing: the ride keeps the means it was booked with. Riders
 * change lists alone, of which an empty one may be missing.
 */
export const isChanged = (request: Request, changes: Partial<Request>): boolean =>
  Object.entries(changes).every(
    ([key, value]) =>
      PAYMENT_FIELDS.includes(key) || isSameAnswer(request[key as keyof Request] ?? [], value),
  );
const PAYMENT_FIELDS = ['paymentMethodId', 'chargeId'];

const pathOf = (requestId: string) => `${Resources.Requests}/${pathSegment(requestId)}`;

const rideOf = (answer: { body: Request } | undefined): Request =>
  demandRecord(answer?.body, isDrawable);

/** Without these, neither home nor the ride's own screen can be drawn. */
export const isDrawable = recordWith({
  id: isId,
  status: isText,
  serviceBrand: recordWith({}),
  requestedPickupTs: isNumber,
  requestedPickupLocation: isPoint,
  requestedDropoffLocation: isPoint,
  estimatedPickupTime: recordWith({ ts: isNumber }),
  estimatedDropoffTime: recordWith({ ts: isNumber }),
  // The platform may leave out an empty list.
  riders: optional(isList),
  accessibilityFeatures: optional(isList),
  fare: recordWith({ total: isNumber, currency: isText }),
});

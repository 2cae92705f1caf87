import type { ListPage } from '@/api-client/agent/ListPage';
import { pathSegment } from '@/api-client/agent/pathSegment';
import { isSameAnswer } from '@/app/answers/isSameAnswer';
import { readFailure } from '@/app/errors/readFailure';
import { LegacyApiClient } from '@/app/requests/LegacyApiClient';
import { OrderDirection } from '@/domain/enumerations/OrderDirection';
import { Resources } from '@/domain/enumerations/Resources';
import type { Request } from '@/domain/records/Request';
import type { RequestBody } from '@/domain/records/RequestBody';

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

  async book(body: RequestBody): Promise<Request> {
    return bodyOf(await LegacyApiClient.post<Request>(this.token, Resources.Requests, body, true));
  }

  /** The ride that a booking led to, or null. Fails when no answer comes. */
  async findBooked({ estimateId }: RequestBody): Promise<Request | null> {
    const newestFirst = { orderBy: 'createdAt', orderDirection: OrderDirection.Descending };
    const { data } = bodyOf(
      await LegacyApiClient.get<ListPage<Request>>(
        this.token,
        Resources.Requests,
        newestFirst,
        true,
      ),
    );
    return data.find((request) => request.estimateId === estimateId) ?? null;
  }

  /** When the answer gets lost, the ride itself tells whether the change was made. */
  async change(requestId: string, changes: Partial<Request>): Promise<Request> {
    const path = pathOf(requestId);
    try {
      return bodyOf(await LegacyApiClient.patch<Request>(this.token, path, changes, true));
    } catch (error) {
      if (!isOutcomeUnknown(error)) throw error;
      const request = await this.read(requestId).catch(() => undefined);
      const isMade = request && isSameAnswer({ ...request, ...changes }, request);
      if (!isMade) throw error;
      return request;
    }
  }
}

/** Whether a failed change may have been made all the same. */
export function isOutcomeUnknown(error: unknown): boolean {
  const { status } = readFailure(error);
  if (status !== undefined) return status >= 500;
  return error instanceof Error && 'request' in error;
}

const pathOf = (requestId: string) => `${Resources.Requests}/${pathSegment(requestId)}`;

/** Calls that fail aloud always have an answer. */
function bodyOf<T>(answer: { body: T } | undefined): T {
  if (!answer) throw new Error('The platform gave no answer');
  return answer.body;
}

import { AllPageFetcher } from './AllPageFetcher';
import { bodyOf } from './answers';
import type { HttpAgent } from './HttpAgentBuilder';
import type { ListPage, ListQuery } from './ListPage';
import { pathSegment } from './pathSegment';

/**
 * Builds the five calls that nearly every resource of the platform answers. A resource class keeps those it
 * offers as properties, and writes its further calls as properties too: callers may pass any of them on.
 */
export class GenericResource {
  readonly allPageFetcher: AllPageFetcher;

  constructor(
    /** Path below the host's "/v1/". */
    readonly resource: string,
    readonly agent: HttpAgent,
  ) {
    this.allPageFetcher = new AllPageFetcher(agent);
  }

  buildGet<T = unknown>() {
    return async (id: string): Promise<T> => bodyOf(this.agent.get<T>(this.pathOf(id)));
  }

  buildList<T = unknown>() {
    return async <Query extends ListQuery & object>(
      params: Query,
      fetchAll = false,
    ): Promise<ListPage<T>> => {
      if (params.ids?.length === 0)
        return { data: [], total: 0, limit: params.limit ?? 50, skip: params.skip ?? 0 };
      return this.listAt(this.resource, params, fetchAll);
    };
  }

  buildPatch<T = unknown>() {
    return async (id: string, body: object): Promise<T> =>
      bodyOf(this.agent.patch<T>(this.pathOf(id), body));
  }

  buildPost<T = unknown>() {
    return async (body: object): Promise<T> => bodyOf(this.agent.post<T>(this.resource, body));
  }

  buildDel<T = unknown>() {
    return async (id: string): Promise<T> => bodyOf(this.agent.delete<T>(this.pathOf(id)));
  }

  /** One page, or every record as one page. */
  protected async listAt<T>(
    path: string,
    params: object | undefined,
    fetchAll: boolean,
  ): Promise<ListPage<T>> {
    if (!fetchAll) return bodyOf(this.agent.get<ListPage<T>>(path, { params }));

    const data = await this.allPageFetcher.fetch<T>(path, params);
    return { data, total: data.length, limit: data.length, skip: 0 };
  }

  /** Path of one record, or of a part of it. */
  protected pathOf(id: string, part?: string): string {
    const path = `${this.resource}/${pathSegment(id)}`;
    return part ? `${path}/${part}` : path;
  }
}

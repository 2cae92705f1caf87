import { OrderDirection } from '@/domain/enumerations/OrderDirection';
import { bodyOf } from './answers';
import type { HttpAgent } from './HttpAgentBuilder';
import type { ListPage } from './ListPage';
import { readAllPages } from './readAllPages';

export class AllPageFetcher {
  constructor(readonly agent: HttpAgent) {}

  /** Every record of a list, oldest first unless `params` order otherwise. */
  async fetch<T = unknown>(path: string, params?: object): Promise<T[]> {
    const order = { orderBy: 'createdAt', orderDirection: OrderDirection.Ascending };
    return readAllPages((skip) =>
      bodyOf(this.agent.get<ListPage<T>>(path, { params: { ...order, ...params, skip } })),
    );
  }
}

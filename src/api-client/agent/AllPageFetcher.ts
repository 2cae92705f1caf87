import { OrderDirection } from '@/domain/enumerations/OrderDirection';
import type { HttpAgent } from './HttpAgentBuilder';
import type { ListPage } from './ListPage';

export class AllPageFetcher {
  constructor(readonly agent: HttpAgent) {}

  /** Every record of a list, oldest first unless `params` order otherwise. */
  async fetch<T = unknown>(path: string, params?: object): Promise<T[]> {
    const records: T[] = [];
    for (;;) {
      const { data: page } = await this.agent.get<ListPage<T>>(path, {
        params: {
          orderBy: 'createdAt',
          orderDirection: OrderDirection.Ascending,
          ...params,
          skip: records.length,
        },
      });
      records.push(...page.data);
      // Records may vanish while the pages come in: then the total is never reached.
      if (records.length >= page.total || page.data.length === 0) return records;
    }
  }
}

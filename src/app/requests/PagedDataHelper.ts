import type { ListPage } from '@/api-client/agent/ListPage';
import { demandRecord } from '@/app/answers/demandRecord';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { LegacyApiClient } from './LegacyApiClient';

export const PAGE_LIMIT = 50;

export class PagedDataHelper {
  /** One page, as the query asks for it. */
  static async getData<T = unknown>(
    resource: string,
    token: string | null | undefined,
    query: object,
  ): Promise<ListPage<T> | undefined> {
    const answer = await LegacyApiClient.get<ListPage<T>>(token, resource, query, true);
    return answer?.body;
  }

  /** Every record that matches. The list ends early when the rider signs out meanwhile. */
  static async getDataWithPagination<T = unknown>(resource: string, query: object): Promise<T[]> {
    const isCurrent = AuthenticatorHelper.beginSession();
    const token = AuthenticatorHelper.userOrgToken;
    const records: T[] = [];
    let isFull = !!token;
    for (let skip = 0; isFull && isCurrent(); skip += PAGE_LIMIT) {
      const page = await PagedDataHelper.getData<T>(resource, token, {
        ...query,
        limit: PAGE_LIMIT,
        skip,
      });
      const { data } = demandRecord(page, 'data');
      records.push(...data);
      isFull = data.length === PAGE_LIMIT;
    }
    return records;
  }
}

import type { ListPage } from '@/api-client/agent/ListPage';
import { NO_PAGE, readAllPages } from '@/api-client/agent/readAllPages';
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
    return readAllPages<T>(async (skip) => {
      if (!token || !isCurrent()) return NO_PAGE;

      const limits = { limit: PAGE_LIMIT, skip };
      const page = await PagedDataHelper.getData<T>(resource, token, { ...query, ...limits });
      const { data } = demandRecord(page, 'data');
      // These lists end with the first page that isn't full, whatever total they tell.
      return { data, total: data.length === PAGE_LIMIT ? Infinity : 0 };
    });
  }
}

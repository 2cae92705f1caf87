import type { ListPage } from '@/api-client/agent/ListPage';
import { NO_PAGE, readAllPages } from '@/api-client/agent/readAllPages';
import { demandRecord } from '@/app/answers/demandRecord';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { LegacyApiClient } from './LegacyApiClient';

/**
 * The whole list, in pages as the platform cuts them. Nothing when it can't be reached, or when the
 * rider signs out meanwhile.
 */
export async function listAll<Row>(
  resource: string,
  query: object,
): Promise<{ data: Row[] } | undefined> {
  const token = AuthenticatorHelper.userOrgToken;
  if (!token) return undefined;

  const isCurrent = AuthenticatorHelper.beginSession();
  let isWhole = true;
  const data = await readAllPages<Row>(async (skip) => {
    const answer = await LegacyApiClient.get<ListPage<Row>>(token, resource, {
      ...query,
      ...(skip > 0 && { skip }),
    });
    isWhole = !!answer && isCurrent();
    return answer && isWhole ? demandRecord(answer.body, 'data') : NO_PAGE;
  });
  return isWhole ? { data } : undefined;
}

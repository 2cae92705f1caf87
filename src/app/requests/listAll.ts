import type { ListPage } from '@/api-client/agent/ListPage';
import { demandRecord } from '@/app/answers/demandRecord';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { LegacyApiClient } from './LegacyApiClient';

/**
 * Page after page, while the platform tells of more. Nothing when it can't be reached, or when the
 * rider signs out meanwhile.
 */
export async function listAll<Row>(
  resource: string,
  query: object,
): Promise<{ data: Row[] } | undefined> {
  const token = AuthenticatorHelper.userOrgToken;
  if (!token) return undefined;

  const isCurrent = AuthenticatorHelper.beginSession();
  const rows: Row[] = [];
  for (;;) {
    const answer = await LegacyApiClient.get<ListPage<Row>>(token, resource, {
      ...query,
      ...(rows.length > 0 && { skip: rows.length }),
    });
    if (!answer || !isCurrent()) return undefined;

    const { data, total } = demandRecord(answer.body, 'data');
    rows.push(...data);
    if (data.length === 0 || !(total > rows.length)) return { data: rows };
  }
}

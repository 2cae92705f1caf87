import { VantorClientBuilder } from '@/app/clients/VantorClientBuilder';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Case, CaseStatus, CaseType } from '@/domain/records/Case';
import { READ_TIMEOUT } from './timeouts';

export interface RiderCases {
  cases: readonly Case[];
  caseTypes: readonly CaseType[];
  caseStatuses: readonly CaseStatus[];
}

/** The rider's cases with the organisation, oldest first, and what their types and states are called. */
export async function getRiderCases(): Promise<RiderCases> {
  const client = VantorClientBuilder.build({ timeoutSeconds: READ_TIMEOUT });
  const userId = AuthenticatorHelper.userId ?? undefined;
  const { data: cases } = await client.cases.list({ userId }, true);

  const typeIds = distinct(cases.map(({ caseTypeId }) => caseTypeId));
  const statusIds = distinct(cases.map(({ statusId }) => statusId));
  const { data: caseTypes } = await client.caseTypes.list({ ids: typeIds }, true);
  const { data: caseStatuses } = await client.caseStatuses.list({ ids: statusIds }, true);
  return { cases, caseTypes, caseStatuses };
}

const distinct = (ids: string[]): string[] => [...new Set(ids)];

import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Case, CaseStatus, CaseType } from '@/domain/records/Case';
import type { Organization } from '@/domain/records/Organization';
import { getCaseRows } from './getCaseRows';

/** 23:30 on the 5th of March 2024 in Vancouver, the 6th in Europe. */
const LATE = 1709710200;
const aCase = (id: string, createdAt = LATE, caseTypeId = 'lost', statusId = 'open') =>
  ({ id, createdAt, caseTypeId, statusId }) as Case;

test('the newest case comes first, dated and named for riders, and an unknown type hides none', () => {
  AuthenticatorHelper.organization = { timezone: 'America/Vancouver' } as Organization;
  const rows = getCaseRows({
    cases: [
      aCase('a'),
      aCase('b'),
      aCase('c', LATE - 86_400, 'gone', 'gone'),
      aCase('d', 0, 'own'),
    ],
    caseTypes: [
      { id: 'lost', name: 'LOST', riderInterfaceName: ' Lost property ' },
      { id: 'own', name: ' Plain ', riderInterfaceName: null },
    ] as CaseType[],
    caseStatuses: [
      { id: 'open', label: 'Triage', riderInterfaceLabel: null, theme: 'red' },
    ] as CaseStatus[],
  });

  expect(rows.map(({ id, name }) => [id, name])).toEqual([
    ['b', 'Lost property'],
    ['a', 'Lost property'],
    ['c', ''],
    ['d', 'Plain'],
  ]);
  expect(rows[0]).toMatchObject({
    createdAt: 'Tue, March 5, 2024',
    status: 'Triage',
    theme: 'red',
  });
});

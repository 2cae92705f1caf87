import type { RiderCases } from '@/app/requests/cases';
import { formatDayAccordingToOrg } from '@/app/time/organizationTime';
import type { CaseStatusTheme } from '@/domain/enumerations/CaseStatusTheme';

export interface CaseRow {
  id: string;
  createdAt: string;
  name: string;
  /** Empty when the platform doesn't tell the state. */
  status: string;
  theme?: CaseStatusTheme;
}

/** Newest first. What the platform doesn't tell of a case stays empty, and hides no other case. */
export function getCaseRows({ cases, caseTypes, caseStatuses }: RiderCases): CaseRow[] {
  const types = new Map(caseTypes.map((type) => [type.id, type]));
  const statuses = new Map(caseStatuses.map((status) => [status.id, status]));

  return [...cases]
    .sort((a, b) => a.createdAt - b.createdAt)
    .reverse()
    .map(({ id, createdAt, caseTypeId, statusId }) => {
      const type = types.get(caseTypeId);
      const status = statuses.get(statusId);
      return {
        id,
        createdAt: formatDayAccordingToOrg(createdAt, 'ddd, LL'),
        name: (type?.riderInterfaceName ?? type?.name ?? '').trim(),
        status: (status?.riderInterfaceLabel ?? status?.label ?? '').trim(),
        theme: status?.theme,
      };
    });
}

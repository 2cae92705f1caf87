import type { CaseStatusTheme } from '@/domain/enumerations/CaseStatusTheme';

export type Case = {
  id: string;
  userId: string;
  caseTypeId: string;
  statusId: string;
  createdAt: number;
};

/** The rider's app prefers the names meant for riders, in types as in statuses. */
export type CaseType = {
  id: string;
  name: string;
  riderInterfaceName: string | null;
  riderInterfaceVisibility: boolean;
};

export type CaseStatus = {
  id: string;
  label: string;
  riderInterfaceLabel: string | null;
  theme: CaseStatusTheme;
};

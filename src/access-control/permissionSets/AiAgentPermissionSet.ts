import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const AiAgentPermissionSet = {
  View: 'ai_agent_view',
  Write: 'ai_agent_write',
} as const;
export type AiAgentPermissionSet = (typeof AiAgentPermissionSet)[keyof typeof AiAgentPermissionSet];

export const aiAgentPermissionSetGrouping: PermissionSetGrouping<AiAgentPermissionSet> = {
  key: PermissionSetGroupingKey.AiAgent,
  active: lookupTable({
    [AiAgentPermissionSet.View]: [PermissionType.GET_ANY_AI_AGENT],
    [AiAgentPermissionSet.Write]: [PermissionType.WRITE_ANY_AI_AGENT],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};

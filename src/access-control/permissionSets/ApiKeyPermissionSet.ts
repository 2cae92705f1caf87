import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';
import { ReviewPermissionSet, reviewPermissionSetGrouping } from './ReviewPermissionSet';

export const ApiKeyPermissionSet = {
  View: 'api_key_view',
  Write: 'api_key_write',
  Delete: 'api_key_delete',
  KeyUser: 'api_key_user',
} as const;
export type ApiKeyPermissionSet = (typeof ApiKeyPermissionSet)[keyof typeof ApiKeyPermissionSet];

export const apiKeyPermissionSetGrouping: PermissionSetGrouping<ApiKeyPermissionSet> = {
  key: PermissionSetGroupingKey.ApiKey,
  active: lookupTable({
    [ApiKeyPermissionSet.View]: [PermissionType.GET_ANY_API_KEY],
    [ApiKeyPermissionSet.Write]: [PermissionType.WRITE_ANY_API_KEY],
    [ApiKeyPermissionSet.Delete]: [PermissionType.DELETE_ANY_API_KEY],
    [ApiKeyPermissionSet.KeyUser]: [
      ...reviewPermissionSetGrouping.active[ReviewPermissionSet.New],
      PermissionType.POST_DOPS_COMPLETE_SLOT,
      PermissionType.POST_DOPS_COMPLETE_DUTY,
      PermissionType.POST_ANY_DUTY_AV_STATE,
      PermissionType.POST_ANY_DUTY_VL,
      PermissionType.TESTING_API_ACCESS,
      PermissionType.GENERATE_OWN_USER_ORG_TOKENS,
      PermissionType.GENERATE_ANY_USER_ORG_TOKENS,
    ],
  }),
  deprecated: [],
  unAssignablePermissionSets: [ApiKeyPermissionSet.KeyUser],
};

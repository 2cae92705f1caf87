import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const AnnouncementPermissionSet = {
  View: 'announcement_view',
  Write: 'announcement_write',
} as const;
export type AnnouncementPermissionSet =
  (typeof AnnouncementPermissionSet)[keyof typeof AnnouncementPermissionSet];

export const announcementPermissionSetGrouping: PermissionSetGrouping<AnnouncementPermissionSet> = {
  key: PermissionSetGroupingKey.Announcement,
  active: lookupTable({
    [AnnouncementPermissionSet.View]: [
      PermissionType.GET_ANY_ANNOUNCEMENT,
      PermissionType.LIST_ACTIVE_ANNOUNCEMENT,
    ],
    [AnnouncementPermissionSet.Write]: [PermissionType.WRITE_ANY_ANNOUNCEMENT],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};

/*
 * Defines a single view set for devices and the permission it grants.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const DevicePermissionSet = {
  View: 'device_view',
} as const;
export type DevicePermissionSet = (typeof DevicePermissionSet)[keyof typeof DevicePermissionSet];

/**
 * View grants only the LIST permission over any device. The LIST, WRITE and DELETE permissions for
 * a user's own devices are granted by the driver set instead.
 */
export const devicePermissionSetGrouping: PermissionSetGrouping<DevicePermissionSet> = {
  key: PermissionSetGroupingKey.Device,
  active: lookupTable({
    [DevicePermissionSet.View]: [PermissionType.LIST_ANY_DEVICE],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};

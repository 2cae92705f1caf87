/*
 * Defines the single permission set of the Plenro area and the grouping that carries it into the
 * shared tables. The id constant supplies both the union type and the computed key under `active`,
 * so the id string is written only once. The grouping takes effect through
 * `permissionSetGroupings`, where its one entry is merged with those of the other areas.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

/**
 * `as const` keeps the value as the literal `'plenro_access'`. Without it the type derived from
 * this object would widen to `string`, and the grouping would no longer be tied to the known ids.
 */
export const PlenroPermissionSet = {
  Access: 'plenro_access',
} as const;
/**
 * Shares its name with the constant, so one import serves as value and as type.
 */
export type PlenroPermissionSet = (typeof PlenroPermissionSet)[keyof typeof PlenroPermissionSet];

/**
 * Access here is all or nothing: reading, writing and deleting projects, services, zones, fleets
 * and stops come together under one id. Splitting off a read-only set would need a new id and an
 * `active` entry of its own. Fixed routes are the exception to the usual trio, as they are created
 * through the GTFS permission.
 */
export const plenroPermissionSetGrouping: PermissionSetGrouping<PlenroPermissionSet> = {
  key: PermissionSetGroupingKey.Plenro,
  active: lookupTable({
    [PlenroPermissionSet.Access]: [
      PermissionType.GET_ANY_PROJECT,
      PermissionType.WRITE_ANY_PROJECT,
      PermissionType.DELETE_ANY_PROJECT,
      PermissionType.GET_ANY_PLENRO_SERVICE,
      PermissionType.POST_ANY_PLENRO_SERVICE,
      PermissionType.PATCH_ANY_PLENRO_SERVICE,
      PermissionType.DELETE_ANY_PLENRO_SERVICE,
      PermissionType.GET_ANY_PLENRO_ZONE,
      PermissionType.POST_ANY_PLENRO_ZONE,
      PermissionType.PATCH_ANY_PLENRO_ZONE,
      PermissionType.DELETE_ANY_PLENRO_ZONE,
      PermissionType.GET_KPI_PREDICTION,
      PermissionType.GET_SAMPLE_TRIPS,
      PermissionType.POST_ZONE_SUMMARY,
      PermissionType.POST_ROI_CALCULATION,
      PermissionType.GET_ANY_DATASET,
      PermissionType.LIST_ANY_DATASET_HEATMAP_POINTS,
      PermissionType.LIST_ANY_DATASET_POINTS,
      PermissionType.LIST_ANY_DATASET_POLYGON,
      PermissionType.POST_ANY_DATASET_POLYGON,
      PermissionType.GET_ANY_DEMAND_SEGMENT,
      PermissionType.WRITE_ANY_DEMAND_SEGMENT,
      PermissionType.DELETE_ANY_DEMAND_SEGMENT,
      PermissionType.LIST_ANY_GTFS_FILES,
      PermissionType.POST_ANY_PLENRO_FIXED_ROUTE_GTFS,
      PermissionType.GET_ANY_PLENRO_FIXED_ROUTE,
      PermissionType.DELETE_ANY_PLENRO_FIXED_ROUTE,
      PermissionType.GET_ANY_PLENRO_FIXED_ROUTE_STOP,
      PermissionType.GET_ANY_PLENRO_FIXED_ROUTE_STOP_CONNECTION,
      PermissionType.GET_ANY_PLENRO_FLEET,
      PermissionType.WRITE_ANY_PLENRO_FLEET,
      PermissionType.DELETE_ANY_PLENRO_FLEET,
      PermissionType.WRITE_ANY_PLENRO_SERVICE_FLEET,
      PermissionType.LIST_ANY_PLENRO_SERVICE_FLEET,
      PermissionType.DELETE_ANY_PLENRO_SERVICE_FLEET,
      PermissionType.GET_ANY_PLENRO_STOP,
      PermissionType.POST_ANY_PLENRO_STOP,
      PermissionType.PATCH_ANY_PLENRO_STOP,
      PermissionType.DELETE_ANY_PLENRO_STOP,
      PermissionType.LIST_ANY_HISTORIC_TRIP_DATASET,
      PermissionType.POST_ANY_HISTORIC_TRIP_DATASET,
      PermissionType.DELETE_ANY_HISTORIC_TRIP_DATASET,
    ],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};

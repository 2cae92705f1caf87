/*
 * Separates looking at simulation results, deleting them and running new simulations into three
 * sets of one grouping.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const SimulationPermissionSet = {
  View: 'simulation_view',
  DeleteResults: 'simulation_delete_results',
  New: 'simulation_new',
} as const;
/**
 * Union of the three ids, taken from the values of the constant.
 */
export type SimulationPermissionSet =
  (typeof SimulationPermissionSet)[keyof typeof SimulationPermissionSet];

/**
 * `New` joins previewing, posting and writing results, so the steps of a run are granted together.
 * It holds no `GET` permission; reading results comes from `View`.
 */
export const simulationPermissionSetGrouping: PermissionSetGrouping<SimulationPermissionSet> = {
  key: PermissionSetGroupingKey.Simulation,
  active: lookupTable({
    [SimulationPermissionSet.View]: [PermissionType.GET_ANY_SIMULATION_RESULT],
    [SimulationPermissionSet.DeleteResults]: [PermissionType.DELETE_ANY_SIMULATION_RESULT],
    [SimulationPermissionSet.New]: [
      PermissionType.PREVIEW_ANY_SIMULATION,
      PermissionType.POST_ANY_SIMULATION,
      PermissionType.WRITE_ANY_SIMULATION_RESULT,
    ],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};

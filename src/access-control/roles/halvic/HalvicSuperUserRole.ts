/*
 * Derives its role from AdministratorRole by leaving out three set ids, so other changes to that
 * role carry over.
 */
import { AdminUserPermissionSet } from '@/access-control/permissionSets/AdminUserPermissionSet';
import { AdministratorRole } from '@/access-control/roles/AdministratorRole';
import type { RBACRole } from '@/access-control/roles/RBACRole';

/**
 * Matched against whole entries before conversion; afterwards the set ids are gone and there would
 * be nothing to compare.
 */
const excluded = new Set<string>([
  AdminUserPermissionSet.New,
  AdminUserPermissionSet.Delete,
  AdminUserPermissionSet.Import,
]);

/** An administrator who can't add or remove administrators. */
export const HalvicSuperUserRole: RBACRole = AdministratorRole.filter(
  (entry) => !excluded.has(entry),
);

/*
 * Resolves a role's entries to a flat list of permissions, which PermissionMap does for all roles
 * while it loads.
 */
import { PermissionSets } from '@/access-control/permissionSets/PermissionSets';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import { UnexpectedError } from '@/domain/errors/otherErrors';
import type { RBACRole } from './RBACRole';

/** Every permission that the role grants, as often as its entries bring it. */
export function convertRBACRoleToPermissionType(role: RBACRole): PermissionType[] {
  // flatMap accepts a single value or an array from the callback, so both kinds of entry end up in
  // one flat list, in the order of the role. An empty role gives an empty list.
  return role.flatMap((entry) => {
    // Single permissions are tried first, so a string that was both a permission and a set id
    // would count as the permission.
    if (isValueInEnum(PermissionType, entry)) {
      return entry;
    }
    const permissions = PermissionSets[entry];
    // A set with no permissions is an empty array, which is truthy: it passes and adds nothing.
    // Just an id without a set throws.
    if (!permissions) {
      throw new UnexpectedError('Neither a permission nor a permission set', { entry });
    }
    return permissions;
  });
}

/**
 * Compares with the values of the enumeration, not its keys. As a const it isn't hoisted like the
 * function above, so this module must have finished loading before the first conversion; an import
 * cycle that converts a role earlier would throw.
 */
const isValueInEnum = <Value extends string>(
  enumeration: Record<string, Value>,
  value: string,
): value is Value => Object.values<string>(enumeration).includes(value);

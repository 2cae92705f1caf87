import * as Catalogue from './PermissionsIndex';
import type { PermissionSetGrouping } from './permissionSets/PermissionSetGrouping';

const {
  DeprecatedPermissionTypes,
  OAuthScope,
  OAuthScopePermissionMap,
  PermissionGroupings,
  PermissionMap,
  PermissionSetGroupingKey,
  PermissionSets,
  PermissionType,
  UnAssignablePermissionSets,
  permissionSetGroupings,
} = Catalogue;

const published: Record<string, unknown> = { ...Catalogue };
const identifiers: string[] = Object.values(PermissionType);

describe('permissions', () => {
  test('609 names stand for 607 values, none of them deprecated', () => {
    expect(identifiers).toHaveLength(609);
    expect(new Set(identifiers).size).toBe(607);
    expect(DeprecatedPermissionTypes).toHaveLength(124);
    expect(DeprecatedPermissionTypes.filter((old) => identifiers.includes(old))).toEqual([]);
  });

  test('five values differ from their names', () => {
    expect(Object.entries(PermissionType).filter(([name, value]) => name !== value)).toEqual([
      ['GET_OWN_LAST_REQUEST_VL', 'GET_OWN_REQUEST_VL'],
      ['GET_ANY_LAST_REQUEST_VL', 'GET_ANY_REQUEST_VL'],
      ['PATCH_OWN_RIDER', 'GET_OWN_RIDER'],
      ['GET_ANY_EXTERNAL_DISPATCH_RIDE', 'POST_ANY_EXTERNAL_DISPATCH_ESTIMATE'],
      ['DELETE_ALL_USER_FLEET_AGREEMENT', 'DELETE_All_USER_FLEET_AGREEMENT'],
    ]);
  });
});

describe('permission sets', () => {
  test.each(Object.values(PermissionSetGroupingKey))('%s publishes each of its sets', (key) => {
    const recordName = `${key.charAt(0).toLowerCase()}${key.slice(1)}PermissionSetGrouping`;
    const grouping = published[recordName] as PermissionSetGrouping;
    const setIds = Object.values(published[`${key}PermissionSet`] as Record<string, string>);
    expect(grouping).toMatchObject({ key, deprecated: [] });
    expect(Object.keys(grouping.active).sort()).toEqual(setIds.sort());
  });

  test('189 sets are found by their ids, those of the Nylas grants last', () => {
    const setIds = Object.keys(PermissionSets);
    expect(setIds).toHaveLength(189);
    expect(setIds.slice(-6)).toEqual([
      'workflow_delete',
      'nylas_admin_grant_auth',
      'nylas_admin_grant_view',
      'nylas_admin_grant_view_own',
      'nylas_admin_grant_write',
      'nylas_admin_grant_write_own',
    ]);
    expect(permissionSetGroupings).toHaveLength(56);
    expect(permissionSetGroupings[26]?.key).toBe(PermissionSetGroupingKey.Rider);
  });

  test('eight sets are not given one by one', () => {
    expect(UnAssignablePermissionSets).toEqual([
      'api_key_user',
      'case_submit_own',
      'case_view_own',
      'driver',
      'rider',
      'request_manual_intervention_sales_info',
      'user_own_rider',
      'user_own_driver',
    ]);
  });

  test.each([
    ['api_key_user', 8, 'POST_ANY_REVIEW', 'GENERATE_ANY_USER_ORG_TOKENS'],
    ['driver', 62, 'GET_OWN_ORGANIZATION', 'GET_ANY_FILE'],
    ['rider', 106, 'GET_OWN_ORGANIZATION', 'WRITE_OWN_TICKET_INSTANCE'],
    ['group_write_membership', 6, 'POST_ANY_GROUP_MEMBERSHIP', 'DELETE_OWN_GROUP_MEMBERSHIP'],
    ['vehicle_manage_inspection', 13, 'WRITE_ANY_VEHICLE_INSPECTION', 'LIST_ANY_CUSTOM_FIELD'],
  ])('%s grants %i permissions, repeats included', (setId, length, first, last) => {
    const granted = PermissionSets[setId];
    expect(granted).toHaveLength(length);
    expect([granted?.[0], granted?.at(-1)]).toEqual([first, last]);
  });
});

test('a scope to read lets an app change nothing, and one to write lets it read nothing', () => {
  const scopes = Object.entries(OAuthScopePermissionMap);
  expect(scopes.map(([scope]) => scope)).toEqual(Object.values(OAuthScope));
  expect(scopes).toHaveLength(65);
  for (const [scope, granted] of scopes) {
    const reads = granted.map((permission) => /^(GET|LIST|RECEIVE)_/.test(permission));
    expect({ scope, reads: [...new Set(reads)] }).toEqual({
      scope,
      reads: [scope.endsWith(':read')],
    });
  }
});

test('the bundle of super-admin permissions has 65 members', () => {
  expect(new Set(PermissionGroupings.superAdminPermissions).size).toBe(65);
});

test.each(['PermissionSets', 'PermissionMap', 'RBACPermissionMap', 'OAuthScopePermissionMap'])(
  '%s finds nothing under a name that every object has',
  (table) => {
    expect(published[table]).not.toHaveProperty('constructor');
  },
);

test('a program that gives one rider more does not give it to all riders', () => {
  const granted = PermissionMap.rider as string[];
  expect(() => granted.push(PermissionType.ROOT_ADMIN_ONLY)).toThrow(TypeError);
});

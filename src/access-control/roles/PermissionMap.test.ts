/*
 * Pins the two role maps against each other: RBACPermissionMap lists the entries of a role, and
 * PermissionMap the permissions those entries expand to. Repeats count as well as content, so
 * removing a duplicate from a role list fails here.
 */
import { convertRBACRoleToPermissionType } from './convertRBACRoleToPermissionType';
import { PermissionMap, RBACPermissionMap } from './PermissionMap';

/**
 * Matches whole entries only; an undefined list counts as empty and gives 0.
 */
const count = (list: readonly string[] = [], text: string) =>
  list.filter((entry) => entry === text).length;

// Each row holds the role, its total entries and its distinct entries; the order of the roles is
// compared too.
test('each role is made of as many entries as the platform gives it, in the platform’s order', () => {
  const sizes = Object.entries(RBACPermissionMap).map(([role, entries]) => [
    role,
    entries.length,
    new Set(entries).size,
  ]);
  expect(sizes).toEqual([
    ['administrator', 293, 177],
    ['scheduler', 47, 47],
    ['bookingAgent', 69, 69],
    ['operationsManager', 136, 97],
    ['financeManager', 40, 40],
    ['servicePlanner', 21, 21],
    ['accessToKelmarReports', 15, 15],
    ['accessToVantorReports', 16, 16],
    ['accessToAnalytics', 12, 12],
    ['accessToPlenro', 12, 12],
    ['accessToVantor', 47, 46],
    ['developer', 177, 110],
    ['rootSuperAdmin', 73, 72],
    ['siteReliabilityEngineer', 67, 67],
    ['engineeringLead', 68, 68],
    ['partnerSuccess', 68, 68],
    ['defaultSuperAdmin', 58, 58],
    ['testingSuperAdmin', 10, 10],
    ['driver', 1, 1],
    ['rider', 1, 1],
    ['userOnlyToken', 6, 6],
    ['halvicCallCenter', 53, 53],
    ['halvicOffice', 78, 78],
    ['halvicReadOnly', 39, 39],
    ['halvicServiceCoordinator', 64, 64],
    ['halvicServiceProvider', 59, 59],
    ['halvicSuperUser', 290, 174],
  ]);
});

// halvicSuperUser lacks the new, delete and import entries for admin users, in line with its sizes
// of 290 and 174 against administrator's 293 and 177.
test.each([
  ['administrator', 'rider', 6],
  ['administrator', 'admin_user_view', 6],
  ['administrator', 'kelmar_use_portal', 5],
  ['operationsManager', 'rider', 3],
  ['operationsManager', 'request_rematch', 2],
  ['developer', 'rider', 5],
  ['accessToVantorReports', 'rider', 0],
  ['accessToVantor', 'nylas_admin_grant_view', 2],
  ['halvicSuperUser', 'admin_user_view', 6],
  ['halvicSuperUser', 'admin_user_edit', 1],
  ['halvicSuperUser', 'admin_user_new', 0],
  ['halvicSuperUser', 'admin_user_delete', 0],
  ['halvicSuperUser', 'admin_user_import', 0],
])('%s contains %s %i times', (role, entry, times) => {
  expect(count(RBACPermissionMap[role], entry)).toBe(times);
});

// Expansion keeps repeats: rider is one entry but yields 106 permissions, 102 of them distinct.
// rootSuperAdmin is equal in both maps because its entries come through expansion unchanged.
test('a role grants what its sets grant, as often as they do', () => {
  expect(Object.keys(PermissionMap)).toEqual(Object.keys(RBACPermissionMap));
  expect(PermissionMap.rider).toHaveLength(106);
  expect(new Set(PermissionMap.rider).size).toBe(102);
  expect(count(PermissionMap.accessToVantor, 'GET_ANY_NYLAS_ADMIN_GRANT')).toBe(2);
  expect(PermissionMap.rootSuperAdmin).toEqual(RBACPermissionMap.rootSuperAdmin);
});

// A name that is already a permission passes through as it is. Plain objects inherit
// 'constructor', so a lookup that also accepted inherited keys would wrongly find it.
test('a role with an unknown entry is refused, not cut short', () => {
  expect(convertRBACRoleToPermissionType(['GET_ANY_REQUEST_VL'])).toEqual(['GET_ANY_REQUEST_VL']);
  expect(() => convertRBACRoleToPermissionType(['GET_ANY_LAST_REQUEST_VL'])).toThrow();
  expect(() => convertRBACRoleToPermissionType(['constructor'])).toThrow();
});

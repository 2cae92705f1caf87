/*
 * Checks which request each method sends and what it completes with, for the whole client and the
 * staff client. A local server records the calls and answers them all with the same page, under a
 * status that the tests can change. The first table covers the usual calls of each resource, the
 * second the special ones, and the last tests cover whole lists, a file upload and missing routing
 * data. The server and both clients live for the whole file, so the status and the recorded calls
 * are reset before each test.
 */
import type { GenericResource } from '@/api-client/agent/GenericResource';
import { type RecordingServer, startRecordingServer } from '../../../test/recordingServer';
import { SuperAdminApiClient } from './SuperAdminApiClient';
import { WholeApiClient } from './WholeApiClient';

/**
 * The total equals the number of records, so the first page is already the whole list and fetching
 * it whole takes one request. Calls that are no lists get this page too, as the tests compare only
 * what arrives with what was sent.
 */
const page = { data: ['first', 'second'], total: 2 };
/**
 * Serves both as a JSON body and as query parameters: a POST shows it as {"a":1}, a GET as ?a=1.
 */
const body = { a: 1 };

let server: RecordingServer;
/**
 * Shared between the tests and the server's answer below, which makes it the one means of
 * provoking a failure.
 */
let status: number;
let client: WholeApiClient;
let staff: SuperAdminApiClient;

beforeAll(async () => {
  // The function reads status at each call, not when the server starts, when it is still
  // undefined. A test can therefore change it halfway and the next answer follows.
  server = await startRecordingServer(() => ({ status, body: JSON.stringify(page) }));
  // The clients can be built only now, because the host is known once the server has started.
  client = new WholeApiClient({ host: server.host });
  staff = new SuperAdminApiClient({ host: server.host });
});
// Without this reset, the 500 that a test leaves behind would fail the next one, and earlier calls
// would show up in the comparisons with sent().
beforeEach(() => {
  status = 200;
  // Emptied in place, so it stays the same array for anyone who already holds it.
  server.sent.length = 0;
});
afterAll(() => server.close());

/** Method, path with query, and body of each call. */
const sent = () =>
  server.sent.map((call) =>
    `${call.method} ${call.url.replace('/v1/', '')} ${call.body}`.trimEnd(),
  );

/**
 * For each method name, the arguments to call it with and the request that should result from a
 * given path. The order of the keys matters: the test joins the offered names in this order, so a
 * table row has to say "get list post patch del" and not "list get". Both del and delete are here
 * because resources differ in the name, though the request is the same. Calls without a body have
 * no trailing space, as sent() trims it.
 */
const usualCalls: Record<string, [args: unknown[], sends: (path: string) => string]> = {
  get: [['i'], (path) => `GET ${path}/i`],
  list: [[{ limit: 2 }], (path) => `GET ${path}?limit=2`],
  post: [[body], (path) => `POST ${path} {"a":1}`],
  patch: [['i', body], (path) => `PATCH ${path}/i {"a":1}`],
  del: [['i'], (path) => `DELETE ${path}/i`],
  delete: [['i'], (path) => `DELETE ${path}/i`],
};

// Each row holds a path, the usual calls its resource should offer, and a function that gets the
// resource. It has to be a function, because the table is evaluated before beforeAll has built the
// clients. The path need not resemble the property: dutyRequestOffers sends to driverOffers. One
// path can also serve two properties, as serviceFleets does with different sets of calls.
test.each<[path: string, operations: string, () => GenericResource]>([
  ['services', 'get list post patch', () => client.services],
  ['stops', 'get list post patch del', () => client.stops],
  ['slots', 'get list', () => client.slots],
  ['zones', 'get list post patch del', () => client.zones],
  ['timeRules', 'get list post patch del', () => client.timeRules],
  ['vehicles', 'get list post patch', () => client.vehicles],
  ['vehicleLocations', 'list', () => client.vehicleLocations],
  ['vehicleTypes', 'get list post patch delete', () => client.vehicleTypes],
  [
    'riderVehicleTypeRestrictions',
    'get list post patch delete',
    () => client.riderVehicleTypeRestrictions,
  ],
  ['fleets', 'get list post patch', () => client.fleets],
  ['serviceFleets', 'list post patch del', () => client.serviceFleets],
  ['serviceFleets', 'post del', () => client.deprecatedServiceFleets],
  ['routes', 'get list post patch del', () => client.routes],
  ['routeAssignments', 'list post del', () => client.routeAssignments],
  ['routeOptimization', '', () => client.routeOptimization],
  ['triggeredOptimizations', 'post', () => client.triggeredOptimizations],
  ['matchingOutcomes', 'list', () => client.matchingOutcomes],
  ['matchingSimulations', 'post', () => client.matchingSimulations],
  ['samplePoints', 'post', () => staff.samplePoints],
  ['organizations', 'get list post patch', () => client.organizations],
  ['admins', 'get list post patch del', () => client.admins],
  ['apikeys', 'get list post patch del', () => client.apiKeys],
  ['rbac/groups', 'get list post patch', () => client.authorizationGroup],
  ['rbac/permissionSets', 'list', () => client.authorizationPermissionSets],
  ['rbac/superAdminGroups', 'list', () => client.superAdminAuthorizationGroup],
  ['app/oauth/authorize', 'post', () => client.oAuthAuthorize],
  ['app/apps', 'get list post patch del', () => client.apps],
  ['app/appInstallations', 'get list del', () => client.appInstallations],
  ['app/webhooks', 'get list post patch del', () => client.appWebhooks],
  ['webhooks', 'get list post patch del', () => client.webhooks],
  ['dataRetentionSchedules', 'get list post patch', () => client.dataRetentionSchedule],
  ['notificationProviderConfigurations', 'list', () => client.notificationProviderConfigurations],
  ['quibbo', 'post', () => client.quibbo],
  ['duties', 'get list post patch del', () => client.duties],
  ['drivers', 'get list post patch del', () => client.drivers],
  ['driverOffers', 'get list', () => client.dutyRequestOffers],
  ['driverBreaks', 'get list', () => client.driverBreaks],
  ['breakPolicies', 'get list post patch del', () => client.breakPolicies],
  ['dutyConversations', 'get list', () => client.dutyConversation],
  ['vehicleInspections', 'get list post patch', () => client.vehicleInspections],
  ['vehicleInspectionTemplates', 'get list post patch', () => client.vehicleInspectionTemplates],
  ['reports', 'get list patch', () => client.reports],
  ['reportTemplates', 'get list post patch delete', () => client.reportTemplates],
  ['sorvilReportJobs', 'get post', () => client.sorvilReportJobs],
  ['notificationAnalytics', 'get list', () => client.notificationAnalytics],
  ['bulkNotifications', 'get list post patch', () => client.bulkNotifications],
  ['alerts', 'post', () => client.alerts],
  ['events', 'get list', () => client.events],
  ['superAdmins', 'get list post patch del', () => staff.superAdmins],
  ['featureFlags', 'list', () => staff.featureFlags],
  ['dataMigration', '', () => staff.dataMigration],
])('%s offers of the usual calls: %s', async (path, operations, getResource) => {
  // The cast drops the precise types so that methods can be looked up by name; it goes through
  // unknown because the class has no index signature.
  const resource = getResource() as unknown as Record<string, (...args: unknown[]) => unknown>;
  // The "in" operator finds fields of the instance as well as inherited methods, so it does not
  // matter how a resource defines a call.
  const offered = Object.entries(usualCalls).filter(([operation]) => operation in resource);
  // An exact comparison, so a call too many fails just like a missing one. For services, which has
  // no del, the result is "get list post patch".
  expect(offered.map(([operation]) => operation).join(' ')).toBe(operations);

  // The calls are awaited one after another, which keeps the recorded order equal to the order of
  // the names. Sent at once, they could arrive in a different order. Should a name be present
  // without a function behind it, the optional call gives undefined and the comparison with the
  // page fails.
  for (const [operation, [args]] of offered)
    expect(await resource[operation]?.(...args)).toEqual(page);
  // Takes the second part of each entry and applies it to the path. For slots this gives "GET
  // slots/i" and "GET slots?limit=2", and an additional request would make the lists differ.
  expect(sent()).toEqual(offered.map(([, [, sends]]) => sends(path)));
});

/**
 * The empty metricTypes leaves no trace in the expected queries, which hold fromTs=1&toTs=2 and
 * then the id field, if there is one.
 */
const period = { fromTs: 1, toTs: 2, metricTypes: [] };
/**
 * Both dates reach the query as they stand, without conversion to a timestamp.
 */
const dates = { startDate: '2026-01-01', endDate: '2026-01-31' };

/** What a call completes with. */
const answers = {
  body: page,
  response: expect.objectContaining({ status: 200, data: page }),
  nothing: undefined,
};

// The first column is both the title of the test and the exact request expected, the second names
// an entry of answers, and the third sends the call once the clients exist. A new method needs one
// row here. The rows also fix small differences: joining an organisation sends {} while cancelling
// a duty sends no body, and an empty list of ids adds nothing to the query. In the generate row,
// "Who? & when?" becomes Who%3F+%26+when%3F, since a bare & would split the question into two
// parameters.
test.each<[call: string, answer: keyof typeof answers, send: () => Promise<unknown>]>([
  ['GET organizations/zones/centroid', 'body', () => client.zones.getOrganizationZonesCentroid()],
  ['GET fleets/f/access', 'body', () => client.fleets.getAccess('f')],
  ['GET fleets/f/provider', 'body', () => client.fleets.getProvider('f')],
  ['GET geographies', 'body', () => client.geographies.list()],
  ['GET geographies/g', 'body', () => client.geographies.get('g')],
  ['POST geographies {"a":1}', 'body', () => client.geographies.post(body)],
  ['PATCH geographies/g {"a":1}', 'body', () => client.geographies.patch('g', body)],
  [
    'GET geographies/g/routingData?version=v',
    'body',
    () => client.geographies.getRoutingData('g', 'v'),
  ],
  [
    'POST geographies/g/routingData {"a":1}',
    'nothing',
    () => client.geographies.postRoutingData('g', body),
  ],
  [
    'GET routeAssignmentState?date=2026-01-01',
    'body',
    () => client.routeAssignments.getAssignmentState('2026-01-01'),
  ],
  [
    'POST routeOptimization/globallyOptimize {"a":1}',
    'body',
    () => client.routeOptimization.globallyOptimize(body),
  ],
  [
    'POST routeOptimization/matchRequest {"a":1}',
    'body',
    () => client.routeOptimization.matchRequest(body),
  ],
  [
    'POST routeOptimization/optimizeDuty {"a":1}',
    'body',
    () => client.routeOptimization.optimizeDuty(body),
  ],
  [
    'POST routeOptimization/modifyDuty {"a":1}',
    'body',
    () => client.routeOptimization.modifyDuty(body),
  ],
  [
    'GET dailyRequestCounts?a=1',
    'body',
    () => client.requestDailyCounts.getDailyRequestCounts(body),
  ],

  ['GET organizations/o/configuration', 'body', () => client.organizations.getConfiguration('o')],
  [
    'PATCH organizations/o/configuration {"a":1}',
    'nothing',
    () => client.organizations.patchConfiguration('o', body),
  ],
  [
    'GET organizations/o/notificationProviders',
    'body',
    () => client.organizations.getNotificationProviders('o'),
  ],
  [
    'PATCH organizations/o/notificationProviders/twilio {"a":1}',
    'body',
    () => client.organizations.patchTwilioConfiguration('o', body),
  ],
  ['DELETE organizations/o/riders', 'nothing', () => client.organizations.deleteRiders('o')],
  ['POST organizations/o/join {}', 'nothing', () => client.organizations.joinOrganization('o')],
  ['GET organizations/o/superAdmins/s', 'body', () => client.organizations.getSuperAdmin('o', 's')],
  [
    'POST organizations/o/superAdmins {"a":1}',
    'body',
    () => client.organizations.postSuperAdmin('o', body),
  ],
  [
    'DELETE organizations/o/superAdmins/s',
    'nothing',
    () => client.organizations.delSuperAdmin('o', 's'),
  ],
  ['GET organizations?search=bus', 'body', () => client.organizations.search('bus')],
  [
    'POST rbac/groups/createDefaultGroups',
    'response',
    () => client.authorizationGroup.createDefaultGroups(),
  ],
  [
    'POST rbac/driver/u',
    'response',
    () => client.authorizationGroup.addDriverToOrganization({ userId: 'u' }),
  ],
  [
    'POST rbac/rider/u',
    'response',
    () => client.authorizationGroup.addRiderToOrganization({ userId: 'u' }),
  ],
  [
    'PUT rbac/groups/g/permissionSets {"permissionSetIds":["p"]}',
    'nothing',
    () => client.authorizationGroup.updatePermissionSets('g', ['p']),
  ],
  [
    'GET rbac/superAdminGroups/user/u',
    'body',
    () => client.superAdminAuthorizationGroup.getUsersGroups('u'),
  ],
  [
    'PUT rbac/superAdminGroups/user/u {"a":1}',
    'body',
    () => client.superAdminAuthorizationGroup.addGroupsToUser('u', body),
  ],
  ['PATCH app/apps/a/clientSecret', 'body', () => client.apps.patchClientSecret('a')],
  [
    'POST app/webhooks/send {"organizationId":"o","body":{"a":1}}',
    'nothing',
    () => client.appWebhooks.sendWebhook('o', body),
  ],
  [
    'POST app/webhooks/send {"appId":"a","organizationId":"o","body":{"a":1}}',
    'body',
    () => client.appWebhooks.sendWebhookToApp('a', 'o', body),
  ],
  [
    'GET notificationProviderConfigurations',
    'body',
    () => client.notificationProviderConfigurations.list({ ids: [] }),
  ],
  ['POST quibbo/createLead {"a":1}', 'nothing', () => client.quibbo.createRecord(body)],

  ['GET duties/d/vehicleLocation', 'body', () => client.duties.getLastVehicleLocation('d')],
  [
    'POST duties/d/vehicleLocation {"a":1}',
    'body',
    () => client.duties.postVehicleLocation('d', body),
  ],
  ['POST duties/d/cancellation', 'body', () => client.duties.cancel('d')],
  ['GET duties/d/polyline', 'body', () => client.duties.getPolyline('d')],
  ['GET duties/d/stub', 'body', () => client.duties.getStub('d')],
  ['GET dutyStubs', 'body', () => client.duties.listStubs()],
  ['POST duties/bulk {"a":1}', 'body', () => client.duties.postBulk(body)],
  ['GET duties/d/history', 'body', () => client.duties.getHistory('d')],
  ['GET duties/search?a=1', 'body', () => client.duties.search(body)],
  [
    'POST driverOperations/completeSlot {"a":1}',
    'body',
    () => client.driverOperations.completeSlot(body),
  ],
  [
    'POST driverOperations/completeDuty {"a":1}',
    'body',
    () => client.driverOperations.completeDuty(body),
  ],
  [
    'POST driverOperations/conversationToken {"dutyId":"d"}',
    'body',
    () => client.driverOperations.getConversationToken('d'),
  ],
  [
    'POST driverOperations/riderCallEvent {"a":1}',
    'nothing',
    () => client.driverOperations.recordDriverRiderCall(body),
  ],
  ['POST driverBreaks/b/cancellation', 'body', () => client.driverBreaks.cancel('b')],
  [
    'POST dispatcherOperations/conversationToken',
    'body',
    () => client.dispatcherOperations.getConversationToken(),
  ],
  [
    'POST dispatcherOperations/createDriverConversation {"a":1}',
    'response',
    () => client.dispatcherOperations.createDriverConversation(body),
  ],

  ['GET reports/r/preview', 'body', () => client.reports.getPreview('r')],
  [
    'GET reportTemplates/generate?question=Who%3F+%26+when%3F',
    'body',
    () => client.reportTemplates.generate('Who? & when?'),
  ],
  [
    'GET metrics/fleets?fromTs=1&toTs=2&fleetIds=all',
    'body',
    () => client.fleetMetrics.fetchMetrics({ ...period, fleetIds: 'all' }),
  ],
  [
    'GET metrics/services?fromTs=1&toTs=2&serviceIds=all',
    'body',
    () => client.serviceMetrics.fetchMetrics({ ...period, serviceIds: 'all' }),
  ],
  [
    'GET metrics/rider?fromTs=1&toTs=2&riderId=r',
    'body',
    () => client.riderMetrics.fetchMetrics({ ...period, riderId: 'r' }),
  ],
  [
    'GET metrics/callCentre?fromTs=1&toTs=2',
    'body',
    () => client.callCentreMetrics.fetchMetrics(period),
  ],
  [
    'GET billingAccounts/b/activeDutyMetrics?startDate=2026-01-01&endDate=2026-01-31',
    'body',
    () => staff.billingAccountMetrics.getActiveDutyMetrics('b', dates),
  ],
  [
    'GET billingAccounts/b/usageMetrics?startDate=2026-01-01&endDate=2026-01-31',
    'body',
    () => staff.billingAccountMetrics.getUsageMetrics('b', dates),
  ],
  ['GET notificationAnalytics/count/n', 'body', () => client.notificationAnalytics.getCounts('n')],
  ['POST bulkNotifications/send {"a":1}', 'response', () => client.bulkNotifications.send(body)],
  [
    'POST emails {"to":"a@example.com","subject":"b"}',
    'nothing',
    () => client.emails.sendEmail({ to: 'a@example.com', subject: 'b' }),
  ],
  [
    'POST sms {"phoneNumber":"+1","message":"b"}',
    'nothing',
    () => client.sms.sendSms({ phoneNumber: '+1', message: 'b' }),
  ],
  [
    'POST metabase/staticEmbed {"dashboardId":1}',
    'body',
    () => client.metabase.staticEmbed({ dashboardId: 1 }),
  ],

  ['GET superAdmins?search=ann', 'body', () => staff.superAdmins.search('ann')],
  [
    'POST featureFlags/import {"a":1}',
    'response',
    () => staff.featureFlags.importFeatureFlags(body),
  ],
  ['GET featureFlags/import', 'response', () => staff.featureFlags.getImportDetails()],
  [
    'PATCH featureFlags/f/action/enable {"a":1}',
    'nothing',
    () => staff.featureFlags.enableFeatureFlagOrganization('f', body),
  ],
  [
    'PATCH featureFlags/f/action/disable {"a":1}',
    'nothing',
    () => staff.featureFlags.disableFeatureFlagOrganization('f', body),
  ],
  ['POST dataMigration {"a":1}', 'body', () => staff.dataMigration.copy(body)],
  ['GET dataMigration?a=1', 'body', () => staff.dataMigration.getModels(body)],
])('%s completes with its %s', async (call, answer, send) => {
  // The server sends the page in all cases, so "nothing" passes only if the method drops the body
  // and completes with undefined. For "response" the status and data are compared and other
  // properties, such as headers, are ignored.
  expect(await send()).toEqual(answers[answer]);
  // The list has one element, so a method that sends a second request fails even if the first one
  // is right.
  expect(sent()).toEqual([call]);
});

test('a list that is fetched whole comes as one page, or as the records alone', async () => {
  // The second argument asks for the whole list. The result is shaped like a single page whose
  // limit is the total, here 2, and whose skip is 0.
  const stubs = await client.duties.listStubs({ ids: [] }, true);
  expect(stubs).toEqual({ data: page.data, total: 2, limit: 2, skip: 0 });
  // This method unwraps the page and gives the records alone, without total or limit.
  expect(await client.organizations.listAllSuperAdmins('o')).toEqual(page.data);
  // One request for each of the two lists: the two records already reach the total of 2, so no
  // further page is asked for.
  expect(server.sent).toHaveLength(2);
});

// A multipart body contains a boundary that is not known in advance, so the test matches parts of
// the request and not the whole text.
test('a change set is sent as a file', async () => {
  await client.geographies.uploadChangeSet(new File(['<osmChange/>'], 'changes.osc'));
  expect(sent()[0]).toMatch(/^POST geographies\/changeSetFile /);
  // The form field has to be called upload, and the file keeps its own name.
  expect(sent()[0]).toContain('name="upload"; filename="changes.osc"');
});

// Separates three outcomes: a 404 means there is no data and gives null, another status rejects,
// and a failed connection rejects too.
test('only missing routing data is no failure', async () => {
  // The method is taken off its object and called without it, so it has to keep its own this. An
  // ordinary method that uses this would break here.
  const { getRoutingData } = client.geographies;
  status = 404;
  expect(await getRoutingData('g', 'v')).toBeNull();
  status = 500;
  // The shorthand status is the shared variable, so this expects the 500 set just above.
  await expect(getRoutingData('g', 'v')).rejects.toMatchObject({ response: { status } });
  // No connection is expected to succeed at this host, so the error comes without a response. Code
  // that looks for the 404 has to cope with that and still pass the error on, not turn it into
  // null.
  const { geographies } = new WholeApiClient({ host: 'http://127.0.0.1:1' });
  await expect(geographies.getRoutingData('g', 'v')).rejects.toThrow();
});

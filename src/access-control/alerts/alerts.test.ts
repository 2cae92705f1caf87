import { alertThresholdS } from './alertThresholdS';
import { alertTypeToLabel } from './alertTypeToLabel';
import { alertTypeToPermission } from './alertTypeToPermission';

const thresholds: Record<string, number | null | undefined> = alertThresholdS;

test.each([
  ['lateDuties', 'Late Duty', 'RECEIVE_LATE_DUTIES_ALERT', 600],
  ['systemAtCapacity', 'System At Capacity', 'RECEIVE_SYSTEM_AT_CAPACITY_ALERT', 1200],
  ['caseAssignment', 'Case Assignment', 'RECEIVE_CASE_ASSIGNMENT_ALERT', null],
  ['importErrors', 'Import Errors', 'POST_OWN_ALERT_SUBSCRIPTION', null],
  ['workflowAdminNotification', 'Bus is full', 'POST_OWN_ALERT_SUBSCRIPTION', null],
  ['LateDuties', undefined, 'POST_OWN_ALERT_SUBSCRIPTION', undefined],
  ['constructor', undefined, 'POST_OWN_ALERT_SUBSCRIPTION', undefined],
])('%s has its label, permission and threshold', (alertType, label, permission, threshold) => {
  expect(alertTypeToLabel(alertType, 'Bus is full')).toBe(label);
  expect(alertTypeToPermission(alertType)).toBe(permission);
  expect(thresholds[alertType]).toBe(threshold);
});

test('an alert of a workflow has a name even if the agency gave it none', () => {
  expect(alertTypeToLabel('workflowAdminNotification', '')).toBe('Custom Workflow Notification');
});

test('each of the 17 alerts has a label', () => {
  const alertTypes = Object.keys(alertThresholdS);
  expect(alertTypes).toHaveLength(17);
  expect(alertTypes.filter((alertType) => !alertTypeToLabel(alertType))).toEqual([]);
});

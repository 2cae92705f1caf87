import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { ConditionalEligibility, GroupApproval } from '@/domain/records/BookingOptions';
import type { Organization } from '@/domain/records/Organization';
import { ConditionalEligibilityHelper } from './ConditionalEligibilityHelper';

const setFlags = (...featureFlags: string[]) => {
  AuthenticatorHelper.organization = { featureFlags } as Organization;
};
const approval = (isMet: boolean) => ({ isMet }) as GroupApproval;
const condition = (isMet: boolean, requiresValidation = false) => ({
  ...{ isMet, requiresValidation },
  condition: { name: '' },
});

test.each([
  { what: 'nothing is asked', approvals: [], conditions: [], isEligible: true },
  { what: 'nothing is even named', isEligible: true },
  {
    what: 'one condition of several is met',
    approvals: [approval(true)],
    conditions: [condition(false), condition(true)],
    isEligible: true,
  },
  {
    what: 'a condition still has to be looked at',
    approvals: [approval(true)],
    conditions: [condition(false), condition(false, true)],
    isEligible: true,
  },
  {
    what: 'one restriction is unmet',
    approvals: [approval(true), approval(false)],
    conditions: [condition(true)],
    isEligible: false,
  },
  { what: 'no condition is met', approvals: [], conditions: [condition(false)], isEligible: false },
])('the rider may book when $what: $isEligible', ({ approvals, conditions, isEligible }) => {
  const eligibility = { approvals, groupConditions: conditions } as ConditionalEligibility;
  setFlags('conditionalEligibility');
  expect(ConditionalEligibilityHelper.isEligible(eligibility)).toBe(isEligible);
  setFlags('conditionalEligibility', 'disableConditionalEligibilityBanner');
  expect(ConditionalEligibilityHelper.isEligible(eligibility)).toBe(true);
});

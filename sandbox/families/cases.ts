import { CaseStatusTheme } from '@/domain/enumerations/CaseStatusTheme';
import type { Case, CaseStatus, CaseType } from '@/domain/records/Case';
import { cities } from '../cities';
import { defineRecords } from '../frame/Records';
import { route, type Family } from '../frame/route';
import { seededOwner } from './riders';

const cases = defineRecords<Case>({ name: 'cases', word: 'case', belongsTo: 'rider' });
const caseTypes = defineRecords<CaseType>({
  name: 'caseTypes',
  word: 'kind of case',
  belongsTo: 'organization',
});
const caseStatuses = defineRecords<CaseStatus>({
  name: 'caseStatuses',
  word: 'state',
  belongsTo: 'organization',
});

/** What riders have asked the organisation for, and how far it is. */
export const casesFamily: Family = {
  records: [cases, caseTypes, caseStatuses],
  routes: [
    route('GET vantor/cases', (call) => {
      const isVisible = ({ caseTypeId }: Case) =>
        call.record(caseTypes, caseTypeId).riderInterfaceVisibility;
      return call.page(call.records(cases).all().filter(isVisible));
    }),
    route('GET vantor/caseTypes', (call) => call.page(call.records(caseTypes).all())),
    route('GET vantor/caseStatuses', (call) => call.page(call.records(caseStatuses).all())),
  ],
  seed(world, size) {
    const { Yellow, Green, Gray } = CaseStatusTheme;
    for (const city of cities) {
      const types = [
        { name: 'ELIG-APP', riderInterfaceName: 'Application for door-to-door rides' },
        { name: 'Lost property', riderInterfaceName: null },
        { name: 'Fraud check', riderInterfaceName: null, riderInterfaceVisibility: false },
      ].map((type) =>
        caseTypes(world)
          .of(city)
          .add({ riderInterfaceVisibility: true, ...type }),
      );
      const statuses = [
        { label: 'Triage', riderInterfaceLabel: 'We are looking into it', theme: Yellow },
        { label: 'Approved', riderInterfaceLabel: null, theme: Green },
        { label: 'Closed', riderInterfaceLabel: null, theme: Gray },
      ].map((status) => caseStatuses(world).of(city).add(status));
      if (size === 'empty') continue;

      const owner = seededOwner(city);
      types.forEach(({ id: caseTypeId }, at) => {
        const statusId = statuses[at]?.id ?? '';
        const createdAt = world.clock.now - (at + 1) * 9 * 86_400;
        cases(world).of(owner).add({ userId: owner.riderId, caseTypeId, statusId, createdAt });
      });
    }
  },
};

import { GroupMembershipStatus } from '@/domain/enumerations/GroupMembershipStatus';
import type { GroupMembership } from '@/domain/records/GroupMembership';
import { cities, type City } from '../cities';
import { mapping, object, text } from '../frame/checks';
import { fail } from '../frame/Failure';
import { fixedId } from '../frame/ids';
import { perWorld } from '../frame/perWorld';
import { defineRecords } from '../frame/Records';
import { route, type Family } from '../frame/route';
import type { World } from '../frame/World';
import { seededOwner } from './riders';

const triesAMinute = 5;

type Group = { id: string; code: string; name: string; description: string };

const groupMemberships = defineRecords<GroupMembership>({
  name: 'groupMemberships',
  word: 'membership',
  belongsTo: 'rider',
  present: ({ status, expiryTs }, world) => {
    const isOver = status === 'active' && !!expiryTs && expiryTs <= world.clock.now;
    return isOver ? { status: GroupMembershipStatus.Expired } : {};
  },
});

const tries = perWorld(() => new Map<string, number[]>());

export const groupsFamily: Family = {
  records: [groupMemberships],
  routes: [
    route('GET groupMemberships', (call) => {
      const status = call.query.text('status');
      const all = call.records(groupMemberships).all();
      return call.page(all.filter((each) => !status || each.status === status));
    }),
    route('PATCH groupMemberships/{id}', (call) => {
      const { metadata } = call.body(object({ metadata: mapping }));
      return call.records(groupMemberships).change(call.params.id, { metadata });
    }),
    route('POST users/me/rider/group', (call) => {
      const { secretCode } = call.body(object({ secretCode: text }));
      countTry(call.world, call.riderId);
      const group = groupsOf(call.organizationId).find(({ code }) => code === secretCode);
      if (!group) return fail('NotFoundError', 'No group has this code.');
      if (isMember(call.world, call.riderId, group.id)) {
        fail('ConflictError', 'You are in this group already.');
      }
      return call.records(groupMemberships).add(membershipOf(group));
    }),
    route('DELETE users/me/rider/group/{groupId}', (call) => {
      const memberships = call.records(groupMemberships);
      const found = memberships.all().find(({ groupId }) => groupId === call.params.groupId);
      memberships.remove(found?.id ?? '');
    }),
  ],
  seed(world, size) {
    if (size === 'empty') return;
    for (const city of cities) {
      const own = groupMemberships(world).of(seededOwner(city));
      groupsOf(city.organizationId)
        .filter(({ id }) => id !== campusGroupId(city))
        .forEach((group) => own.add(membershipOf(group)));
    }
  },
};

export const campusGroupId = ({ organizationId }: Pick<City, 'organizationId'>) =>
  fixedId(`campus group of ${organizationId}`);

export const isMember = (world: World, riderId: string, groupId: string): boolean =>
  groupMemberships(world)
    .all()
    .some(
      (each) =>
        each.groupId === groupId &&
        each.status === 'active' &&
        groupMemberships(world).ownerOf(each.id).riderId === riderId,
    );

/** The codes by which riders join, for the terminal. The first opens a zone of its own. */
export const groupCodes = ['CAMPUS', 'ROSEWOOD', 'LIBRARY'];

const groupsOf = (organizationId: string): Group[] => [
  {
    ...{ id: campusGroupId({ organizationId }), code: 'CAMPUS', name: 'West Campus' },
    description: 'Students and staff ride on campus too.',
  },
  {
    ...{ id: fixedId(`seniors group of ${organizationId}`), code: 'ROSEWOOD' },
    name: 'Rosewood Seniors',
    description: 'Residents and their visitors.',
  },
  {
    ...{ id: fixedId(`library group of ${organizationId}`), code: 'LIBRARY' },
    name: 'Friends of the Library',
    description: '',
  },
];

const membershipOf = ({ id, name, description }: Group) => ({
  groupId: id,
  group: { id, name, description },
  status: GroupMembershipStatus.Active,
  expiryTs: null,
  metadata: {},
});

function countTry(world: World, riderId: string): void {
  const { now } = world.clock;
  const recent = (tries(world).get(riderId) ?? []).filter((ts) => ts > now - 60);
  if (recent.length >= triesAMinute) {
    fail('RateLimitError', 'You have tried too often. Please wait a minute.');
  }
  tries(world).set(riderId, [...recent, now]);
}

/**
 * State of the group itself; its memberships have more states, in `GroupMembershipStatus`.
 */
export const GroupStatus = {
  Active: 'active',
  Archived: 'archived',
} as const;
export type GroupStatus = (typeof GroupStatus)[keyof typeof GroupStatus];

/**
 * States of a group membership, plus one value that takes in active and upcoming ones together.
 */
export const GroupMembershipStatus = {
  Active: 'active',
  Archived: 'archived',
  Expired: 'expired',
  Upcoming: 'upcoming',
  ActiveAndUpcoming: 'activeAndUpcoming',
} as const;
export type GroupMembershipStatus =
  (typeof GroupMembershipStatus)[keyof typeof GroupMembershipStatus];

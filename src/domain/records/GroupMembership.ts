import type { GroupMembershipStatus } from '@/domain/enumerations/GroupMembershipStatus';

export type GroupMembership = {
  id: string;
  groupId: string;
  group: { id: string; name: string; description?: string };
  status: GroupMembershipStatus;
  createdAt: number;
  expiryTs?: number | null;
  /** Answers to the membership's custom fields, by their keys. */
  metadata: Record<string, unknown>;
};

import { pathSegment } from '@/api-client/agent/pathSegment';
import { demandRecord } from '@/app/answers/demandRecord';
import { isSameAnswer } from '@/app/answers/isSameAnswer';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { GroupMembershipStatus } from '@/domain/enumerations/GroupMembershipStatus';
import type { GroupMembership } from '@/domain/records/GroupMembership';
import { getReadingApi, getWritingApi } from './getApi';
import { LegacyApiClient } from './LegacyApiClient';
import { sendChange } from './sendChange';

type Token = string | null | undefined;

/** The groups that the rider belongs to now, in the order of joining. */
export async function getGroupMemberships(): Promise<GroupMembership[]> {
  const userId = AuthenticatorHelper.userId ?? undefined;
  const query = { userId, status: GroupMembershipStatus.Active };
  return (await getReadingApi().groupMemberships.list(query, true)).data;
}

export const joinGroupWithSecretCode = ({
  token,
  secretCode,
}: {
  token: Token;
  secretCode: string;
}) => LegacyApiClient.post<GroupMembership>(token, 'users/me/rider/group', { secretCode });

/** The `id` is the group's. */
export const deleteGroupMembership = async ({ token, id }: { token: Token; id: string }) =>
  LegacyApiClient.delete(token, `users/me/rider/group/${pathSegment(id)}`);

/**
 * Whoever has joined without hearing of it is refused at the next try as if the code were wrong. So
 * each failure asks for a membership beside those that the rider had before the first try.
 */
export async function joinGroup(
  secretCode: string,
  former: readonly GroupMembership[],
): Promise<GroupMembership> {
  try {
    const token = AuthenticatorHelper.getUserOrgToken();
    return demandRecord((await joinGroupWithSecretCode({ token, secretCode }))?.body);
  } catch (error) {
    const memberships = await getGroupMemberships().catch(() => []);
    const joined = memberships.find(({ id }) => !former.some((each) => each.id === id));
    if (!joined) throw error;
    return joined;
  }
}

export const leaveGroup = (groupId: string): Promise<unknown> =>
  sendChange<unknown>(
    async () => {
      const token = AuthenticatorHelper.getUserOrgToken();
      return demandRecord(await deleteGroupMembership({ token, id: groupId }), 'status');
    },
    async () => !(await getGroupMemberships()).some((each) => each.groupId === groupId),
  );

/** Takes all answers, those that no field asks for too: the platform keeps what is sent. */
export const saveGroupAnswers = (
  membershipId: string,
  metadata: GroupMembership['metadata'],
): Promise<GroupMembership> =>
  sendChange(
    async () => getWritingApi().groupMemberships.patch(membershipId, { metadata }),
    async () =>
      (await getGroupMemberships()).find(
        (each) => each.id === membershipId && isSameAnswer(each.metadata, metadata),
      ),
  );

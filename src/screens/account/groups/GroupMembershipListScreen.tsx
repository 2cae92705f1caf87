import { useIsFocused, useNavigation } from '@react-navigation/native';
import { handleSilently } from '@/app/errors/handleSilently';
import type { NoParams } from '@/app/navigation/NoParams';
import { ScreenName } from '@/app/navigation/ScreenName';
import { getGroupMemberships } from '@/app/requests/groups';
import type { GroupMembership } from '@/domain/records/GroupMembership';
import { useFetched } from '@/ui/state/useFetched';
import { GroupMembershipsView } from './GroupMembershipsView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.GroupMemberships]: NoParams;
    }
  }
}

export const GroupMembershipListScreen = () => {
  const navigation = useNavigation();
  // Groups are joined and left on the screens above this one.
  const memberships = useFetched(fetchGroupMemberships, useIsFocused());

  const showGroup = (groupMembership: GroupMembership) =>
    navigation.navigate(ScreenName.GroupDetails, {
      group: { ...groupMembership.group, id: groupMembership.group.id || groupMembership.groupId },
      groupMembership,
    });

  return (
    <GroupMembershipsView
      memberships={memberships}
      onJoin={() => navigation.navigate(ScreenName.JoinGroup)}
      onShowGroup={showGroup}
    />
  );
};

async function fetchGroupMemberships() {
  try {
    return await getGroupMemberships();
  } catch (error) {
    handleSilently(error);
    throw error;
  }
}

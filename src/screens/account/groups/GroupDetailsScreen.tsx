import { useRoute } from '@react-navigation/native';
import { askBeforeEnding } from '@/app/alerts/askBeforeEnding';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { getNativeObjectExtensions } from '@/app/requests/customFields';
import { leaveGroup, saveGroupAnswers } from '@/app/requests/groups';
import { ServiceStore } from '@/app/services/ServiceStore';
import { st } from '@/app/texts/st';
import { NativeObjectType } from '@/domain/enumerations/NativeObjectType';
import type { GroupMembership } from '@/domain/records/GroupMembership';
import { CustomFieldHelper } from '@/screens/customFields/CustomFieldHelper';
import { useConfirmAndLeave } from '@/ui/confirmation/useConfirmAndLeave';
import { useLeave } from '@/ui/navigation/useLeave';
import { useOneChange } from '@/ui/state/useOneChange';
import { useFetched } from '@/ui/state/useFetched';
import { GroupDetailsView } from './GroupDetailsView';

interface GroupDetailsParams {
  group: GroupMembership['group'];
  groupMembership: GroupMembership;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.GroupDetails]: GroupDetailsParams;
    }
  }
}

export const GroupDetailsScreen = () => {
  const leaveScreen = useLeave();
  const { params } = useRoute<RouteOf<typeof ScreenName.GroupDetails>>();
  const { group, groupMembership } = params;
  const questions = useFetched(fetchGroupMembershipCustomFields);
  const confirmAndLeave = useConfirmAndLeave();

  // One at a time: whoever has left the group has no answers to save there.
  const { busyKey, change } = useOneChange<'save' | 'leave'>();

  const save = (answers: GroupMembership['metadata']) =>
    change('save', async () => {
      await saveGroupAnswers(groupMembership.id, answers);
      leaveScreen();
    });

  const leave = () =>
    change('leave', async () => {
      await leaveGroup(group.id);
      void ServiceStore.updateZonesAndStops();
      await confirmAndLeave(texts.leaveConfirmation());
    });

  const askToLeave = () =>
    askBeforeEnding({
      title: texts.leaveAlertTitle(),
      message: texts.leaveAlertText({ groupName: group.name }),
      button: texts.leaveButton(),
      onConfirm: leave,
    });

  return (
    <GroupDetailsView
      description={group.description}
      membership={groupMembership}
      questions={questions}
      isSaving={busyKey === 'save'}
      isLeaving={busyKey === 'leave'}
      onSave={(answers) => void save(answers)}
      onLeave={askToLeave}
    />
  );
};

const texts = st.screens.group;

const fetchGroupMembershipCustomFields = async () =>
  CustomFieldHelper.getShownFields(
    await getNativeObjectExtensions(),
    NativeObjectType.GroupMembership,
  );

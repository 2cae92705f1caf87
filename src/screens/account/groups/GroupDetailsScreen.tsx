import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { askBeforeEnding } from '@/app/alerts/askBeforeEnding';
import { handleActionError } from '@/app/errors/handleActionError';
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
  const [isSaving, setIsSaving] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);
  const confirmAndLeave = useConfirmAndLeave();

  const save = async (answers: GroupMembership['metadata']) => {
    setIsSaving(true);
    try {
      await saveGroupAnswers(groupMembership.id, answers);
      leaveScreen();
    } catch (error) {
      handleActionError(error);
    } finally {
      setIsSaving(false);
    }
  };

  const leave = async () => {
    setIsLeaving(true);
    try {
      await leaveGroup(group.id);
      void ServiceStore.updateZonesAndStops();
      await confirmAndLeave(texts.leaveConfirmation());
    } catch (error) {
      handleActionError(error);
    } finally {
      setIsLeaving(false);
    }
  };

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
      isSaving={isSaving}
      isLeaving={isLeaving}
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

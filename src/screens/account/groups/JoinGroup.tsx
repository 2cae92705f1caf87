import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { captureError } from '@/app/errors/captureError';
import { handleActionError } from '@/app/errors/handleActionError';
import { readFailure } from '@/app/errors/readFailure';
import { LoadingStore } from '@/app/LoadingStore';
import type { NoParams } from '@/app/navigation/NoParams';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { getGroupMemberships, joinGroup } from '@/app/requests/groups';
import { isOutcomeUnknown } from '@/app/requests/isOutcomeUnknown';
import { ServiceStore } from '@/app/services/ServiceStore';
import { st } from '@/app/texts/st';
import { ErrorName } from '@/domain/errors/ErrorName';
import type { GroupMembership } from '@/domain/records/GroupMembership';
import { useConfirmAndLeave } from '@/ui/confirmation/useConfirmAndLeave';
import { useAction } from '@/ui/state/useAction';
import { JoinGroupView } from './JoinGroupView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.JoinGroup]: NoParams;
    }
  }
}

const JOINING = 'assignGroup';

export const JoinGroup = observer(() => {
  const [secretCode, setSecretCode] = useState('');
  const [loading] = useState(() => new LoadingStore());
  const formerMemberships = useRef<GroupMembership[]>(null);
  const confirmAndLeave = useConfirmAndLeave();

  const join = async () => {
    formerMemberships.current ??= await getGroupMemberships();
    await joinGroup(secretCode, formerMemberships.current);
  };

  const { run: handlePressConfirm } = useAction(
    async () => {
      try {
        await loading.execute(join(), JOINING);
        await confirmAndLeave(texts.joinConfirmation());
      } finally {
        // What the rider may use depends on their groups.
        void ServiceStore.updateZonesAndStops();
      }
    },
    { onFailure: tellFailure },
  );

  return (
    <JoinGroupView
      secretCode={secretCode}
      onChange={setSecretCode}
      isJoining={!!loading.isLoading(JOINING)}
      onConfirm={() => void handlePressConfirm()}
    />
  );
});

const texts = st.screens.group;

function tellFailure(error: unknown): void {
  if (isOutcomeUnknown(error)) return handleActionError(error);

  captureError(error);
  if (readFailure(error).name === ErrorName.RateLimitError) {
    AlertHelper.alert(texts.rateLimitExceededTitle(), texts.rateLimitExceededText());
  } else AlertHelper.alert(texts.joinErrorTitle(), texts.joinErrorText());
}

/*
 * Collects a reason and a comment, and hands both to onCancel when the rider confirms. They live
 * in this component's state, which the tags and the input show and change. Without a reason,
 * confirming only brings up an alert. With one, the cancellation runs as an action that keeps the
 * button in its loading state, and a confirmation follows before the form is left.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { AlertButtonStyle } from '@/domain/enumerations/AlertButtonStyle';
import type { RequestCancellationReason } from '@/domain/enumerations/RequestCancellationReason';
import { PrimaryDanger } from '@/ui/buttons/PrimaryDanger';
import { useConfirmAndLeave } from '@/ui/confirmation/useConfirmAndLeave';
import { CommentInput } from '@/ui/fields/CommentInput';
import { FormScreen } from '@/ui/fields/FormScreen';
import { useAction } from '@/ui/state/useAction';
import { Text } from '@/ui/text/Text';
import { ReasonTags } from './ReasonTags';

const texts = st.screens.requestCancellation;

interface Props {
  /** Completes once the platform has cancelled the trip; its failures are told here. */
  onCancel: (reason: RequestCancellationReason, comment: string) => Promise<void>;
}

/** Asks why the rider cancels a trip. */
export const TripCancellationView = observer(({ onCancel }: Props) => {
  const confirmAndLeave = useConfirmAndLeave();
  const [reason, setReason] = useState<RequestCancellationReason | null>(null);
  const [comment, setComment] = useState('');

  // The reason comes as an argument because the state may hold null, which handleConfirm has ruled
  // out by then. The comment is read from the state and may be empty.
  const { isRunning, run: cancel } = useAction(async (chosen: RequestCancellationReason) => {
    await onCancel(chosen, comment);
    // Reached only when onCancel has resolved. A rejection skips it, so the rider is not told of a
    // cancellation that didn't happen.
    await confirmAndLeave(texts.cancellationConfirmation());
  });

  const handleConfirm = () => {
    // The comment is optional, the reason is not: nothing is sent until one is chosen.
    if (!reason) {
      const button = { text: st.common.alertOk(), style: AlertButtonStyle.Cancel };
      AlertHelper.alert(texts.alertTitle(), texts.alertContent(), [button], { cancelable: false });
      return;
    }

    void cancel(reason);
  };

  // The organisation may be absent. The placeholder then gets an empty name instead of undefined.
  const organization = AuthenticatorHelper.organization?.name ?? '';
  return (
    <FormScreen
      end={
        <PrimaryDanger
          title={texts.confirmCancellation()}
          onPress={handleConfirm}
          loading={isRunning}
          testID="cancellationConfirm"
        />
      }
    >
      <Text variant="header">{texts.description()}</Text>
      <ReasonTags selectedReason={reason} onReasonChange={setReason} />
      <CommentInput
        label={st.common.inputText()}
        placeholder={texts.commentPlaceholder({ organization })}
        value={comment}
        onChangeText={setComment}
      />
    </FormScreen>
  );
});

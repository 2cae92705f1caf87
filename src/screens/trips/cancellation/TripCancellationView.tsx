import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { handleActionError } from '@/app/errors/handleActionError';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { AlertButtonStyle } from '@/domain/enumerations/AlertButtonStyle';
import type { RequestCancellationReason } from '@/domain/enumerations/RequestCancellationReason';
import { PrimaryDanger } from '@/ui/buttons/PrimaryDanger';
import { useConfirmAndLeave } from '@/ui/confirmation/useConfirmAndLeave';
import { CommentInput } from '@/ui/fields/CommentInput';
import { FormScreen } from '@/ui/fields/FormScreen';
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
  const [isSending, setSending] = useState(false);

  const handleConfirm = async () => {
    if (!reason) {
      const button = { text: st.common.alertOk(), style: AlertButtonStyle.Cancel };
      AlertHelper.alert(texts.alertTitle(), texts.alertContent(), [button], { cancelable: false });
      return;
    }

    setSending(true);
    try {
      await onCancel(reason, comment);
      await confirmAndLeave(texts.cancellationConfirmation());
    } catch (error) {
      handleActionError(error);
    } finally {
      setSending(false);
    }
  };

  const organization = AuthenticatorHelper.organization?.name ?? '';
  return (
    <FormScreen
      end={
        <PrimaryDanger
          title={texts.confirmCancellation()}
          onPress={handleConfirm}
          loading={isSending}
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

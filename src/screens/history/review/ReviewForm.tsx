import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { handleActionError } from '@/app/errors/handleActionError';
import { ReviewStore } from '@/app/reviews/ReviewStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { TipHelper } from '@/app/tips/TipHelper';
import { AlertButtonStyle } from '@/domain/enumerations/AlertButtonStyle';
import type { Request } from '@/domain/records/Request';
import { delay } from '@/domain/time/delay';
import { ButtonWrapper } from '@/ui/buttons/ButtonWrapper';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { showConfirmation } from '@/ui/confirmation/showConfirmation';
import { CommentInput } from '@/ui/fields/CommentInput';
import { FormScreen } from '@/ui/fields/FormScreen';
import { useAction } from '@/ui/state/useAction';
import { Text } from '@/ui/text/Text';
import { RideQuestion } from '@/screens/trips/completed/RideQuestion';
import { RideThumbs } from '@/screens/trips/completed/RideThumbs';
import { ReviewHelper } from './ReviewHelper';
import { ReviewTags } from './ReviewTags';
import { TipProgressBar } from './TipProgressBar';

const texts = st.screens.review;
const CLOSING_MS = 2500;

interface Props {
  request: Request;
  handleDismiss: () => void;
  handleNavigateAddTip: (title: string) => void;
  onFailure: () => void;
}

export const ReviewForm = observer(
  ({ request, handleDismiss, handleNavigateAddTip, onFailure }: Props) => {
    const [isTipNext, setTipNext] = useState(false);
    const { rating, comment } = ReviewStore;

    useEffect(() => {
      void TipHelper.isTipPolicyValid(request).then(setTipNext);
    }, [request]);

    const handlePostReviewProcess = async () => {
      if (isTipNext) {
        handleNavigateAddTip(TipHelper.getTipScreenTitle(request, false));
        return;
      }
      void showConfirmation({ text: texts.thankYouMessage() });
      await delay(CLOSING_MS);
      handleDismiss();
    };

    const { isRunning: isSending, run: send } = useAction(() => ReviewStore.submitReview(request), {
      onDone: handlePostReviewProcess,
      onFailure: (error) => {
        handleActionError(error);
        onFailure();
      },
    });

    const handlePressConfirm = () => {
      if (!rating) {
        const button = { text: st.common.buttonConfirm(), style: AlertButtonStyle.Cancel };
        AlertHelper.alert(texts.alertTitle(), texts.alertContent(), [button], {
          cancelable: false,
        });
        return;
      }

      void send();
    };

    const organization = AuthenticatorHelper.organization?.name ?? '';
    const commentPlaceholder = texts.reviewPlaceholder({ organization });
    return (
      <View style={styles.screen}>
        <FormScreen>
          <RideQuestion request={request} />
          <RideThumbs disabledStyle />
          {/* Once it is sent the form is emptied, which is no news. */}
          <Text textCenter aria-live={isSending ? 'off' : 'polite'}>
            {ReviewHelper.getReviewDescription(rating)}
          </Text>
          <ReviewTags />
          <CommentInput
            label={commentPlaceholder}
            placeholder={commentPlaceholder}
            value={comment ?? ''}
            onChangeText={ReviewStore.setComment}
            lines={5}
            testID="review-text-input"
          />
        </FormScreen>
        <ButtonWrapper>
          {isTipNext && <TipProgressBar firstStep />}
          <PrimaryButton
            title={texts.sendFeedback()}
            onPress={handlePressConfirm}
            loading={isSending}
          />
        </ButtonWrapper>
      </View>
    );
  },
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
